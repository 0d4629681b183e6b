import {useEffect, useEffectEvent, useState} from 'react';
import {useSelector} from 'react-redux';

import {getAuthInfoState} from '@/state/selectors';

/**
 * For sign-ins that the backend has accepted. The customer's record may arrive later than that answer, if the connection
 * was lost: `onSignedIn` is called once it is there.
 */
export function useAcceptedSignIn(onSignedIn?: () => void) {
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const [isAccepted, setIsAccepted] = useState(false);
  const finish = useEffectEvent(() => onSignedIn?.());
  useEffect(() => {
    if (isAccepted && isSignedIn) {
      finish();
    }
  }, [isAccepted, isSignedIn]);
  return {isAccepted, setIsAccepted};
}
