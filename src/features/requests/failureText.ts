import {onlineManager} from '@tanstack/react-query';
import {isAxiosError, isCancel} from 'axios';

import {failureMessage} from '@/gateway/failureMessage';

const NO_ANSWER = 'Magazinul nu a raspuns. Te rugam sa incerci din nou.';

/**
 * What the shopper reads after pressing something that failed; undefined if the app shows it by itself. It does so while
 * the device is offline, but a request can also be lost while it is online.
 */
export function failureText(error: unknown, fallback?: string): string | undefined {
  const isLost = isAxiosError(error) && !isCancel(error) && !error.response;
  return isLost && onlineManager.isOnline() ? NO_ANSWER : failureMessage(error, fallback);
}
