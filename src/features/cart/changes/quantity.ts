import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {CartAnswer, CartBundle, CartLine} from '@/models/cart';
import type {Id} from '@/models/common';
import {changeCart} from '@/state/cart/changeCart';
import {eventParams} from '@/tracking/eventParams';
import {trackProductAddToCart, trackProductRemoveFromCart} from '@/tracking/tracking';

import {deleteProduct} from './deleteProduct';
import {changeItem} from './itemChange';
import {currentCart} from '../model/currentCart';

/** A line of the cart or, with `bundleId`, a whole promo pack. */
type CartItemRef = {sku: string; seller_id: number; bundleId?: Id};

const presentItem = ({sku, seller_id, bundleId}: CartItemRef): Partial<CartLine> | CartBundle | undefined => {
  const cart = currentCart();
  return bundleId === undefined
    ? cart?.cart_items?.[`${sku}_${seller_id}`]
    : cart?.bundle_items?.[`${bundleId}_${seller_id}`];
};

const presentQuantity = (item: CartItemRef): number => presentItem(item)?.quantity ?? 0;

/** Sets the quantity of a line or pack; 0 removes it. */
export async function setQuantity(item: CartItemRef, quantity: number): Promise<CartAnswer | undefined> {
  const {sku, seller_id, bundleId} = item;
  if (quantity === presentQuantity(item)) {
    return undefined;
  }
  if (quantity === 0) {
    return deleteProduct({...presentItem(item), sku, seller_id}, bundleId);
  }
  const request =
    bundleId === undefined
      ? () => orvikAxiosInstance.put<CartAnswer>('checkout/cart/item', {quantity, seller_id, sku})
      : () =>
          orvikAxiosInstance.patch<CartAnswer>('checkout/cart/bundle', {
            quantity,
            seller_id,
            bundle_id: bundleId,
          });
  return changeItem(bundleId ?? sku, () => changeCart(request));
}

/**
 * Adds or removes one piece, based on the cart's current quantity. Analytics gets the names of the answer, or those given
 * here.
 */
export async function stepQuantity(
  item: CartItemRef,
  step: 1 | -1,
  names?: Pick<CartAnswer, 'name' | 'seller_name'>,
): Promise<CartAnswer | undefined> {
  const initialCart = currentCart();
  const quantity = presentQuantity(item) + step;
  if (quantity < 0) {
    return undefined;
  }
  const answer = await setQuantity(item, quantity);
  if (answer && quantity > 0) {
    reportStep(item, quantity, step, {...answer, ...names}, initialCart);
  }
  return answer;
}

function reportStep(
  {sku, seller_id, bundleId}: CartItemRef,
  quantity: number,
  step: 1 | -1,
  {cart, name, seller_name = ''}: CartAnswer,
  initialCart: ReturnType<typeof currentCart>,
) {
  const product = bundleId === undefined ? {sku} : {bundle_id: bundleId};
  const payload = {...product, quantity, seller_id, seller_name};
  const common = eventParams('cart', 'checkout');
  if (step === 1) {
    trackProductAddToCart(
      {cart, payload: {...payload, productName: name}, meta: {actionQuantity: 1}},
      common,
    );
  } else {
    trackProductRemoveFromCart({payload, meta: {actionQuantity: 1, initialCart}}, common);
  }
}
