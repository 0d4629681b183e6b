import {useEffect, useState} from 'react';

import {getSubCategoriesListStart, removeSubCategoriesForUrl} from '@/state/categories/actions';
import {getSubCategoriesLoading, getSubCategoriesState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

import {useSelectorInFront} from './useSelectorInFront';

/** Loads the record of a category, with its subcategories, for as long as the screen is open. */
export function useCategory(categoryKey: string | undefined) {
  const dispatch = useAppDispatch();
  const storedRecord = useSelectorInFront(getSubCategoriesState(categoryKey ?? ''));
  const isLoading = useSelectorInFront(getSubCategoriesLoading);

  // Another screen of the same category takes the stored record along when it closes.
  const [held, setHeld] = useState({categoryKey, record: storedRecord});
  if (held.categoryKey !== categoryKey || (storedRecord && storedRecord !== held.record)) {
    setHeld({categoryKey, record: storedRecord});
  }

  useEffect(() => {
    if (!categoryKey) {
      return;
    }
    dispatch(getSubCategoriesListStart(categoryKey));
    return () => {
      dispatch(removeSubCategoriesForUrl(categoryKey));
    };
  }, [categoryKey, dispatch]);

  return {record: held.record, isLoading};
}
