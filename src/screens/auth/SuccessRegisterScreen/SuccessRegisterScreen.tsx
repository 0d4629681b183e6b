/*
 * Confirms the registration and gets the customer signed in. On mount it tries quick sign-in once
 * with the credentials kept earlier. Success opens the account tab, while a request for an SMS
 * code is stored in `pending` and restarts the login form at the code step. Otherwise the form
 * stays available with the e-mail already filled in.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icons} from '@/brands/Icons';
import {FormScreen} from '@/features/session/form/FormScreen';
import type {PendingSignIn} from '@/features/session/smsCode/useCodeStage';
import {useQuickSignIn} from '@/features/session/useQuickSignIn';
import {VMLoginForm} from '@/features/session/VMLoginForm/VMLoginForm';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {TabRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** Shown after a registration. The customer signs in here, with biometrics or the form. */
export function SuccessRegisterScreen() {
  const {bottom} = useSafeAreaInsets();
  const navigation = useAppNavigation();
  // The fallback covers missing route parameters: the e-mail is then undefined and the form starts
  // without it.
  const {email} = useRouteParams<'SuccessRegister'>() ?? {};
  // Undefined until the backend asks for a code. From then on its e-mail, password, phone number
  // and request ID feed the form below.
  const [pending, setPending] = useState<PendingSignIn>();

  const signInQuickly = useQuickSignIn({
    onSignedIn: () => {
      // The sign-in is asynchronous, and the customer may have moved to another screen meanwhile.
      // Without this check the tab would change under them.
      if (navigation.isFocused()) {
        openTab(TabRoutes.MyAccountTab);
      }
    },
    onCodeRequest: setPending,
  });
  // Lets the effect call the latest `signInQuickly` without listing it as a dependency. As a
  // dependency, a new function on a later render would start another attempt.
  const offerQuickSignIn = useEffectEvent(signInQuickly);
  useEffect(() => void offerQuickSignIn(), []);

  return (
    <FormScreen contentContainerStyle={{flexGrow: 1, paddingBottom: bottom + MEDIUM_SIZE}}>
      <View style={styles.picture}>
        <Icons.Success />
      </View>
      <Text variant="title" accessibilityRole="header" aria-level={1} style={styles.centred}>
        {t('register:successRegister:title')}
      </Text>
      <Text variant="lead" style={[styles.centred, styles.description]}>
        {t('register:successRegister:description')}
      </Text>
      <VMLoginForm
        // The key remounts the form, which then starts with the SMS code.
        key={pending?.requestId}
        fromRegister
        prefilledEmail={pending?.email ?? email}
        prefilledPass={pending?.password}
        initWithSms={pending !== undefined}
        mfa_phone={pending?.telephone}
        mfa_requestId={pending?.requestId}
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  picture: {alignItems: 'center', marginTop: SMALL_SIZE, marginBottom: EXTRA_LARGE_SIZE},
  centred: {textAlign: 'center'},
  description: {marginTop: DEFAULT_SIZE, marginBottom: MEDIUM_SIZE, marginHorizontal: EXTRA_LARGE_SIZE},
});
