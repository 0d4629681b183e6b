import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';

import {setFlatMenu, setSearchingModalOff, unsetFlatMenu} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** Removes the tab bar's rounded corners below the page's bottom bar. */
export function useFlatTabBar() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(setFlatMenu());
      return () => void dispatch(unsetFlatMenu());
    }, [dispatch]),
  );
  // The search screen from which the product was opened is still above this one.
  useEffect(() => void dispatch(setSearchingModalOff()), [dispatch]);
}
