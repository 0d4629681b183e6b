import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';

import {setFlatMenu, unsetFlatMenu} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** When one screen with a bar opens another, the new one gains the focus before the old one loses it. */
const reasons = new Set<object>();

function flatten(dispatch: ReturnType<typeof useAppDispatch>) {
  const reason = {};
  reasons.add(reason);
  dispatch(setFlatMenu());
  return () => {
    reasons.delete(reason);
    if (reasons.size === 0) {
      dispatch(unsetFlatMenu());
    }
  };
}

interface FlatMenuOptions {
  /** Off while the screen has no bar. */
  hasBar?: boolean;
  /** Also while other screens are focused. */
  staysFlat?: boolean;
}

/** Removes the tab bar's rounded corners while the screen is focused, for screens with a bar directly above it. */
export function useFlatMenu({hasBar = true, staysFlat = false}: FlatMenuOptions = {}) {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => (hasBar ? flatten(dispatch) : undefined), [dispatch, hasBar]));
  useEffect(() => (staysFlat ? flatten(dispatch) : undefined), [dispatch, staysFlat]);
}
