import {shallowEqual, useSelector} from 'react-redux';

import type {RootState} from '@/state/rootReducer';
import {getCompareProductsState, getLoadingSkuState, getWishlistIdsInfoState} from '@/state/selectors';

/** Whether a product is a favourite, is being compared, or is being added to the favourites. */
export const useCardMarks = (productSKU: string) =>
  useSelector(
    (state: RootState) => ({
      isFavorite: Boolean(getWishlistIdsInfoState(state)?.skus?.includes(productSKU)),
      productInCompareList: getCompareProductsState(state).some(({sku}) => sku === productSKU),
      isFavoriteChanging: getLoadingSkuState(state) === productSKU,
    }),
    // Only the cards that a change concerns render again.
    shallowEqual,
  );
