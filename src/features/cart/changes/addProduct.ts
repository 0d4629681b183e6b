import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {Services} from '@/gateway/services/Services';
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import {changeCart} from '@/state/cart/changeCart';
import {trackProductAddToCart} from '@/tracking/tracking';

import {showRefusal} from './itemChange';
import {eventParams} from '../model/presentCart';

/** A product, a resealed unit or a gift card, with what its kind needs besides. */
export type AddedProduct = {sku: string; seller_id: number; quantity: number; [member: string]: unknown};

type AddOptions = {
  /** For analytics: what the customer was shown, and where. */
  productName?: string;
  place?: {location: string; contentGroup: string};
};

/** Puts a product into the cart. When the shop refuses, the customer is told why, and there is no answer. */
export async function addProduct(
  product: AddedProduct,
  {productName, place}: AddOptions = {},
): Promise<CartAnswer | undefined> {
  try {
    const answer = await changeCart(() =>
      orvikAxiosInstance.post<CartAnswer>('/checkout/cart/item', product),
    );
    if (place) {
      // Without the seller's name there is no event.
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

/** Puts the products of an earlier order into the cart. What is missing is named in the cart's messages. */
export async function reorder(orderId: Id): Promise<CartAnswer | undefined> {
  try {
    return await changeCart(() => Services.myAccountService.myOrders.reorder({order_id: orderId}));
  } catch (error) {
    showRefusal(error);
    return undefined;
  }
}
