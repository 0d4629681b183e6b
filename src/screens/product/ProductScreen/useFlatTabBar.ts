import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';

import {setFlatMenu, setSearchingModalOff, unsetFlatMenu} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** The tab bar loses its round corners under the page's own bar. */
export function useFlatTabBar() {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(setFlatMenu());
      return () => void dispatch(unsetFlatMenu());
    }, [dispatch]),
  );
  // The search that led here lies over the page until it is closed.
  useEffect(() => void dispatch(setSearchingModalOff()), [dispatch]);
}
