/*
 * Turns what a web page posts into actions of the app. A text goes through onMessage, which drops
 * it if it is not accepted or the screen has lost the focus, and then either gives way to a native
 * screen or changes cart, favourites or comparison. Sign-in, wishlist and compared products are
 * read from the store when a message comes, not subscribed to, so each handler works with the
 * state of that moment.
 */
import {useState} from 'react';

import {OWN_SELLER_ID} from '@/config/buildSettings';
import {showAddedToCart} from '@/features/cart/AddSheetContentV2/showAddedToCart';
import {addProduct} from '@/features/cart/changes/addProduct';
import {mayOpenSavedCards} from '@/features/menus/savedCardsAccess';
import {useCompareToggle} from '@/features/products/useCompareToggle';
import {useFavoriteToggle} from '@/features/products/useFavoriteToggle';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {whileLoading} from '@/features/requests/whileLoading';
import {t} from '@/i18n';
import type {PageBridgeMessage} from '@/models/content';
import {asNextStep, navigateTo, openTab} from '@/navigation/navigate';
import {openShopLink} from '@/navigation/openShopLink';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {socialSdk} from '@/platform/socialSdk';
import {getAuthInfoState, getCompareProductsState, getWishlistIdsInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {socialProductEvent} from '@/tracking/socialProductEvent';
import {getPageURL} from '@/utils/webAddresses';

import {type PageScreenTarget, pagesToScreensMap} from './pagesToScreensMap';
import {readPageMessage} from './readPageMessage';

type EventData = PageBridgeMessage['eventData'];

/**
 * Tries the kinds of target in order: a catalogue path is opened as a shop link, a catalogue
 * target without a path falls through to the other two. The access check is awaited for the saved
 * cards alone; if it says no, nothing opens.
 */
async function openScreen({
  name,
  params,
  isCatalog,
  inProductsTab,
}: Exclude<PageScreenTarget, 'unsupported'>) {
  if (isCatalog && params?.path) {
    openShopLink(getPageURL(params.path));
  } else if (inProductsTab) {
    openTab(TabRoutes.ProductsTab, name, params);
  } else if (name !== ScreenRoutes.PayUCards || (await mayOpenSavedCards())) {
    navigateTo(name, params as never);
  }
}

/**
 * Does what a page of the web shop asks of the app: a page that has a screen here gives way to it, and its buttons
 * change the app's own cart, favourites and comparison.
 */
export function usePageMessages() {
  const navigation = useAppNavigation();
  const store = useAppStore();
  const [showsComparison, setShowsComparison] = useState(true);
  const toggleFavorite = useFavoriteToggle();
  const askGuest = useGuestFavorite('error', t('misc:login'));
  const toggleCompared = useCompareToggle();

  const leave = () => {
    // The shopper may have gone elsewhere before the confirmation of an addition was closed.
    if (navigation.isFocused()) {
      navigation.goBack();
    }
  };

  const showPage = ({pageName, pagePathname, pageParams}: EventData) => {
    if (!pageName) {
      return;
    }
    // Matches anywhere in the name, and runs before the target is looked up, so it also takes
    // effect for pages that stay on this screen.
    setShowsComparison(!/support|about-us/.test(pageName));
    const isSignedIn = getAuthInfoState(store.getState()) !== null;
    const skus = getCompareProductsState(store.getState()).map(({sku}) => sku);
    const target = pagesToScreensMap(pageName, pagePathname, pageParams, skus);
    if (target === 'unsupported' || (target.mustBeLogged && !isSignedIn)) {
      return;
    }
    // This screen is closed before the target is handed on, so that going back from the target
    // does not return to the web page.
    leave();
    // Someone already signed in has no use for the sign-in form and gets the account screen in its
    // place.
    const isSignInDone = isSignedIn && target.name === ScreenRoutes.Login;
    asNextStep(() => void openScreen(isSignInDone ? {name: ScreenRoutes.MyAccount} : target));
  };

  const addToCart = (sku: string, sellerId?: number) =>
    whileLoading(async () => {
      const answer = await addProduct({sku, quantity: 1, ...(sellerId && {seller_id: sellerId})});
      if (answer) {
        // The same product may be in the cart from several sellers. The last matching line is
        // taken, and without a known seller a line of any seller matches.
        const line = Object.values(answer.cart.cart_items ?? {}).findLast(
          added => added.sku === sku && (!sellerId || added.seller_id === sellerId),
        );
        // The seller named by the page wins, then the one of the cart line, then the shop itself.
        const seller = sellerId || line?.seller_id || OWN_SELLER_ID;
        showAddedToCart({sku, seller_id: seller, onContinue: leave});
        socialSdk.logEvent('AddedToCart', socialProductEvent(sku, line?.selling_price ?? 0));
      }
    });

  // The present state is passed along with the product. While the wishlist's ids are not loaded,
  // the product counts as not being a favourite.
  const favor = (sku: string) =>
    toggleFavorite({
      productSKU: sku,
      isFavorite: getWishlistIdsInfoState(store.getState())?.skus.includes(sku) ?? false,
      toggleFavorite: askGuest,
      withLoader: true,
      place: {location: '', contentGroup: ScreenRoutes.StaticPageScreen},
    });

  const onMessage = (text: string, page: string | undefined) => {
    const message = readPageMessage(text, page);
    // A page tells twice that it leads away. The second time this screen is closed, and the one beneath must stay.
    if (!message || !navigation.isFocused()) {
      return;
    }
    const {eventType, eventData} = message;
    const {productSku, sellerId} = eventData;
    // Both events lead to the same step. The other events need a product code and are ignored
    // without one.
    if (eventType === 'pageView' || eventType === 'pageChangeStart') {
      showPage(eventData);
    } else if (productSku && eventType === 'productAddToWishlist') {
      favor(productSku);
    } else if (productSku && eventType === 'productAddToCompare') {
      toggleCompared({sku: productSku});
    } else if (productSku && eventType === 'productAddToCart') {
      void addToCart(productSku, sellerId);
    }
  };

  return {onMessage, showsComparison};
}
