import {useEffect, useEffectEvent} from 'react';

import {loadNotifications, storeSeenNotifications} from '@/features/notifications/notificationHistory';
import {useRequest} from '@/features/requests/useRequest';
import {setNewNotification} from '@/state/globalConfig/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** The shop's messages. Once they are shown they count as seen, and the badge of the bell disappears. */
export function useNotifications() {
  const dispatch = useAppDispatch();
  const {data, answeredAt, ...request} = useRequest(['notifications'], loadNotifications, {isPublic: true});

  const markAsSeen = useEffectEvent(() => {
    if (data) {
      storeSeenNotifications(data);
      dispatch(setNewNotification(false));
    }
  });
  useEffect(() => markAsSeen(), [answeredAt]);

  // A message that is still being sent has no date.
  return {...request, notifications: data?.filter(({completed_at}) => completed_at !== null)};
}
