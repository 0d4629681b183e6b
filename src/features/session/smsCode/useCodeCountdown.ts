import {useEffect, useState} from 'react';

import {PHONE_VALIDATION_COUNTDOWN_SECONDS} from '@/constants/constants';

const TICK = 1000; // ms

export interface CodeCountdownOptions {
  /** How long a code is valid, in seconds. */
  lifetime?: number;
  startsAtOnce?: boolean;
}

/** Counts down the validity of an SMS code, also while the app is in the background. */
export function useCodeCountdown({
  lifetime = PHONE_VALIDATION_COUNTDOWN_SECONDS,
  startsAtOnce = false,
}: CodeCountdownOptions = {}) {
  const [startedAt, setStartedAt] = useState(() => (startsAtOnce ? Date.now() : undefined));
  const [secondsLeft, setSecondsLeft] = useState(lifetime);

  useEffect(() => {
    if (startedAt === undefined) {
      return;
    }
    const timer = setInterval(() => {
      // Compares timestamps, because timers are paused in the background.
      const left = lifetime - Math.round((Date.now() - startedAt) / TICK);
      setSecondsLeft(Math.max(left, -1));
      if (left < 0) {
        clearInterval(timer);
      }
    }, TICK);
    return () => clearInterval(timer);
  }, [startedAt, lifetime]);

  return {
    /** Undefined in the first second, and after the code has expired. */
    secondsLeft: secondsLeft > 0 && secondsLeft < lifetime ? secondsLeft : undefined,
    /** Whether a new code can be requested. */
    isExpired: secondsLeft < 0,
    start: () => {
      setStartedAt(Date.now());
      setSecondsLeft(lifetime);
    },
  };
}
