import {useEffect} from 'react';
import {useDispatch} from 'react-redux';

import type {Breadcrumb} from '@/models/catalogue';
import {getSubCategoriesListStart, removeSubCategoriesForUrl} from '@/state/categories/actions';
import {getSubCategoriesState} from '@/state/selectors';

import {listedCategory} from './listingRules';
import {useSelectorInFront} from './useSelectorInFront';

/** Loads the record of the listed category, with its subcategories, for as long as the screen is open. */
export function useCategory(categoryKey: string | undefined, breadcrumbs: readonly Breadcrumb[]) {
  const dispatch = useDispatch();
  const record = useSelectorInFront(getSubCategoriesState(categoryKey ?? ''));

  useEffect(() => {
    if (!categoryKey) {
      return;
    }
    dispatch(getSubCategoriesListStart(categoryKey));
    return () => {
      dispatch(removeSubCategoriesForUrl(categoryKey));
    };
  }, [categoryKey, dispatch]);

  return listedCategory(categoryKey, breadcrumbs, record);
}
