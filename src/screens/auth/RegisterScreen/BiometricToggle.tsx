import {useState} from 'react';
import {StyleSheet, Switch, View} from 'react-native';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useBiometrics} from '@/components/hooks/useBiometrics';
import {forgetCredentials, isQuickSignInOn, switchQuickSignIn} from '@/features/session/quickSignIn';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import {biometrics} from '@/platform/biometrics';
import {openAppSettings} from '@/platform/links';
import {logFailure} from '@/state/logFailure';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Without it browsers draw the thumb green. Not available on phones. */
const browserLook = {activeThumbColor: '#fff'};

/** Enables biometric authentication for later sign-ins. */
export function BiometricToggle() {
  const {colors, roles} = useTheme();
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
    <View style={[styles.card, {backgroundColor: roles.surface}]}>
      <Text variant="label" style={styles.text}>
        {t('biometricScreen:textToggle')}
      </Text>
      <Switch
        value={isOn}
        onValueChange={toggle}
        accessibilityLabel={t('biometricScreen:textToggle')}
        testID="biometricLogin"
        trackColor={{false: roles.divider, true: colors.primaryColor}}
        thumbColor={colors.white}
        {...browserLook}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    marginBottom: DEFAULT_SIZE,
    padding: DEFAULT_SIZE,
    ...leafCorners,
  },
  text: {flex: 1},
});
