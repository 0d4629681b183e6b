/*
 * Fetches the newest campaigns and dispatches whether their ids differ from the ids the customer
 * has already seen. The saved ids come from device storage through readSeenNotifications, which
 * can give undefined, whereas verifyNotifications needs an array, so the caller has to settle that
 * case in between.
 */
import {buildSettings} from '@/config/buildSettings';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {PushNotificationItem} from '@/models/content';
import {appStorage} from '@/platform/storage';
import {setNewNotification} from '@/state/globalConfig/actions';
import type {AppStore} from '@/state/store';

type Id = PushNotificationItem['id'];

export const NOTIFICATIONS_PATH = `/notification/onesignal/notifications?app_id=${buildSettings.ONESIGNAL}&limit=4&offset=0&kind=0&is_sent=true`;

const withoutTestNotifications = (notifications: PushNotificationItem[]) =>
  notifications.filter(({name}) => !name.toLowerCase().includes('[test]'));

/** Updates the bell's badge: whether there are campaigns that the customer hasn't seen. */
export async function verifyNotifications(savedIds: Id[], dispatch: AppStore['dispatch']) {
  const answer = await orvikAxiosInstance
    .get<{data?: PushNotificationItem[]}>(NOTIFICATIONS_PATH)
    .catch(() => undefined);
  // A failed request and an answer without a list both end here, and the badge keeps its present
  // state.
  if (!Array.isArray(answer?.data?.data)) {
    return;
  }
  const newestIds = withoutTestNotifications(answer.data.data).map(({id}) => String(id));
  const seenIds = savedIds.map(String);
  // Order doesn't matter: saved [1, 2] equals new ['2', '1']. A different count is enough to light
  // the badge, even if every new id was seen.
  const isSame = newestIds.length === seenIds.length && newestIds.every(id => seenIds.includes(id));
  dispatch(setNewNotification(!isSame));
}

/** The ids stored by the notifications screen; undefined before its first visit. */
export function readSeenNotifications(): Id[] | undefined {
  try {
    // With nothing stored, the text 'null' parses to null, which the array check below turns into
    // undefined.
    const ids = JSON.parse(appStorage.getString('notificationsArray') ?? 'null');
    return Array.isArray(ids) ? ids : undefined;
  } catch {
    return undefined;
  }
}
