import {UNAUTHORIZED_STATUS_CODE} from '@/constants/constants';
import {sendSurely} from '@/features/requests/sendSurely';
import {changeCustomer} from '@/features/session/changeCustomer';
import {changeKeptCredentials, forgetCredentials, switchQuickSignIn} from '@/features/session/quickSignIn';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {isUnanswered} from '@/gateway/isUnanswered';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import {readCustomerToken} from '@/gateway/storedTokens';
import type {Customer} from '@/models/customer';
import {appStorage} from '@/platform/storage';
import {loadingStart} from '@/state/general/actions';
import {logFailure} from '@/state/logFailure';
import {getAuthInfoState} from '@/state/selectors';
import {logOutUserStart} from '@/state/session/actions';
import {store} from '@/state/store';

export interface ActionOutcome {
  isDone: boolean;
  /** The backend's message; may be empty. */
  message: string;
}

interface Action {
  /** Applies the confirmed change on this device. */
  follow: () => Promise<void>;
  /** Used for signed-in customers if the response was lost: whether the backend has made the change. */
  wasMade: () => Promise<boolean>;
}

const signedInCustomer = () => getAuthInfoState(store.getState())?.customer;

const readEmail = async () => {
  const {data} = await orvikAxiosInstance.get<{customer?: Customer}>('/customer-management/customer');
  return data.customer?.email;
};

/**
 * The backend accepts each link once. Its result is stored, so that opening the link again shows the same
 * result.
 */
const outcomeKey = (token: string) => `confirmedAction/${token}`;

async function sendToken(token: string): Promise<string> {
  const path = pathOf`/customer-management/customer/action-tokens/${token}`;
  return (await orvikAxiosInstance.patch<{messages?: string[]}>(path)).data.messages?.[0] ?? '';
}

/** Sends the token of an e-mail's link. Throws when the backend can't be reached. */
async function confirm(token: string, {follow, wasMade}: Action): Promise<ActionOutcome> {
  const earlier = appStorage.getString(outcomeKey(token));
  if (earlier !== undefined) {
    return {isDone: true, message: earlier};
  }
  const outcome = await sendSurely(
    () => sendToken(token),
    signedInCustomer() && {
      find: async () => ((await wasMade()) ? '' : null),
      onWaiting: () => undefined,
      isWanted: () => signedInCustomer() !== undefined,
    },
  );
  if ('answer' in outcome) {
    appStorage.set(outcomeKey(token), outcome.answer);
    await follow();
    return {isDone: true, message: outcome.answer};
  }
  if (isUnanswered(outcome.error)) {
    throw outcome.error;
  }
  return {isDone: false, message: failureMessage(outcome.error) ?? ''};
}

/** Confirms a new e-mail address. */
export const confirmEmail = (token: string) => {
  const customer = signedInCustomer();
  return confirm(token, {
    wasMade: async () => (await readEmail()) !== customer?.email,
    follow: async () => {
      const email = customer && (await readEmail().catch(() => undefined));
      if (email) {
        changeCustomer(customer.id, {email});
        await changeKeptCredentials(customer.email, {email});
      }
    },
  });
};

/** Confirms the deletion of the account, and removes what this device has stored about the customer. */
export const confirmDeletion = (token: string) =>
  confirm(token, {
    wasMade: () =>
      readEmail().then(
        () => false,
        error => {
          if (hasStatus(error, UNAUTHORIZED_STATUS_CODE)) {
            return true;
          }
          throw error;
        },
      ),
    follow: async () => {
      switchQuickSignIn(false);
      await forgetCredentials().catch(error => logFailure('Quick sign-in keeps its password', error));
      // Not for guests: signing out would delete their cart.
      if (await readCustomerToken()) {
        store.dispatch(loadingStart());
        store.dispatch(logOutUserStart());
      }
    },
  });
