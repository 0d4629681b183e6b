import {isAxiosError} from 'axios';

import {FORBIDDEN_STATUS_CODE, MAINTENANCE_STATUSCODE} from '@/constants/constants';
import type {ErrorBody} from '@/models/common';
import {asText} from '@/utils/lenient';

import {hasStatus} from './hasStatus';

/** During maintenance and for a blocked device the app shows a full-screen notice, so there is no other message. */
export const hasFullScreenNotice = (error: unknown) =>
  hasStatus(error, MAINTENANCE_STATUSCODE) || hasStatus(error, FORBIDDEN_STATUS_CODE);

/** A refusal by the app itself. Its message is shown to the customer. */
export class RefusalError extends Error {}

/**
 * The server's message for the customer, or the given text if the response has none. Undefined if there was no
 * response, because the connection was lost or the request was cancelled.
 */
export function failureMessage(error: unknown, fallback?: string): string | undefined {
  if (error instanceof RefusalError) {
    return error.message;
  }
  if (!isAxiosError<ErrorBody>(error) || !error.response || hasFullScreenNotice(error)) {
    return undefined;
  }
  const {message, messages} = error.response.data ?? {};
  // Error handlers call this, so it must not throw for an unexpected response.
  const texts = [message, ...(Array.isArray(messages) ? messages : [])].map(asText);
  return texts.find(text => text !== '') ?? fallback;
}
