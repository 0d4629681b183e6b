import {buildSettings} from '@/config/buildSettings';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {PushNotificationItem} from '@/models/content';
import {appStorage} from '@/platform/storage';

type Id = PushNotificationItem['id'];

const SEEN_KEY = 'notificationsArray';

export const NOTIFICATIONS_PATH = `/notification/onesignal/notifications?app_id=${buildSettings.ONESIGNAL}&limit=4&offset=0&kind=0&is_sent=true`;

/** The newest campaigns that were sent to all devices, without the shop's tests. */
export async function loadNotifications(): Promise<PushNotificationItem[]> {
  const {data} = await orvikAxiosInstance.get<{data?: PushNotificationItem[]}>(NOTIFICATIONS_PATH);
  if (!Array.isArray(data.data)) {
    throw new Error('The answer holds no notifications.');
  }
  return data.data.filter(({name}) => !name.toLowerCase().includes('[test]'));
}

/** The campaigns that the customer saw last time; undefined before the first time. */
export function readSeenNotifications(): Id[] | undefined {
  try {
    const ids = JSON.parse(appStorage.getString(SEEN_KEY) ?? 'null');
    return Array.isArray(ids) ? ids : undefined;
  } catch {
    return undefined;
  }
}

export const storeSeenNotifications = (notifications: readonly PushNotificationItem[]) =>
  appStorage.set(SEEN_KEY, JSON.stringify(notifications.map(({id}) => id)));
