/*
 * Tells the backend whether a customer uses the app, at limited intervals. reportActivity reads
 * the last time from device storage, isReportDue compares it with the interval in REPORTS, and a
 * due report stores the new time before anything is sent. Failures of storage and of the request
 * are swallowed.
 */
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {deviceInfo} from '@/platform/deviceInfo';
import {deviceStorage} from '@/platform/storage';

const DAY = 24 * 60 * 60 * 1000;

const REPORTS = {
  active: {key: 'get-date-for-active', isActive: true, afterDays: 1},
  inactive: {key: 'get-date-for-inactive', isActive: false, afterDays: 31},
} as const;

export function getDifferenceDays(from: Date, to: Date): number {
  // Counts whole days only: 47 hours give 1, and 23 hours give 0.
  return Math.trunc((to.getTime() - from.getTime()) / DAY);
}

/** Whether a report is due. An unreadable stored time is ignored. */
export function isReportDue(storedTime: string | null, now: Date, afterDays: number): boolean {
  const last = storedTime === null ? NaN : Date.parse(storedTime);
  return Number.isNaN(last) || getDifferenceDays(new Date(last), now) >= afterDays;
}

/**
 * Shared by both kinds: once either has been sent, neither is sent again in this run.
 */
let reportSent = false;

/** Reports the signed-in customer's activity to the backend, at most once per app start. */
export async function reportActivity(kind: keyof typeof REPORTS, isSignedIn: () => boolean) {
  const {key, isActive, afterDays} = REPORTS[kind];
  const now = new Date();
  const storedTime = await deviceStorage.getItem(key).catch(() => null);
  if (!isReportDue(storedTime, now, afterDays)) {
    return;
  }
  // Stored before the sign-in check, so the interval starts anew even when nothing is sent.
  await deviceStorage.setItem(key, now.toISOString()).catch(() => undefined);
  if (!reportSent && isSignedIn()) {
    reportSent = true;
    await orvikAxiosInstance
      .put('customer-management/customer', {version: deviceInfo.appVersion, mobile_app_active: isActive})
      .catch(() => undefined);
  }
}
