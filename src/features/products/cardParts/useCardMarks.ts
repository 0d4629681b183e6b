import {useSelector} from 'react-redux';

import type {RootState} from '@/state/rootReducer';
import {getCompareProductsState, getLoadingSkuState, getWishlistIdsInfoState} from '@/state/selectors';

/**
 * What the store knows of the product on a card. A card hears only of its own product: a change elsewhere
 * in these lists must not draw a whole listing anew.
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
