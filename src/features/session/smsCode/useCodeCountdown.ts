import {useEffect, useState} from 'react';

import {PHONE_VALIDATION_COUNTDOWN_SECONDS} from '@/constants/constants';

const TICK = 1000; // ms

/** Counts down the validity of an SMS code, also while the app is in the background. */
export function useCodeCountdown(startsAtOnce = false) {
  const [startedAt, setStartedAt] = useState(() => (startsAtOnce ? Date.now() : undefined));
  const [secondsLeft, setSecondsLeft] = useState(PHONE_VALIDATION_COUNTDOWN_SECONDS);

  useEffect(() => {
    if (startedAt === undefined) {
      return;
    }
    const timer = setInterval(() => {
      // Compares timestamps, because timers are paused in the background.
      const left = PHONE_VALIDATION_COUNTDOWN_SECONDS - Math.round((Date.now() - startedAt) / TICK);
      setSecondsLeft(Math.max(left, -1));
      if (left < 0) {
        clearInterval(timer);
      }
    }, TICK);
    return () => clearInterval(timer);
  }, [startedAt]);

  return {
    secondsLeft,
    /** Whether a new code can be requested. */
    isExpired: secondsLeft < 0,
    start: () => {
      setStartedAt(Date.now());
      setSecondsLeft(PHONE_VALIDATION_COUNTDOWN_SECONDS);
    },
  };
}
