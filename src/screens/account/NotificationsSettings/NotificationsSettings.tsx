import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SwitchRow} from '@/components/form/SwitchRow';
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {editionConfig} from '@/config/editionConfig';
import {t} from '@/i18n';
import {getAuthInfoState, getCommunicationMenuName} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {SettingsRow} from './SettingsRow';
import {SubscriptionRows} from './SubscriptionRows';
import {usePushSwitch} from './usePushSwitch';
import {useSubscriptionChange} from './useSubscriptionChange';

/** What the shop may send to the customer, and to this device. */
export function NotificationsSettings() {
  const {colors} = useTheme();
  const paddingBottom = useTabBarInset(true) + MEDIUM_SIZE;
  const title = useSelector(getCommunicationMenuName) || 'Comunicare';
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const {pending, isCovered, change} = useSubscriptionChange();
  const push = usePushSwitch();
  const [description, setDescription] = useState('');
  const [isInfoOpen, setIsInfoOpen] = useState(false);

  const showInfo = (html: string) => {
    setDescription(html);
    setIsInfoOpen(true);
  };

  return (
    <Screen title={title} headerProps={{showSearchIcon: false}}>
      <View style={styles.body}>
        <ScrollView contentContainerStyle={[styles.content, {paddingBottom}]}>
          {isSignedIn && (
            <SubscriptionRows pending={pending} onChange={wanted => void change(wanted)} onInfo={showInfo} />
          )}
          <SettingsRow>
            <SwitchRow
              label={t('notificationsSettingsScreen:title')}
              isOn={push.isOn}
              onChange={() => void push.toggle()}
              testID="subscribeNotifications"
            >
              <Text variant="body">{t('notificationsSettingsScreen:title')}</Text>
            </SwitchRow>
          </SettingsRow>
          {editionConfig.featureFlags.userCentrics && (
            <SettingsRow>
              <Touchable ignoresDoubleTap style={styles.link} onPress={() => void push.openPrivacySettings()}>
                <Text variant="body" style={styles.linkText}>
                  Setari de confidentialitate
                </Text>
                <VMIconFont name="arrow-right" size={20} color={colors.callToAction} />
              </Touchable>
            </SettingsRow>
          )}
        </ScrollView>
        {isCovered && <SpinnerLayer testID="Subscription/Busy" />}
      </View>
      <BottomModal white visible={isInfoOpen} onClose={() => setIsInfoOpen(false)}>
        <View style={styles.info}>
          <HtmlContent html={description} />
          <VMButton look="filled" size="medium" onPress={() => setIsInfoOpen(false)}>
            {t('misc:close')}
          </VMButton>
        </View>
      </BottomModal>
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: {flex: 1},
  content: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingTop: MEDIUM_SIZE},
  link: {flexDirection: 'row', alignItems: 'center', minHeight: 44},
  linkText: {flex: 1},
  info: {gap: MEDIUM_SIZE, padding: DEFAULT_SIZE, paddingBottom: MEDIUM_SIZE},
});
