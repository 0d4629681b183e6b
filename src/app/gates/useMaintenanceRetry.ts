import {useEffect, useState} from 'react';

import {DISABLED_RETRY_DURATION} from '@/constants/constants';
import {loadStartUpData} from '@/state/general/actions';
import type {MaintenanceState} from '@/state/general/types';
import {logFailure} from '@/state/logFailure';
import {retrievePromotion} from '@/state/promotion/retrievePromotion';
import {useAppDispatch} from '@/state/storeHooks';

import {retryDelay} from './maintenanceRules';

/** When and how the app can be retried. */
export function useMaintenanceRetry(maintenance: MaintenanceState) {
  const dispatch = useAppDispatch();
  const [isOffered, setIsOffered] = useState(() => retryDelay(maintenance.endsAt, Date.now()) === 0);
  /** Seconds until the next attempt after a failed one; undefined if it is possible now. */
  const [secondsLeft, setSecondsLeft] = useState<number>();
  const isLocked = secondsLeft !== undefined;

  // Looks at the clock each second: a timer until the end would be late by the time that the phone has slept.
  // Once offered it stays so, even if a new response contains a later end.
  useEffect(() => {
    if (isOffered) {
      return undefined;
    }
    const looks = setInterval(() => setIsOffered(retryDelay(maintenance.endsAt, Date.now()) === 0), 1000);
    return () => clearInterval(looks);
  }, [isOffered, maintenance.endsAt]);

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
      // The screen stays until the app's start-up, which this repeats, has finished.
      dispatch(loadStartUpData({afterMaintenance: true}));
    } catch (error) {
      logFailure('The shop is still closed', error);
      setSecondsLeft(DISABLED_RETRY_DURATION);
    }
  };

  return {isOffered, secondsLeft, retry};
}
