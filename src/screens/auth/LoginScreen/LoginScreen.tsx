import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Screen} from '@/components/Screen/Screen';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {pendingPassword} from '@/features/session/pendingPassword';
import {LoginScreenIds} from '@/features/session/testIds';
import {useBackToTabs} from '@/features/session/useBackToTabs';
import {VMLoginForm} from '@/features/session/VMLoginForm/VMLoginForm';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {EXTRA_LARGE_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

const ROOM_ABOVE_KEYBOARD = 70;

export function LoginScreen() {
  const {colors} = useTheme();
  const navigation = useAppNavigation();
  const {email, mfa_phone, mfa_requestId, showSmsField} = useRouteParams<'LoginScreen'>() ?? {};
  const [asksForCode, setAsksForCode] = useState(showSmsField === true);
  const goBackToTabs = useBackToTabs();

  return (
    <Screen
      onBack={goBackToTabs}
      headerProps={{showSearchIcon: false, withShadow: false, style: {backgroundColor: colors.bgColor}}}
    >
      <VMKeyboardScrollView
        enableOnAndroid
        extraScrollHeight={ROOM_ABOVE_KEYBOARD}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Text variant="headline" accessibilityRole="header">
          {t('login:title')}
        </Text>
        <Text variant="body" style={styles.description}>
          {t(asksForCode ? 'login:smsDescription' : 'login:description')}
        </Text>
        <VMLoginForm
          prefilledEmail={email}
          prefilledPass={pendingPassword(mfa_requestId)}
          initWithSms={mfa_requestId !== undefined}
          mfa_phone={mfa_phone}
          mfa_requestId={mfa_requestId}
          onShowSmsInput={setAsksForCode}
        />
        <Touchable
          testID={LoginScreenIds.CreateAccountButton}
          ignoresDoubleTap
          style={styles.register}
          onPress={() => navigation.navigate(ScreenRoutes.Register, undefined)}
        >
          <Text variant="body">
            {t('login:noAccount')}{' '}
            <Text variant="label" tone="primary">
              {t('login:createAccount')}
            </Text>
          </Text>
        </Touchable>
      </VMKeyboardScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: MEDIUM_SIZE, paddingBottom: EXTRA_LARGE_SIZE},
  description: {marginTop: SMALL_SIZE, marginBottom: MEDIUM_SIZE},
  register: {alignSelf: 'center', marginTop: SMALL_SIZE, padding: SMALL_SIZE},
});
