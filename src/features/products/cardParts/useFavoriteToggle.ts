/*
 * Builds the press handler of a card's heart. It reads the store at the press, not at rendering,
 * and gives up while the app is loading or for a store consultant. With an account it marks the
 * SKU as loading, tracks the change and dispatches it; `toggleFavorite` runs last.
 */
import {setLoadingSku} from '@/state/general/actions';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {getAuthInfoState, getLoadingState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {addWishlistProductStart, removeWishlistProductStart} from '@/state/wishlist/actions';
import {buildCommonEventParams} from '@/tracking/commonEventParams';
import {trackProductAddToWishlist, trackProductRemoveFromWishlist} from '@/tracking/tracking';

import type {CardProps, EventPlace} from './cardProps';

type FavoriteInput = Pick<CardProps, 'productSKU' | 'product' | 'toggleFavorite' | 'index' | 'category'> & {
  isFavorite: boolean;
  place: EventPlace;
};

/** Adds a product to the customer's favourites or removes it, then calls `toggleFavorite`, which handles guests. */
export function useFavoriteToggle({
  productSKU,
  product,
  toggleFavorite,
  index = 0,
  category,
  isFavorite,
  place,
}: FavoriteInput) {
  const store = useAppStore();
  const addMessage = useAddMessage();

  return () => {
    const state = store.getState();
    const account = getAuthInfoState(state);
    if (getLoadingState(state)) {
      return;
    }
    if (account?.customer?.sales_consultant_id) {
      addMessage('In modul consultant magazin nu poti seta produse favorite');
      return;
    }
    if (account && productSKU) {
      const common = buildCommonEventParams(true, place.location, place.contentGroup);
      // Dispatched before the change itself, so that the card already counts as busy when the
      // request starts.
      store.dispatch(setLoadingSku(productSKU));
      if (isFavorite) {
        // Tracking needs the whole product, the removal just its SKU.
        if (product) {
          trackProductRemoveFromWishlist(product, common);
        }
        store.dispatch(removeWishlistProductStart(productSKU));
      } else {
        // Positions in the event start at 1: the card with index 0 is reported as 1.
        const listPlace = {source: place.location, index: index + 1};
        trackProductAddToWishlist(productSKU, product, listPlace, common, category);
        store.dispatch(addWishlistProductStart(productSKU));
      }
    }
    // Reached with an account too; the two early returns skip it.
    toggleFavorite?.();
  };
}
