import {CanceledError} from 'axios';
import type {InternalAxiosRequestConfig} from 'axios';

import {UNAUTHORIZED_STATUS_CODE} from '@/constants/constants';
import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {removeStoredTokens} from '@/gateway/storedTokens';

import {logFailure} from '../logFailure';

/**
 * Endpoints whose responses contain the customer's record, addresses, cart or favourites, or a consultant's client.
 * Those for signing in begin with "customer/". They are left out, because they start a session.
 */
const CUSTOMER_DATA =
  /^\/?(checkout\/(cart|wishlist|reorder)|customer-management\/(address|customerByPhone))([/?]|$)|^\/?customer-management\/customer(\?|$)/;

let session = 0;
let tokensRemoved: Promise<unknown> = Promise.resolve();
const sessionOfRequest = new WeakMap<InternalAxiosRequestConfig, number>();

/** Responses to earlier requests are rejected if they contain a customer's data. */
export function leaveCustomerSession() {
  session += 1;
}

/**
 * Ends the customer's session on this device. Responses to earlier requests are rejected if they contain the
 * customer's data, and later requests are sent without the old tokens.
 */
export function endCustomerSession() {
  leaveCustomerSession();
  tokensRemoved = removeStoredTokens().then(failures =>
    failures.forEach(failure => logFailure('A token was not removed', failure)),
  );
}

/** Incremented by each sign-out. */
export const customerSession = () => session;

function refuseAnswerOfEndedSession(config: InternalAxiosRequestConfig | undefined) {
  const askedIn = config && sessionOfRequest.get(config);
  if (askedIn !== undefined && askedIn !== session && CUSTOMER_DATA.test(config?.url ?? '')) {
    throw new CanceledError('The session that asked for this has ended', config);
  }
}

orvikAxiosInstance.interceptors.request.use(async config => {
  sessionOfRequest.set(config, session);
  await tokensRemoved;
  return config;
});

orvikAxiosInstance.interceptors.response.use(
  response => {
    refuseAnswerOfEndedSession(response.config);
    return response;
  },
  error => {
    // The error response that has ended the session still reaches its caller: it contains no customer data.
    if (!hasStatus(error, UNAUTHORIZED_STATUS_CODE)) {
      refuseAnswerOfEndedSession(error?.config);
    }
    throw error;
  },
);
