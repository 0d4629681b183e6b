import type {Cart, CartLine} from '@/models/cart';

import type {Addition} from './showAddedToCart';
import {type CartDeliveryGroup, getCartInfoGroupedByVendor} from '../model/vendorGroups';

type AdditionInCart = {line: CartLine; delivery: CartDeliveryGroup};

const packOf = ({delivery}: AdditionInCart) => delivery.bundleInfo?.id;

/**
 * Finds an added product in the cart: as a line, or inside the promo pack that it has completed. The cart may hold it in
 * other packs too. `shown`: what was found at first.
 */
export function findAddition(
  cartInfo: {cart?: Cart | null},
  {sku, seller_id}: Addition,
  shown?: AdditionInCart,
): AdditionInCart | undefined {
  const [seller] = getCartInfoGroupedByVendor(cartInfo, [{id: seller_id, name: '', url_key: ''}]);
  const found =
    seller?.deliveries
      .flatMap(delivery => delivery.cartItems.map(line => ({line, delivery})))
      .filter(({line}) => line.sku === sku) ?? [];
  return shown
    ? found.findLast(present => packOf(present) === packOf(shown))
    : // A product that has completed a pack has no line of its own.
      (found.findLast(({delivery}) => !delivery.promoBundle) ?? found.at(-1));
}
