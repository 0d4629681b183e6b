import {useState} from 'react';

import type {CodeRequest, Credentials} from '../signIn';
import {type CodeCountdownOptions, useCodeCountdown} from './useCodeCountdown';

/** A sign-in that requires an SMS code. The credentials are needed to request another code. */
export type PendingSignIn = CodeRequest & Credentials;

/** State of a sign-in's second step, in which the customer enters an SMS code. */
export function useCodeStage({
  initial,
  lifetime,
}: {initial?: PendingSignIn} & Pick<CodeCountdownOptions, 'lifetime'> = {}) {
  const {secondsLeft, isExpired, start} = useCodeCountdown({lifetime, startsAtOnce: initial !== undefined});
  const [pending, setPending] = useState(initial);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  return {
    /** Undefined while no code is required. */
    pending,
    code,
    setCode,
    /** The backend's error message for the last code, as HTML. */
    error,
    setError,
    secondsLeft,
    isExpired: pending !== undefined && isExpired,
    begin: (next: PendingSignIn) => {
      setPending(next);
      setCode('');
      setError('');
      start();
    },
  };
}

export type CodeStage = ReturnType<typeof useCodeStage>;
