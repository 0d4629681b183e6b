import {useEffect, useRef, useState} from 'react';

import {changeAnswer} from '@/features/requests/refreshAnswers';
import {useChange} from '@/features/requests/useChange';

import {
  findSubscription,
  sendSubscription,
  type SubscriptionChange,
  type Subscriptions,
  subscriptionsKey,
  withChange,
} from './subscriptionRequests';

/** The backend needs a moment until the next change counts. */
const SETTLING_TIME = 3000; // ms

/** Sends one change at a time. The screen is covered until the backend has settled it. */
export function useSubscriptionChange() {
  const [isSettling, setIsSettling] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const {send, isBusy, busyWith} = useChange<SubscriptionChange>(sendSubscription, {
    refreshes: [subscriptionsKey],
    onDone: (_, made) => changeAnswer<Subscriptions>(subscriptionsKey, held => withChange(held, made)),
    findAnswer: findSubscription,
  });

  return {
    pending: busyWith,
    isCovered: isBusy || isSettling,
    change: async (wanted: SubscriptionChange) => {
      if (isBusy || isSettling) {
        return;
      }
      if (await send(wanted)) {
        setIsSettling(true);
        timer.current = setTimeout(() => setIsSettling(false), SETTLING_TIME);
      }
    },
  };
}
