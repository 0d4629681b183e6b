import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {getCart, getUserAddresses} from '@/features/checkout/openedCheckout';
import {showFailure} from '@/features/requests/showFailure';
import {
  requestSignIn,
  storeCustomerToken,
  verifyCode,
  type CodeRequest,
  type Credentials,
} from '@/features/session/signIn';
import {useCodeStage} from '@/features/session/smsCode/useCodeStage';
import {reportAppActivity, useUser} from '@/features/session/useUser';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {t} from '@/i18n';
import type {Customer} from '@/models/customer';

import {readCartRefusal} from './cartRefusal';

const NOT_FOUND = 404;

type Admission = {token: string; hasCartChanged: boolean; isDirect: boolean};

/** `onSignedIn` is called with whether the cart contains more than before. */
export function useCheckoutSignIn(onSignedIn: (customer: Customer, hasCartChanged: boolean) => void) {
  const addMessage = useAddMessage();
  const {getCustomerAtCheckout} = useUser();
  const codeStage = useCodeStage();
  /** The sign-in has succeeded, but the customer's data couldn't be loaded. */
  const [unfinished, setUnfinished] = useState<Admission>();

  const enter = async (admission: Admission) => {
    setUnfinished(undefined);
    await storeCustomerToken(admission.token);
    if (admission.isDirect) {
      reportAppActivity();
    }
    await getUserAddresses();
    await getCart();
    const customer = await getCustomerAtCheckout();
    if (customer) {
      onSignedIn(customer, admission.hasCartChanged);
    } else {
      setUnfinished(admission);
    }
  };

  /** Continues if the error only reports a changed cart. Resolves with whether it did. */
  const enterDespite = async (refusal: unknown, isDirect: boolean) => {
    const signedIn = readCartRefusal(refusal);
    if (signedIn) {
      addMessage(signedIn.message, 'info');
      await enter({token: signedIn.token, hasCartChanged: true, isDirect});
    }
    return signedIn !== undefined;
  };

  const askForCode = (codeRequest: CodeRequest, credentials: Credentials) =>
    codeStage.begin({...codeRequest, ...credentials});

  const signIn = async ({email, password}: Credentials) => {
    try {
      const answer = await requestSignIn({email, password}, 'checkout');
      if ('token' in answer) {
        await enter({token: answer.token, hasCartChanged: false, isDirect: true});
      } else {
        askForCode(answer.codeRequest, {email, password});
      }
    } catch (error) {
      if (await enterDespite(error, true)) {
        return;
      }
      if (hasStatus(error, NOT_FOUND)) {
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
      await enter(unfinished);
    } else if (pending && isExpired) {
      setError('');
      await signIn(pending);
    } else if (pending) {
      try {
        const token = await verifyCode(pending, code, 'checkout');
        await enter({token, hasCartChanged: false, isDirect: false});
      } catch (error) {
        if (!(await enterDespite(error, false))) {
          setError(failureMessage(error) ?? '');
        }
      }
    }
  };

  return {codeStage, signIn, pressInCodeStage};
}
