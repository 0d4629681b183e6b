import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {getAddressesStart} from '@/state/addresses/actions';
import {getAuthInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** Reads the customer's addresses when a step opens. Guests have none. */
export function useSavedAddresses() {
  const dispatch = useAppDispatch();
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  useEffect(() => {
    if (isSignedIn) {
      dispatch(getAddressesStart());
    }
  }, [isSignedIn, dispatch]);
}
