import {useRef} from 'react';
import {type ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {FormScrollView} from '@/components/form/FormScrollView';
import {useAppForm} from '@/components/form/useAppForm';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {VMButton} from '@/components/VMButton/VMButton';
import {EMPTY_VALUES, useCustomerValues} from '@/features/contact/contactFields';
import {useCallCenter} from '@/features/contact/useCallCenter';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import type {CrmSubjects} from '@/models/content';
import {useRouteParams} from '@/navigation/routeParams';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {ContactFormV2} from './ContactFormV2';
import {ContactsInfo} from './ContactsInfo';

const getSubjects = async () => (await orvikAxiosInstance.get<CrmSubjects>('/crm/subjects')).data;

/** The shop's customer service: a form, and the call centre's numbers. */
export function ContactScreen() {
  const {feedback, store_name} = useRouteParams<'ContactScreen'>() ?? {};
  const {width} = useWindowDimensions();
  const tabBarInset = useTabBarInset();
  const callCenter = useCallCenter();
  const form = useAppForm({defaultValues: EMPTY_VALUES, values: useCustomerValues()});
  const {data: subjects, isLoading, reload} = useRequest(['crm', 'subjects'], getSubjects, {isPublic: true});
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);

  return (
    <Screen title="Contact" headerProps={{showSearchIcon: false}} testID="Contact">
      <FormScrollView
        control={form.control}
        innerRef={view => {
          scrollView.current = view;
        }}
        scrollEventThrottle={100}
        onScroll={({nativeEvent}) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        contentContainerStyle={{padding: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE + tabBarInset}}
        fieldsStyle={styles.parts}
      >
        {isLoading ? (
          <SkeletonContent isLoading layout={[{width: width - 30, height: 160, ...leafCorners}]} />
        ) : subjects ? (
          <ContactFormV2
            form={form}
            contactData={subjects}
            scrollXPixels={y => scrollView.current?.scrollTo({y: offset.current + y, animated: true})}
            feedback={feedback}
            storeName={store_name}
          />
        ) : (
          <View accessibilityLiveRegion="polite" style={styles.failure}>
            <Text variant="lead" tone="primary">
              Formularul de contact este indisponibil momentan
            </Text>
            <VMButton look="filled" size="medium" accessabilityLabel="Contact/Retry" onPress={reload}>
              {t('misc:retry')}
            </VMButton>
          </View>
        )}
        <ContactsInfo contactsInfo={callCenter} />
      </FormScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  parts: {gap: DEFAULT_SIZE * 2},
  failure: {gap: DEFAULT_SIZE},
});
