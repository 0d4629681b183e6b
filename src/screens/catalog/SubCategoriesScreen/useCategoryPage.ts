import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {useSelector} from 'react-redux';

import {PRODUCTS_AND_PAGE_DISPLAY_MODE, PRODUCTS_DISPLAY_MODE} from '@/constants/constants';
import {type SubCategoriesScreenParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {getSubCategoriesListStart, removeSubCategoriesForUrl} from '@/state/categories/actions';
import {getSubCategoriesState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {filterPathOf} from '@/utils/listing';

const LISTED: readonly (string | undefined)[] = [PRODUCTS_DISPLAY_MODE, PRODUCTS_AND_PAGE_DISPLAY_MODE];

/** Loads a category for as long as its screen is open. One that lists products gives way to the listing. */
export function useCategoryPage({withoutStackReset, fromSiS, ...params}: SubCategoriesScreenParams) {
  const {categoryKey = ''} = params;
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const category = useSelector(getSubCategoriesState(categoryKey));
  const isFiltered = filterPathOf(params) !== '';
  const isListed = isFiltered || LISTED.includes(category?.display_mode);
  const isMissing = !isListed && !category?.subcategories;

  useEffect(() => {
    if (isFocused && isMissing && categoryKey) {
      dispatch(getSubCategoriesListStart(categoryKey));
    }
  }, [isFocused, isMissing, categoryKey, dispatch]);

  useEffect(() => {
    if (!isFiltered) {
      return () => {
        dispatch(removeSubCategoriesForUrl(categoryKey));
      };
    }
  }, [isFiltered, categoryKey, dispatch]);

  const openListing = useEffectEvent(() => {
    const {routes, routeNames} = navigation.getState();
    const listing = {...params, categoryKey, popToTopOnBack: true, withoutOpenTransition: true};
    if (withoutStackReset || !routeNames.includes(ScreenRoutes.ProductsCategories)) {
      navigation.replace(ScreenRoutes.Products, {...listing, popToTopOnBack: !fromSiS, withDelay: true});
      return;
    }
    const catalogue = routes.find(({name}) => name === ScreenRoutes.ProductsCategories);
    navigation.reset({
      index: 1,
      routes: [
        // By its key the screen that is there already is kept as it was left.
        {name: ScreenRoutes.ProductsCategories, key: catalogue?.key},
        {name: ScreenRoutes.Products, params: listing},
      ],
    });
  });
  useEffect(() => {
    if (isFocused && isListed) {
      openListing();
    }
  }, [isFocused, isListed]);

  return category;
}
