import {useState} from 'react';
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {FormScreen} from '@/features/session/form/FormScreen';
import {pendingPassword} from '@/features/session/smsCode/pendingPassword';
import {LoginScreenIds} from '@/features/session/testIds';
import {VMLoginForm} from '@/features/session/VMLoginForm/VMLoginForm';
import {t} from '@/i18n';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

export function LoginScreen() {
  const navigation = useAppNavigation();
  const {email, mfa_phone, mfa_requestId, showSmsField} = useRouteParams<'LoginScreen'>() ?? {};
  const [asksForCode, setAsksForCode] = useState(showSmsField === true);

  return (
    <FormScreen>
      <Text variant="headline" accessibilityRole="header" aria-level={1}>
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
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  description: {marginTop: SMALL_SIZE, marginBottom: MEDIUM_SIZE},
  register: {alignSelf: 'center', marginTop: SMALL_SIZE, padding: SMALL_SIZE},
});
