import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {openCodeStage} from '@/features/session/smsCode/pendingPassword';
import {useQuickSignIn} from '@/features/session/useQuickSignIn';
import {t} from '@/i18n';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {trackLogin} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

export const AccountHeaderTestIds = {
  Login: 'Auth/LoginButton',
  CreateAccount: 'Auth/CreateAccountButton',
} as const;

export function GuestHeader() {
  const {colors, roles} = useTheme();
  const navigation = useAppNavigation();
  const {commonEventParams} = useFirebaseEvents();
  const signIn = useQuickSignIn({
    acceptsPasscode: true,
    onPromptEnd: () => trackLogin('biometric', commonEventParams(undefined, 'my-account')),
    onCodeRequest: openCodeStage,
    onFailure: () => navigation.navigate(ScreenRoutes.Login, undefined),
  });

  return (
    <>
      <View style={styles.row}>
        <View style={[styles.icon, {backgroundColor: roles.pressed}]}>
          <VMIconFont name="account" size={35} color={colors.primaryColor} />
        </View>
        <View style={styles.texts}>
          <Text variant="heading" accessibilityRole="header">
            {t('guestUser:helloMessage')}
          </Text>
          <Text variant="body">{t('guestUser:loginInfo')}</Text>
        </View>
      </View>
      <View style={styles.buttons}>
        <VMButton
          look="filled"
          size="medium"
          width="47%"
          accessabilityLabel={AccountHeaderTestIds.Login}
          onPress={() => void signIn()}
        >
          {t('login:title')}
        </VMButton>
        <VMButton
          look="outlined"
          size="medium"
          width="47%"
          accessabilityLabel={AccountHeaderTestIds.CreateAccount}
          onPress={() => navigation.navigate(ScreenRoutes.Register, undefined)}
        >
          {t('login:create')}
        </VMButton>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  icon: {width: 60, height: 60, alignItems: 'center', justifyContent: 'center', borderRadius: 10},
  texts: {flex: 1},
  buttons: {flexDirection: 'row', justifyContent: 'space-between', marginTop: DEFAULT_SIZE},
});
