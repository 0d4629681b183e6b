import {isAxiosError} from 'axios';

import {FORBIDDEN_STATUS_CODE, MAINTENANCE_STATUSCODE} from '@/constants/constants';
import type {ErrorBody} from '@/models/common';
import {asText} from '@/utils/lenient';

import {hasStatus} from './hasStatus';

/** A closed shop and a blocked device have a notice in place of the whole app, which says all there is to say. */
const isSaidByNotice = (error: unknown) =>
  hasStatus(error, MAINTENANCE_STATUSCODE) || hasStatus(error, FORBIDDEN_STATUS_CODE);

/**
 * The server's text for the customer, or the given one for an answer without any. A failure without an answer has
 * none: the connectivity notice covers a lost connection, and a cancelled duplicate is nobody's business.
 */
export function failureMessage(error: unknown, fallback?: string): string | undefined {
  if (!isAxiosError<ErrorBody>(error) || !error.response || isSaidByNotice(error)) {
    return undefined;
  }
  const {message, messages} = error.response.data ?? {};
  // Whatever handles a failure runs on from here, so an answer in another form must not end it.
  const texts = [message, ...(Array.isArray(messages) ? messages : [])].map(asText);
  return texts.find(text => text !== '') ?? fallback;
}
