import {RETRY_TIME_BEFORE_CAMPAIGN} from '@/constants/constants';
import {formatStringForDate} from '@/utils/formatStringForDate';

/** If the message asks for an update, the button opens the app store. */
export const isUpdateRequest = (message = '') => message.includes('actualizezi');

/** Milliseconds until the app may be tried again; 0: now, also when no end is known. */
export function retryDelay(endsAt: string | undefined, now: number): number {
  const end = endsAt ? Date.parse(formatStringForDate(endsAt)) : NaN;
  return Number.isNaN(end) ? 0 : Math.max(0, end - now - RETRY_TIME_BEFORE_CAMPAIGN);
}

/** 42 seconds are "00:42". */
export function countdownText(seconds: number): string {
  return `0${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
}

/** Splits a text at the campaign's name, for highlighting it: every second part is the name. */
export const splitAtBlackFriday = (text: string) => text.split(/(black friday)/i);
