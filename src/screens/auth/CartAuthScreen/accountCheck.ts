import {isAxiosError} from 'axios';

import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';

/** By these words the backend says that it is the e-mail that has to be typed anew. */
const WRONG_EMAIL = 'Adresa de email este incorecta.';
const NOT_FOUND = 404;

export type AccountCheck =
  {result: 'account' | 'noAccount' | 'noAnswer'} | {result: 'wrongEmail' | 'refused'; message: string};

/** Asks whether the e-mail, or the phone number with it, has an account. The backend notes both on the cart. */
export async function checkAccount(email: string, telephone?: string): Promise<AccountCheck> {
  try {
    await orvikAxiosInstance.post('customer-management/customer/check-account', {
      email,
      source: 'checkout',
      telephone,
    });
    return {result: 'account'};
  } catch (error) {
    const message = failureMessage(error);
    if (!isAxiosError(error) || !error.response) {
      return {result: 'noAnswer'};
    }
    if (message === WRONG_EMAIL) {
      return {result: 'wrongEmail', message};
    }
    return message && !hasStatus(error, NOT_FOUND) ? {result: 'refused', message} : {result: 'noAccount'};
  }
}
