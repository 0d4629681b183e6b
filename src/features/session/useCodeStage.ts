import {useState} from 'react';

import type {CodeRequest, Credentials} from './signIn';
import {useCodeCountdown} from './useCodeCountdown';

/** A sign-in that waits for its SMS code. The credentials are needed again when another code is asked for. */
export type PendingSignIn = CodeRequest & Credentials;

/** The stage of a sign-in in which the customer types the code that came by SMS. */
export function useCodeStage(initial?: PendingSignIn) {
  const {secondsLeft, isExpired, start} = useCodeCountdown(initial !== undefined);
  const [pending, setPending] = useState(initial);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');

  return {
    /** Nothing while no code is asked for. */
    pending,
    code,
    setCode,
    /** Why the last code was refused, as HTML. */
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
