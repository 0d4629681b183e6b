import {isAxiosError} from 'axios';

import {CART_REDIRECT_STATUSCODE} from '@/constants/constants';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import type {ErrorBody} from '@/models/common';

/**
 * A refusal that is none: the customer is signed in, but the cart isn't the one that the checkout began with, because
 * it holds what they had put into it earlier.
 */
export function readCartRefusal(error: unknown): {token: string; message: string} | undefined {
  if (!hasStatus(error, CART_REDIRECT_STATUSCODE) || !isAxiosError<ErrorBody>(error)) {
    return undefined;
  }
  const {token, data} = error.response?.data ?? {};
  const customerToken = token ?? data?.token;
  return customerToken
    ? {token: customerToken, message: failureMessage(error) ?? 'Cosul a fost actualizat'}
    : undefined;
}
