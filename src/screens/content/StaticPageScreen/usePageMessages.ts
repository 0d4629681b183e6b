import {useIsFocused} from '@react-navigation/native';
import {useRef, useState} from 'react';

import {buildSettings} from '@/config/buildSettings';
import {showAddedToCart} from '@/features/cart/AddSheetContentV2/showAddedToCart';
import {addProduct} from '@/features/cart/changes/addProduct';
import {mayOpenSavedCards} from '@/features/menus/savedCardsAccess';
import {useCompareToggle} from '@/features/products/useCompareToggle';
import {useFavoriteToggle} from '@/features/products/useFavoriteToggle';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {whileLoading} from '@/features/requests/whileLoading';
import {t} from '@/i18n';
import type {PageBridgeMessage} from '@/models/content';
import {navigateTo} from '@/navigation/navigate';
import {openShopLink} from '@/navigation/openShopLink';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {socialSdk} from '@/platform/socialSdk';
import {getAuthInfoState, getCompareProductsState, getWishlistIdsInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {socialProductEvent} from '@/tracking/socialProductEvent';

import {type PageScreenTarget, pagesToScreensMap} from './pagesToScreensMap';
import {readPageMessage} from './readPageMessage';

type EventData = PageBridgeMessage['eventData'];

async function openScreen(
  {name, params, isCatalog}: Exclude<PageScreenTarget, 'unsupported'>,
  path?: string,
) {
  if (isCatalog && path) {
    openShopLink(path);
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
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  const [showsComparison, setShowsComparison] = useState(true);
  const toggleFavorite = useFavoriteToggle();
  const askGuest = useGuestFavorite('error', t('misc:login'));
  const toggleCompared = useCompareToggle();

  const leave = () => {
    hasLeft.current = true;
    navigation.goBack();
  };

  const showPage = ({pageName, pagePathname, pageParams}: EventData) => {
    if (!pageName) {
      return;
    }
    setShowsComparison(!/support|about-us/.test(pageName));
    const isSignedIn = getAuthInfoState(store.getState()) !== null;
    const skus = getCompareProductsState(store.getState()).map(({sku}) => sku);
    const target = pagesToScreensMap(pageName, pageParams, skus);
    if (target === 'unsupported' || (target.mustBeLogged && !isSignedIn)) {
      return;
    }
    leave();
    void openScreen(
      isSignedIn && target.name === ScreenRoutes.Login ? {name: ScreenRoutes.MyAccount} : target,
      pagePathname,
    );
  };

  const addToCart = (sku: string, sellerId: number = buildSettings.WEBSITE_SELLER_ID || 1) =>
    whileLoading(async () => {
      const item = {sku, quantity: 1, seller_id: sellerId};
      const answer = await addProduct(item);
      if (answer) {
        showAddedToCart({...item, onContinue: leave});
        const line = Object.values(answer.cart.cart_items ?? {}).find(added => added.sku === sku);
        socialSdk.logEvent('AddedToCart', socialProductEvent(sku, line?.selling_price ?? 0));
      }
    });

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
    // A page tells twice that it leads away. The second time would close the screen beneath.
    if (!message || hasLeft.current || !isFocused) {
      return;
    }
    const {eventType, eventData} = message;
    const {productSku, sellerId} = eventData;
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
