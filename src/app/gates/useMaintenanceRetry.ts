import {useEffect, useState} from 'react';

import {DISABLED_RETRY_DURATION} from '@/constants/constants';
import {isReplacedRequest} from '@/gateway/pendingRequests';
import {loadStartUpData} from '@/state/general/actions';
import type {MaintenanceState} from '@/state/general/types';
import {logFailure} from '@/state/logFailure';
import {retrievePromotion} from '@/state/promotion/retrievePromotion';
import {useAppDispatch} from '@/state/storeHooks';

import {retryDelay} from './maintenanceRules';

// A longer timer would fire at once.
const LONGEST_TIMER = 2 ** 31 - 1;

/** When the app may be tried again, and the trying. */
export function useMaintenanceRetry(maintenance: MaintenanceState) {
  const dispatch = useAppDispatch();
  const [isOffered, setIsOffered] = useState(() => retryDelay(maintenance.endsAt, Date.now()) === 0);
  /** Seconds for which a failed try locks the next; nothing while it is free. */
  const [secondsLeft, setSecondsLeft] = useState<number>();
  const isLocked = secondsLeft !== undefined;

  // Once offered it stays, also when a new answer names a later end.
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const waitForEnd = () => {
      const delay = retryDelay(maintenance.endsAt, Date.now());
      timer =
        delay > LONGEST_TIMER
          ? setTimeout(waitForEnd, LONGEST_TIMER)
          : setTimeout(() => setIsOffered(true), delay);
    };
    waitForEnd();
    return () => clearTimeout(timer);
  }, [maintenance]);

  useEffect(() => {
    if (!isLocked) {
      return undefined;
    }
    const ticks = setInterval(() => setSecondsLeft(seconds => (seconds ? seconds - 1 : undefined)), 1000);
    return () => clearInterval(ticks);
  }, [isLocked]);

  const retry = async () => {
    try {
      await retrievePromotion();
      // The screen stays until the start-up that this begins has ended.
      dispatch(loadStartUpData({afterMaintenance: true}));
    } catch (error) {
      if (isReplacedRequest(error)) {
        return;
      }
      logFailure('The shop is still closed', error);
      setSecondsLeft(DISABLED_RETRY_DURATION);
    }
  };

  return {isOffered, secondsLeft, retry};
}
