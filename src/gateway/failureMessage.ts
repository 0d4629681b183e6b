import {isAxiosError} from 'axios';

import type {ErrorBody} from '@/models/common';

/**
 * The server's text for the customer. A failure without an answer has none: the connectivity notice
 * covers a lost connection, and a cancelled duplicate is nobody's business.
 */
export function failureMessage(error: unknown): string | undefined {
  if (!isAxiosError<ErrorBody>(error) || !error.response) {
    return undefined;
  }
  const {message, messages} = error.response.data ?? {};
  // Whatever handles a failure runs on from here, so an answer in another form must not end it.
  return message || (Array.isArray(messages) && messages.find(text => text !== '')) || undefined;
}
