import {useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {getCart, getUserAddresses} from '@/features/cart/order/openedCheckout';
import {useShowFailure} from '@/features/requests/useShowFailure';
import {
  requestSignIn,
  storeCustomerToken,
  verifyCode,
  type CodeRequest,
  type Credentials,
} from '@/features/session/signIn';
import {useCodeStage} from '@/features/session/useCodeStage';
import {reportAppActivity, useUser} from '@/features/session/useUser';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {t} from '@/i18n';
import type {Customer} from '@/models/customer';

import {readCartRefusal} from './cartRefusal';

const NOT_FOUND = 404;

type Admission = {token: string; hasCartChanged: boolean; isDirect: boolean};

/** `onSignedIn` is told whether the cart holds more now than the shopper had seen. */
export function useCheckoutSignIn(onSignedIn: (customer: Customer, hasCartChanged: boolean) => void) {
  const addMessage = useAddMessage();
  const showFailure = useShowFailure();
  const {getCustomerAtCheckout} = useUser();
  const codeStage = useCodeStage();
  /** The backend has let the customer in, but what belongs to them could not be read. */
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

  /** Lets in whom the backend has only told about a changed cart. Answers whether it was that. */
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
      // The code is used up, but it has done its work.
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
