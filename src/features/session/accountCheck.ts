import {isAxiosError} from 'axios';

import {NOT_FOUND_STATUS_CODE, UNAUTHORIZED_STATUS_CODE} from '@/constants/constants';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {Services} from '@/gateway/services/Services';

import type {SignInSource} from './signIn';

/** The backend's message that means the e-mail is invalid. */
const WRONG_EMAIL = 'Adresa de email este incorecta.';

type AccountCheck =
  {result: 'account' | 'noAccount' | 'noAnswer'} | {result: 'wrongEmail' | 'refused'; message: string};

/**
 * Checks whether the e-mail or phone number belongs to an account. At the checkout the backend also saves both in the
 * cart.
 */
export async function checkAccount(
  source: SignInSource,
  email: string,
  telephone?: string,
): Promise<AccountCheck> {
  try {
    await Services.authService.checkEmailAddress({email, source, telephone});
    return {result: 'account'};
  } catch (error) {
    const message = failureMessage(error);
    if (!isAxiosError(error) || !error.response) {
      return {result: 'noAnswer'};
    }
    if (message === WRONG_EMAIL) {
      return {result: 'wrongEmail', message};
    }
    return message && !hasStatus(error, NOT_FOUND_STATUS_CODE)
      ? {result: 'refused', message}
      : {result: 'noAccount'};
  }
}

/** Whether an account with this e-mail exists. Rejects if the backend doesn't tell. */
export async function hasAccount(email: string): Promise<boolean> {
  const ask = () => Services.authService.checkEmailAddress({email, source: 'reservation'});
  try {
    // Deleting an account ends its session, and only the first request still carries its token.
    await ask().catch(error => (hasStatus(error, UNAUTHORIZED_STATUS_CODE) ? ask() : Promise.reject(error)));
    return true;
  } catch (error) {
    if (hasStatus(error, NOT_FOUND_STATUS_CODE)) {
      return false;
    }
    throw error;
  }
}
