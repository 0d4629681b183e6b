import {useSelector} from 'react-redux';

import {getAuthInfoState} from '@/state/selectors';

import {buildCommonEventParams} from './commonEventParams';

export function useFirebaseEvents() {
  const isSignedIn = useSelector(getAuthInfoState) != null;
  return {
    commonEventParams: (location?: string | null, contentGroup?: string | null) =>
      buildCommonEventParams(isSignedIn, location, contentGroup),
  };
}
