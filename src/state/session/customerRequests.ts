import {CanceledError} from 'axios';
import type {InternalAxiosRequestConfig} from 'axios';

import {UNAUTHORIZED_STATUS_CODE} from '@/constants/constants';
import {hasStatus} from '@/gateway/hasStatus';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {removeStoredTokens} from '@/gateway/storedTokens';

import {logFailure} from '../logFailure';

/**
 * Answers to these hold the customer's record, addresses, cart or favourites, or a client that a consultant has
 * looked up. Signing in lies below "customer/" and is left out: it begins a session.
 */
const CUSTOMER_DATA =
  /^\/?(checkout\/(cart|wishlist|reorder)|customer-management\/(address|customerByPhone))([/?]|$)|^\/?customer-management\/customer(\?|$)/;

let session = 0;
let tokensRemoved: Promise<unknown> = Promise.resolve();
const sessionOfRequest = new WeakMap<InternalAxiosRequestConfig, number>();

/**
 * Ends the customer's session on this device. What was asked for before can't bring the customer's data
 * back any more, whoever asked for it, and what is asked for from now on goes without the old tokens.
 */
export function endCustomerSession() {
  session += 1;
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
