import type {PushNotificationItem} from '@/models/content';
import {setNewNotification} from '@/state/globalConfig/actions';
import type {AppStore} from '@/state/store';

import {loadNotifications} from './notificationHistory';

/** Updates the bell's badge: whether there are campaigns that the customer hasn't seen. */
export async function verifyNotifications(
  savedIds: PushNotificationItem['id'][],
  dispatch: AppStore['dispatch'],
) {
  const notifications = await loadNotifications().catch(() => undefined);
  if (!notifications) {
    return;
  }
  const newestIds = notifications.map(({id}) => String(id));
  const seenIds = savedIds.map(String);
  const isSame = newestIds.length === seenIds.length && newestIds.every(id => seenIds.includes(id));
  dispatch(setNewNotification(!isSame));
}
