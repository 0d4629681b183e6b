import type {Cart, CartLine} from '@/models/cart';

import {type CartDeliveryGroup, getCartInfoGroupedByVendor} from '../model/vendorGroups';
import type {Addition} from './showAddedToCart';

export type AdditionInCart = {line: CartLine; delivery: CartDeliveryGroup};

/** Where an added product stands in the cart. One that has completed a promo pack stands in the pack. */
export function findAddition(
  cartInfo: {cart?: Cart | null},
  {sku, seller_id}: Addition,
): AdditionInCart | undefined {
  const [seller] = getCartInfoGroupedByVendor(cartInfo, [{id: seller_id, name: '', url_key: ''}]);
  return seller?.deliveries
    .flatMap(delivery => delivery.cartItems.map(line => ({line, delivery})))
    .findLast(({line}) => line.sku === sku);
}
