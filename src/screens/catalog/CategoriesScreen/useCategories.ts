import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {getCategoriesListStart} from '@/state/categories/actions';
import {getCategoriesState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/**
 * The first level of the catalogue. Its screen is never closed: what couldn't be read is asked for again when
 * the shopper comes back to it.
 */
export function useCategories() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const categories = useSelector(getCategoriesState);

  useEffect(() => {
    if (isFocused && categories.length === 0) {
      dispatch(getCategoriesListStart());
    }
  }, [isFocused, categories, dispatch]);

  return categories;
}
