import {isAxiosError} from 'axios';
import {useState} from 'react';

import {toast} from '@/components/Toast/toast';
import {buildSettings} from '@/config/buildSettings';
import {failureMessage} from '@/gateway/failureMessage';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {Services} from '@/gateway/services/Services';
import {t} from '@/i18n';
import type {CartAnswer} from '@/models/cart';
import {openCart} from '@/navigation/navigate';
import {updateCartSuccess} from '@/state/cart/actions';
import {storeCartToken} from '@/state/cart/cartToken';
import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {getAuthInfoState, getLoadingState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {buildCommonEventParams} from '@/tracking/commonEventParams';
import {trackProductAddToCart} from '@/tracking/tracking';

import type {CardProps, EventPlace} from './cardProps';

type QuickAddInput = Pick<CardProps, 'productSKU' | 'price_seller_id' | 'product'> & {
  place: EventPlace;
  onAdded?: () => void;
};

/** Puts one piece of a card's product into the cart. */
export function useQuickAdd({
  productSKU,
  price_seller_id: sellerId = buildSettings.WEBSITE_SELLER_ID || 1,
  product,
  place,
  onAdded,
}: QuickAddInput) {
  const store = useAppStore();
  const addMessage = useAddMessage();
  // The product and not a flag: a list draws another product in the same card when it is scrolled.
  const [addingSku, setAddingSku] = useState<string>();
  const isAdding = addingSku !== undefined && addingSku === productSKU;

  const reportAddition = async (cart: CartAnswer['cart'], body: {sku?: string; quantity: number}) => {
    const {data} = await Services.vendorsService.getVendorInfoById(sellerId);
    const isSignedIn = getAuthInfoState(store.getState()) !== null;
    trackProductAddToCart(
      {
        cart,
        payload: {...body, seller_id: sellerId, seller_name: data.seller?.name, productName: product?.name},
        meta: {actionQuantity: 1},
      },
      buildCommonEventParams(isSignedIn, place.location, place.contentGroup),
    );
  };

  const addProductToCart = () => {
    if (isAdding || getLoadingState(store.getState())) {
      return;
    }
    const body = {sku: productSKU, quantity: 1, seller_id: sellerId};
    setAddingSku(productSKU);
    orvikAxiosInstance
      .post<CartAnswer>('/checkout/cart/item', body)
      .then(({data}) => {
        store.dispatch(updateCartSuccess(data));
        storeCartToken(data.cart);
        toast.show({
          type: 'success',
          text1: t('misc:addedToCart'),
          text2: t('misc:seeCart'),
          onPress: openCart,
        });
        onAdded?.();
        // Without the seller's name there is no event.
        reportAddition(data.cart, body).catch(() => undefined);
      })
      .catch((error: unknown) => {
        if (isAxiosError(error) && error.response) {
          addMessage(failureMessage(error));
        }
      })
      .finally(() => setAddingSku(current => (current === productSKU ? undefined : current)));
  };

  return {isAdding, addProductToCart};
}
