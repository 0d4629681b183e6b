import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {SettingCard} from '@/components/Card/SettingCard';
import {SwitchRow} from '@/components/form/SwitchRow';
import {HtmlSheet} from '@/components/HtmlSheet/HtmlSheet';
import {Screen} from '@/components/Screen/Screen';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {editionConfig} from '@/config/editionConfig';
import {t} from '@/i18n';
import {getAuthInfoState, getCommunicationMenuName} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {SubscriptionRows} from './SubscriptionRows';
import {usePushSwitch} from './usePushSwitch';
import {useSubscriptionChange} from './useSubscriptionChange';

/** What the shop may send to the customer, and to this device. */
export function NotificationsSettings() {
  const {colors} = useTheme();
  const {bottom} = useSafeAreaInsets();
  const title = useSelector(getCommunicationMenuName) || 'Comunicare';
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const {pending, isCovered, change} = useSubscriptionChange();
  const push = usePushSwitch();
  const [description, setDescription] = useState<string>();

  return (
    <Screen title={title} headerProps={{showSearchIcon: false}}>
      <View style={styles.body}>
        <ScrollView contentContainerStyle={[styles.content, {paddingBottom: bottom + MEDIUM_SIZE}]}>
          {isSignedIn && (
            <SubscriptionRows
              pending={pending}
              onChange={wanted => void change(wanted)}
              onInfo={setDescription}
            />
          )}
          <SettingCard>
            <SwitchRow
              label={t('notificationsSettingsScreen:title')}
              isOn={push.isOn}
              onChange={() => void push.toggle()}
              testID="subscribeNotifications"
            >
              <Text variant="body">{t('notificationsSettingsScreen:title')}</Text>
            </SwitchRow>
          </SettingCard>
          {editionConfig.featureFlags.userCentrics && (
            <SettingCard>
              <Touchable ignoresDoubleTap style={styles.link} onPress={() => void push.openPrivacySettings()}>
                <Text variant="body" style={styles.linkText}>
                  Setari de confidentialitate
                </Text>
                <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
              </Touchable>
            </SettingCard>
          )}
        </ScrollView>
        {isCovered && <SpinnerLayer testID="Subscription/Busy" />}
      </View>
      <HtmlSheet html={description} onClose={() => setDescription(undefined)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: {flex: 1},
  content: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingTop: MEDIUM_SIZE},
  link: {flexDirection: 'row', alignItems: 'center', minHeight: 44},
  linkText: {flex: 1},
});
