import {isAxiosError} from 'axios';

import {failureMessage} from '@/gateway/failureMessage';

/** For developers only, and without the request: its headers hold the customer's tokens. */
export function logFailure(what: string, error: unknown) {
  if (isAxiosError(error)) {
    console.warn(what, error.response?.status ?? '', failureMessage(error) ?? error.message);
  } else {
    console.warn(what, error);
  }
}
