import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useSelector} from 'react-redux';

import {loadingFinish, loadingStart} from '@/state/general/actions';
import type {RootState} from '@/state/rootReducer';
import {getCartInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** Shows the app-wide loader while a line or a promo pack is changed on the focused screen. */
export function useLoaderDuringChange() {
  const dispatch = useAppDispatch();
  const isChanging = useSelector((state: RootState) => getCartInfoState(state).cartItemLoading.length > 0);
  useFocusEffect(
    useCallback(() => {
      if (!isChanging) {
        return undefined;
      }
      dispatch(loadingStart());
      return () => void dispatch(loadingFinish());
    }, [dispatch, isChanging]),
  );
}
