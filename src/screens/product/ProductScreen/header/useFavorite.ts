import {useSelector} from 'react-redux';

import {useFavoriteToggle} from '@/features/products/useFavoriteToggle';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {t} from '@/i18n';
import type {ProductInfoEntry} from '@/state/product/types';
import {getWishlistIdsInfoState} from '@/state/selectors';

import {PRODUCT_PAGE} from '../useProductEvents';

/** State of the page's favourite button. */
export function useFavorite(productSKU: string, entry: ProductInfoEntry | undefined) {
  const isProductInWishlist = useSelector(getWishlistIdsInfoState)?.skus?.includes(productSKU) ?? false;
  const changeFavorite = useFavoriteToggle();
  const askToSignIn = useGuestFavorite('error', t('misc:login'));
  const toggleFavorite = () =>
    changeFavorite({
      productSKU,
      isFavorite: isProductInWishlist,
      toggleFavorite: askToSignIn,
      withLoader: true,
      product: entry?.product,
      place: PRODUCT_PAGE,
      category: entry?.breadcrumbs?.[0]?.name,
    });
  return {isProductInWishlist, toggleFavorite};
}
