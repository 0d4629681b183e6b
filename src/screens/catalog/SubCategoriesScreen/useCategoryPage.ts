import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';

import {useOnReturn} from '@/components/Screen/useOnReturn';
import {PRODUCTS_AND_PAGE_DISPLAY_MODE, PRODUCTS_DISPLAY_MODE} from '@/constants/constants';
import {useCategory} from '@/features/categories/useCategory';
import {type SubCategoriesScreenParams, useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {filterPathOf} from '@/utils/listing';

const LISTING_MODES: readonly (string | undefined)[] = [
  PRODUCTS_DISPLAY_MODE,
  PRODUCTS_AND_PAGE_DISPLAY_MODE,
];

/** Loads the category of the screen. For one that lists products the listing replaces the screen. */
export function useCategoryPage({withoutStackReset, fromSiS, ...params}: SubCategoriesScreenParams) {
  const {categoryKey = ''} = params;
  const navigation = useAppNavigation();
  const isFocused = useIsFocused();
  // A link with filters always leads to a listing, which the screen opens without waiting for the category.
  const isFiltered = filterPathOf(params) !== '';
  const {data: category, hasFailed, reload} = useCategory(isFiltered ? undefined : categoryKey);
  const isListing = isFiltered || LISTING_MODES.includes(category?.display_mode);

  useOnReturn(() => {
    if (hasFailed) {
      void reload();
    }
  });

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
        // With its key the mounted screen is kept, scrolled as it was.
        {name: ScreenRoutes.ProductsCategories, key: catalogue?.key},
        {name: ScreenRoutes.Products, params: listing},
      ],
    });
  });
  useEffect(() => {
    if (isFocused && isListing) {
      openListing();
    }
  }, [isFocused, isListing]);

  return {category, hasFailed, reload};
}
