import {useSelector} from 'react-redux';

import type {RootState} from '@/state/rootReducer';
import {getCompareProductsState, getLoadingSkuState, getWishlistIdsInfoState} from '@/state/selectors';

/**
 * Whether a product is a favourite, is being compared, or is being added to the favourites. Each selector returns a
 * boolean, so that a change renders only the cards that it concerns.
 */
export const useCardMarks = (productSKU: string | undefined) => ({
  isFavorite: useSelector(
    (state: RootState) =>
      productSKU !== undefined && Boolean(getWishlistIdsInfoState(state)?.skus?.includes(productSKU)),
  ),
  productInCompareList: useSelector((state: RootState) =>
    getCompareProductsState(state).some(({sku}) => sku === productSKU),
  ),
  isFavoriteChanging: useSelector(
    (state: RootState) => productSKU !== undefined && getLoadingSkuState(state) === productSKU,
  ),
});
