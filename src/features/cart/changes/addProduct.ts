import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {Services} from '@/gateway/services/Services';
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import {changeCart} from '@/state/cart/changeCart';
import {trackProductAddToCart} from '@/tracking/tracking';

import {showRefusal} from './itemChange';
import {eventParams} from '../model/currentCart';

/** A product, an open-box unit or a gift card, with the extra fields of its kind. */
export type AddedProduct = {sku: string; seller_id: number; quantity: number; [member: string]: unknown};

type AddOptions = {
  /** For analytics: what the customer was shown, and where. */
  productName?: string;
  place?: {location: string; contentGroup: string};
};

/** Adds a product to the cart. On failure it shows the reason and resolves with undefined. */
export async function addProduct(
  product: AddedProduct,
  {productName, place}: AddOptions = {},
): Promise<CartAnswer | undefined> {
  try {
    const answer = await changeCart(() =>
      orvikAxiosInstance.post<CartAnswer>('/checkout/cart/item', product),
    );
    if (place) {
      // The analytics event requires the seller's name.
      reportAddition(answer, product, productName, place).catch(() => undefined);
    }
    return answer;
  } catch (error) {
    showRefusal(error);
    return undefined;
  }
}

async function reportAddition(
  {cart}: CartAnswer,
  product: AddedProduct,
  productName: string | undefined,
  {location, contentGroup}: {location: string; contentGroup: string},
) {
  const {data} = await Services.vendorsService.getVendorInfoById(product.seller_id);
  trackProductAddToCart(
    {
      cart,
      payload: {...product, seller_name: data.seller?.name, productName},
      meta: {actionQuantity: product.quantity},
    },
    eventParams(location, contentGroup),
  );
}

/** Adds the products of an earlier order to the cart. The cart's messages name unavailable ones. */
export async function reorder(orderId: Id): Promise<CartAnswer | undefined> {
  try {
    return await changeCart(() => Services.myAccountService.myOrders.reorder({order_id: orderId}));
  } catch (error) {
    showRefusal(error);
    return undefined;
  }
}
