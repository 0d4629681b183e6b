import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {NOT_FOUND_STATUS_CODE} from '@/constants/constants';
import {failureText} from '@/features/requests/failureText';
import {showFailure} from '@/features/requests/showFailure';
import {hasStatus} from '@/gateway/hasStatus';
import {storeCustomerToken} from '@/gateway/storedTokens';
import {t} from '@/i18n';

import {readCartRefusal} from './readCartRefusal';
import {requestSignIn, verifyCode, type Credentials, type SignInSource} from './signIn';
import {useCodeStage} from './smsCode/useCodeStage';

type Admission = {
  token: string;
  /** The cart contains more than before. */
  hasCartChanged: boolean;
  /** Signed in without an SMS code. */
  isDirect: boolean;
};

interface SignInStepsOptions {
  source: SignInSource;
  /** How long an SMS code is valid, in seconds. */
  codeLifetime?: number;
  /** Loads what the screen needs, with the customer's token already stored. False: the customer couldn't be loaded. */
  enter: (admission: Admission) => Promise<boolean>;
}

/** Signs in with a password and, if the backend requires it, an SMS code. */
export function useSignInSteps({source, codeLifetime, enter}: SignInStepsOptions) {
  const addMessage = useAddMessage();
  const codeStage = useCodeStage({lifetime: codeLifetime});
  /** The sign-in has succeeded, but the customer's data couldn't be loaded. */
  const [unfinished, setUnfinished] = useState<Admission>();

  const admit = async (admission: Admission) => {
    setUnfinished(undefined);
    await storeCustomerToken(admission.token);
    if (!(await enter(admission))) {
      setUnfinished(admission);
    }
  };

  /** Continues if the error only reports a changed cart. Resolves with whether it did. */
  const admitDespite = async (refusal: unknown, {isDirect}: Pick<Admission, 'isDirect'>) => {
    const signedIn = readCartRefusal(refusal);
    if (signedIn) {
      addMessage(signedIn.message, 'info');
      await admit({token: signedIn.token, hasCartChanged: true, isDirect});
    }
    return signedIn !== undefined;
  };

  const signIn = async ({email, password}: Credentials) => {
    try {
      const answer = await requestSignIn({email, password}, source);
      if ('token' in answer) {
        await admit({token: answer.token, hasCartChanged: false, isDirect: true});
      } else {
        codeStage.begin({...answer.codeRequest, email, password});
      }
    } catch (error) {
      if (await admitDespite(error, {isDirect: true})) {
        return;
      }
      if (hasStatus(error, NOT_FOUND_STATUS_CODE)) {
        addMessage(t('basket:login:invalidPassword'));
      } else {
        showFailure(error, t('basket:login:invalidPassword'));
      }
    }
  };

  const {pending, code, isExpired, setError} = codeStage;

  const pressInCodeStage = async () => {
    if (unfinished) {
      // The code can't be used again, but the sign-in has succeeded.
      await admit(unfinished);
    } else if (pending && isExpired) {
      setError('');
      await signIn(pending);
    } else if (pending) {
      try {
        const token = await verifyCode(pending, code, source);
        await admit({token, hasCartChanged: false, isDirect: false});
      } catch (error) {
        if (!(await admitDespite(error, {isDirect: false}))) {
          setError(failureText(error) ?? '');
        }
      }
    }
  };

  return {codeStage, signIn, pressInCodeStage};
}
