import {StackActions} from '@react-navigation/native';
import {useState} from 'react';
import {useForm, useFormState} from 'react-hook-form';

import {failureText} from '@/features/requests/failureText';
import {showFailure} from '@/features/requests/showFailure';
import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import {storeCustomerToken} from '@/gateway/storedTokens';
import {t} from '@/i18n';
import {openTab} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {TabRoutes} from '@/navigation/routes';
import {logFailure} from '@/state/logFailure';

import {isQuickSignInOn, keepCredentials, keptEmail} from '../quickSignIn';
import {requestSignIn, verifyCode, type Credentials} from '../signIn';
import {useCodeStage} from '../smsCode/useCodeStage';
import {useAcceptedSignIn} from '../useAcceptedSignIn';
import {useUser} from '../useUser';
import type {VMLoginFormProps} from './VMLoginForm';

function pendingSignInOf({
  initWithSms,
  prefilledEmail,
  prefilledPass,
  mfa_phone,
  mfa_requestId,
}: VMLoginFormProps) {
  return initWithSms && prefilledEmail && prefilledPass && mfa_phone && mfa_requestId
    ? {email: prefilledEmail, password: prefilledPass, telephone: mfa_phone, requestId: mfa_requestId}
    : undefined;
}

/** Signs in with a password and, where the backend asks for it, an SMS code; then the form's screen closes. */
export function useLoginForm(props: VMLoginFormProps) {
  const {fromRegister = false, prefilledEmail, prefilledPass = '', onShowSmsInput} = props;
  const navigation = useAppNavigation();
  const runAlone = useLock();
  const {getCustomer} = useUser();
  const codeStage = useCodeStage({initial: pendingSignInOf(props)});
  const {control, handleSubmit} = useForm<Credentials>({
    mode: 'onChange',
    defaultValues: {
      email: prefilledEmail || (isQuickSignInOn() ? keptEmail() : ''),
      password: prefilledPass,
    },
  });
  const {isValid} = useFormState({control});
  const [isSending, setIsSending] = useState(false);

  const {isAccepted, setIsAccepted} = useAcceptedSignIn(() => {
    if (!fromRegister && navigation.canGoBack()) {
      // Removes this screen, even if another one has been opened above it.
      navigation.dispatch({...StackActions.pop(), target: navigation.getState().key});
    } else if (navigation.isFocused()) {
      openTab(TabRoutes.MyAccountTab);
    }
  });

  const send = (task: () => Promise<void>) =>
    runAlone(async () => {
      setIsSending(true);
      await whileLoading(task);
      setIsSending(false);
    });

  const admit = async (token: string, credentials: Credentials) => {
    await storeCustomerToken(token);
    await keepCredentials(credentials).catch(error => logFailure('Quick sign-in keeps nothing', error));
    setIsAccepted(true);
    await getCustomer();
  };

  const signIn = ({email, password}: Credentials) =>
    send(async () => {
      setIsAccepted(false);
      try {
        const answer = await requestSignIn({email, password});
        if ('token' in answer) {
          await admit(answer.token, {email, password});
        } else {
          codeStage.begin({...answer.codeRequest, email, password});
          onShowSmsInput?.(true);
        }
      } catch (error) {
        showFailure(error, t('login:errorMessage'));
      }
    });

  const {pending} = codeStage;
  const pressInCodeStage = () => {
    if (isAccepted) {
      // The code can't be used again, but the sign-in has succeeded.
      return send(async () => void (await getCustomer()));
    }
    if (pending && codeStage.isExpired) {
      codeStage.setError('');
      return signIn(pending);
    }
    return send(async () => {
      try {
        if (pending) {
          await admit(await verifyCode(pending, codeStage.code), pending);
        }
      } catch (error) {
        codeStage.setError(failureText(error) ?? '');
      }
    });
  };

  return {
    control,
    codeStage,
    canPress: pending !== undefined || (isValid && !isSending),
    /** Handler of the submit button and the keyboard's submit key. */
    press: pending ? pressInCodeStage : handleSubmit(signIn),
  };
}
