import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {isConsultant} from '@/features/session/staff';
import {loadingStart, setLoadingSku} from '@/state/general/actions';
import {getAuthInfoState, getLoadingState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {addWishlistProductStart, removeWishlistProductStart} from '@/state/wishlist/actions';
import {buildCommonEventParams} from '@/tracking/commonEventParams';
import type {TrackedProduct} from '@/tracking/productEvents';
import {trackProductAddToWishlist, trackProductRemoveFromWishlist} from '@/tracking/tracking';

interface FavoriteInput {
  productSKU?: string;
  isFavorite: boolean;
  /** Called after a press, also by guests: `useGuestFavorite` asks them to sign in. */
  toggleFavorite?: () => void;
  /** Shows the app-wide loader until the favourites have been reloaded. Otherwise the product's cards show it. */
  withLoader?: boolean;
  /** For analytics: the product, where it is shown, its index there and its category. */
  product?: TrackedProduct | null;
  place: {location: string; contentGroup: string};
  index?: number;
  category?: string;
}

/** Returns a function that adds a product to the customer's favourites, or removes it. */
export function useFavoriteToggle() {
  const store = useAppStore();
  const addMessage = useAddMessage();

  return ({
    productSKU,
    isFavorite,
    toggleFavorite,
    withLoader = false,
    product,
    place,
    index = 0,
    category,
  }: FavoriteInput) => {
    const state = store.getState();
    const account = getAuthInfoState(state);
    if (getLoadingState(state)) {
      return;
    }
    if (isConsultant(account?.customer)) {
      addMessage('In modul consultant magazin nu poti seta produse favorite');
      return;
    }
    if (account && productSKU) {
      const common = buildCommonEventParams(true, place.location, place.contentGroup);
      store.dispatch(withLoader ? loadingStart() : setLoadingSku(productSKU));
      if (isFavorite) {
        if (product) {
          trackProductRemoveFromWishlist(product, common);
        }
        store.dispatch(removeWishlistProductStart(productSKU));
      } else {
        const listPlace = {source: place.location, index: index + 1};
        trackProductAddToWishlist(productSKU, product, listPlace, common, category);
        store.dispatch(addWishlistProductStart(productSKU));
      }
    }
    toggleFavorite?.();
  };
}
