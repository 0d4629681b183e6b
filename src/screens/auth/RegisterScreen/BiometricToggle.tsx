import {StyleSheet} from 'react-native';

import {SwitchRow} from '@/components/form/SwitchRow';
import {forgetCredentials, isQuickSignInOn, switchQuickSignIn} from '@/features/session/quickSignIn';
import {useBiometrics} from '@/features/session/useBiometrics';
import {useBiometricSwitch} from '@/features/session/useBiometricSwitch';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {logFailure} from '@/state/logFailure';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

/** Enables biometric authentication for later sign-ins. */
export function BiometricToggle() {
  const {roles} = useTheme();
  const {isBiometricsEnabled} = useBiometrics();
  const quickSignIn = useBiometricSwitch(isQuickSignInOn, switchQuickSignIn);

  const turnOn = async () => {
    Services.analyticsService?.logEvent('Activate_BiometricLogin_Register');
    if ((await quickSignIn.turnOn()) !== undefined) {
      // Removes stored credentials of another account. The new ones are stored after the registration.
      await forgetCredentials().catch(error => logFailure('The former credentials are still kept', error));
    }
  };

  const toggle = (isWanted: boolean) => {
    if (!isWanted) {
      quickSignIn.turnOff();
    } else if (isBiometricsEnabled) {
      void turnOn();
    }
  };

  return (
    <SwitchRow
      label={t('biometricScreen:textToggle')}
      isOn={quickSignIn.isOn}
      onChange={toggle}
      testID="biometricLogin"
      style={[styles.card, {backgroundColor: roles.surface}]}
    />
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: DEFAULT_SIZE, padding: DEFAULT_SIZE, ...leafCorners},
});
