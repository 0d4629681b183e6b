import {sendSurely} from '@/features/requests/sendSurely';
import {hasAccount} from '@/features/session/accountCheck';
import {changeCustomer} from '@/features/session/changeCustomer';
import {loadCustomer} from '@/features/session/loadCustomer';
import {changeKeptCredentials, forgetCredentials, switchQuickSignIn} from '@/features/session/quickSignIn';
import {failureMessage} from '@/gateway/failureMessage';
import {isUnanswered} from '@/gateway/isUnanswered';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import {readCustomerToken} from '@/gateway/storedTokens';
import {t} from '@/i18n';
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
  /** For signed-in customers: requests what the link changes. A difference shows that it has done so. */
  read: (customer: Customer) => Promise<string | boolean | undefined>;
  /** The message then, because the backend's own was lost. */
  doneMessage: string;
}

const signedInCustomer = () => getAuthInfoState(store.getState())?.customer;

const readEmail = async () => (await loadCustomer())?.email;

/** The backend accepts each link once. Its result is stored, so that opening the link again shows the same result. */
const outcomeKey = (token: string) => `confirmedAction/${token}`;

async function sendToken(token: string): Promise<string> {
  const path = pathOf`/customer-management/customer/action-tokens/${token}`;
  return (await orvikAxiosInstance.patch<{messages?: string[]}>(path)).data.messages?.[0] ?? '';
}

/** Sends the token of an e-mail's link. Throws when it isn't known what has become of it. */
async function confirm(token: string, {follow, read, doneMessage}: Action): Promise<ActionOutcome> {
  const earlier = appStorage.getString(outcomeKey(token));
  if (earlier !== undefined) {
    return {isDone: true, message: earlier};
  }
  const customer = signedInCustomer();
  const before = customer && (await read(customer).catch(() => undefined));
  const outcome = await sendSurely(
    () => sendToken(token),
    before === undefined
      ? undefined
      : {
          find: async () => ((await read(customer!)) === before ? null : doneMessage),
          onWaiting: () => undefined,
          isWanted: () => true,
        },
  );
  if ('answer' in outcome) {
    appStorage.set(outcomeKey(token), outcome.answer);
    await follow();
    return {isDone: true, message: outcome.answer};
  }
  if (outcome.mayBeDone || isUnanswered(outcome.error)) {
    throw outcome.error;
  }
  const message = failureMessage(outcome.error, t('myAccount:returnProducts:errorMessage')) ?? '';
  return {isDone: false, message};
}

/** Confirms a new e-mail address. */
export const confirmEmail = (token: string) => {
  const customer = signedInCustomer();
  return confirm(token, {
    read: readEmail,
    doneMessage: 'Adresa de email a fost modificata.',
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
    read: ({email}) => hasAccount(email),
    doneMessage: 'Contul tau a fost sters.',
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
