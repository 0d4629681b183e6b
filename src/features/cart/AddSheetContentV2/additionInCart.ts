import type {Cart, CartLine} from '@/models/cart';

import type {Addition} from './showAddedToCart';
import {type CartDeliveryGroup, getCartInfoGroupedByVendor} from '../model/vendorGroups';

type AdditionInCart = {line: CartLine; delivery: CartDeliveryGroup};

/** Finds an added product in the cart: as a line, or inside the promo pack that it has completed. */
export function findAddition(
  cartInfo: {cart?: Cart | null},
  {sku, seller_id}: Addition,
): AdditionInCart | undefined {
  const [seller] = getCartInfoGroupedByVendor(cartInfo, [{id: seller_id, name: '', url_key: ''}]);
  return seller?.deliveries
    .flatMap(delivery => delivery.cartItems.map(line => ({line, delivery})))
    .findLast(({line}) => line.sku === sku);
}
