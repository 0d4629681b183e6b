import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {SwitchRow} from '@/components/form/SwitchRow';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useBiometrics} from '@/components/hooks/useBiometrics';
import {forgetCredentials, isQuickSignInOn, switchQuickSignIn} from '@/features/session/quickSignIn';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {biometrics} from '@/platform/biometrics';
import {openAppSettings} from '@/platform/links';
import {logFailure} from '@/state/logFailure';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

/** Enables biometric authentication for later sign-ins. */
export function BiometricToggle() {
  const {roles} = useTheme();
  const addMessage = useAddMessage();
  const {isBiometricsEnabled} = useBiometrics();
  const [isOn, setIsOn] = useState(isQuickSignInOn);

  const confirmUser = async () => {
    const isConfirmed = await biometrics.authenticate().catch(() => undefined);
    if (isConfirmed === undefined) {
      setIsOn(false);
      addMessage('Te rugam sa iti configurezi autentificarea biometrica', 'info', 'Setari', openAppSettings);
      return;
    }
    if (isConfirmed) {
      switchQuickSignIn(true);
    }
    setIsOn(isConfirmed);
    // Removes stored credentials of another account. The new ones are stored after the registration.
    await forgetCredentials().catch(error => logFailure('The former credentials are still kept', error));
  };

  const toggle = (isWanted: boolean) => {
    if (!isWanted) {
      switchQuickSignIn(false);
      setIsOn(false);
    } else if (isBiometricsEnabled) {
      setIsOn(true);
      Services.analyticsService?.logEvent('Activate_BiometricLogin_Register');
      void confirmUser();
    }
  };

  return (
    <SwitchRow
      label={t('biometricScreen:textToggle')}
      isOn={isOn}
      onChange={toggle}
      testID="biometricLogin"
      style={[styles.card, {backgroundColor: roles.surface}]}
    />
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: DEFAULT_SIZE, padding: DEFAULT_SIZE, ...leafCorners},
});
