import {ScrollView, StyleSheet} from 'react-native';

import {SettingCard} from '@/components/Card/SettingCard';
import {SwitchRow} from '@/components/form/SwitchRow';
import {Screen} from '@/components/Screen/Screen';
import {guardSavedCardsAccess, isSavedCardsAccessGuarded} from '@/features/menus/savedCardsAccess';
import {isQuickSignInOn, switchQuickSignIn} from '@/features/session/quickSignIn';
import {useBiometricSwitch} from '@/features/session/useBiometricSwitch';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** What the phone's biometric authentication is used for. */
export function BiometricSettingsScreen() {
  const quickSignIn = useBiometricSwitch(isQuickSignInOn, switchQuickSignIn);
  const cardAccess = useBiometricSwitch(isSavedCardsAccessGuarded, guardSavedCardsAccess);

  return (
    <Screen title={t('biometricScreen:titleScreen')} headerProps={{showSearchIcon: false}}>
      <ScrollView contentContainerStyle={styles.content}>
        <BiometricSetting
          setting={quickSignIn}
          event="Activate_BiometricLogin_Account"
          label={[t('biometricScreen:textToggle')]}
          testID="biometricLogin"
        />
        <Text variant="heading" accessibilityRole="header">
          {t('biometricScreen:subtitle')}
        </Text>
        <BiometricSetting
          setting={cardAccess}
          event="Activate_BiometricCardAccess_Account"
          label={[t('biometricScreen:textCardToggle'), t('biometricScreen:saveCard')]}
          testID="biometricCardAccess"
        />
        <Text variant="caption">
          {t('biometricScreen:saveCardInfo_info1')}{' '}
          <Text style={styles.bold}>{t('biometricScreen:saveCardInfo_info2')}</Text>{' '}
          {t('biometricScreen:saveCardInfo_info3')}
        </Text>
      </ScrollView>
    </Screen>
  );
}

interface BiometricSettingProps {
  setting: ReturnType<typeof useBiometricSwitch>;
  /** Logged when the setting has been turned on. */
  event: string;
  /** The second part is bold. */
  label: [text: string, boldText?: string];
  testID: string;
}

function BiometricSetting({setting: {isOn, turnOn, turnOff}, event, label, testID}: BiometricSettingProps) {
  const confirm = async () => {
    if (await turnOn()) {
      Services.analyticsService?.logEvent(event);
    }
  };
  return (
    <SettingCard>
      <SwitchRow
        label={label.join(' ')}
        isOn={isOn}
        onChange={isWanted => (isWanted ? void confirm() : turnOff())}
        testID={testID}
      >
        <Text variant="body">
          {label[0]} {label[1] && <Text style={styles.bold}>{label[1]}</Text>}
        </Text>
      </SwitchRow>
    </SettingCard>
  );
}

const styles = StyleSheet.create({
  content: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE, paddingTop: MEDIUM_SIZE},
  bold: {fontFamily: fonts.boldFont},
});
