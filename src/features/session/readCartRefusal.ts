import {isAxiosError} from 'axios';

import {CART_REDIRECT_STATUSCODE} from '@/constants/constants';
import {failureMessage} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import type {ErrorBody} from '@/models/common';

/**
 * An error response to a successful sign-in: the customer's earlier cart has been merged, so the checkout's cart has
 * changed.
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
