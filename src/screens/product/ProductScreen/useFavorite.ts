/*
 * Tells whether a product is among the favourites, and toggles that through the store. A press
 * passes several guards, then starts the loader and dispatches the action for adding or removing.
 * The hook doesn't wait for the outcome: isProductInWishlist changes once the ids in the store do.
 */
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {t} from '@/i18n';
import {loadingStart} from '@/state/general/actions';
import type {ProductInfoEntry} from '@/state/product/types';
import {getAuthInfoState, getLoadingState, getWishlistIdsInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {addWishlistProductStart, removeWishlistProductStart} from '@/state/wishlist/actions';
import {trackProductAddToWishlist, trackProductRemoveFromWishlist} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

const PLACE = 'product details';

/** State of the favourite button. The app-wide loader is shown until the favourites have been reloaded. */
export function useFavorite(productSKU: string, entry: ProductInfoEntry | undefined) {
  const store = useAppStore();
  const addMessage = useAddMessage();
  const askToSignIn = useGuestFavorite('error', t('misc:login'));
  const {commonEventParams} = useFirebaseEvents();
  // Also false while the store has no ids yet.
  const isProductInWishlist = useSelector(getWishlistIdsInfoState)?.skus?.includes(productSKU) ?? false;

  const toggleFavorite = () => {
    // Read at the time of the press, so the guards see current values and the component needn't
    // subscribe to them.
    const state = store.getState();
    const account = getAuthInfoState(state);
    // Comes first, so that a press during loading does nothing at all, not even ask the user to
    // sign in.
    if (getLoadingState(state)) {
      return;
    }
    if (!account) {
      askToSignIn();
      return;
    }
    if (account.customer?.sales_consultant_id) {
      addMessage('In modul consultant magazin nu poti seta produse favorite');
      return;
    }
    const common = commonEventParams(PLACE, PLACE);
    store.dispatch(loadingStart());
    if (isProductInWishlist) {
      // The event needs the loaded product, but the removal needs just the sku and is dispatched
      // either way.
      if (entry?.product) {
        trackProductRemoveFromWishlist(entry.product, common);
      }
      store.dispatch(removeWishlistProductStart(productSKU));
    } else {
      const category = entry?.breadcrumbs?.[0]?.name;
      trackProductAddToWishlist(productSKU, entry?.product, {source: PLACE, index: 1}, common, category);
      store.dispatch(addWishlistProductStart(productSKU));
    }
  };

  return {isProductInWishlist, toggleFavorite};
}
