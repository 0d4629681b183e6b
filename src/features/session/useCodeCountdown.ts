import {useEffect, useState} from 'react';

import {PHONE_VALIDATION_COUNTDOWN_SECONDS} from '@/constants/constants';

const TICK = 1000; // ms

/** For how long an SMS code is valid. The time runs on while the app lies in the background. */
export function useCodeCountdown(startsAtOnce = false) {
  const [startedAt, setStartedAt] = useState(() => (startsAtOnce ? Date.now() : undefined));
  const [secondsLeft, setSecondsLeft] = useState(PHONE_VALIDATION_COUNTDOWN_SECONDS);

  useEffect(() => {
    if (startedAt === undefined) {
      return;
    }
    const timer = setInterval(() => {
      // By the clock, because a phone holds up the timers of an app that isn't in front.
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
    /** A new code can be asked for. */
    isExpired: secondsLeft < 0,
    start: () => {
      setStartedAt(Date.now());
      setSecondsLeft(PHONE_VALIDATION_COUNTDOWN_SECONDS);
    },
  };
}
