import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {loadingFinish} from '@/state/general/actions';
import {getWishlistIdsInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** Hides the app-wide loader, which the way to a listing or a changed favourite may have left on. */
export function useFinishedLoader() {
  const dispatch = useAppDispatch();
  const favorites = useSelector(getWishlistIdsInfoState);
  useEffect(() => {
    dispatch(loadingFinish());
  }, [favorites, dispatch]);
}
