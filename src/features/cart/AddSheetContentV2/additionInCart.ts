import type {Cart, CartLine} from '@/models/cart';

import type {Addition} from './showAddedToCart';
import {linesOf, packsOf} from '../model/cartContents';
import {type CartDeliveryGroup, getCartInfoGroupedByVendor} from '../model/vendorGroups';

type AdditionInCart = {line: CartLine; delivery: CartDeliveryGroup};

const packOf = ({delivery}: AdditionInCart) => delivery.bundleInfo?.id;

/**
 * Finds an added product in the cart: as a line, or inside the promo pack that it has completed. The cart may hold it in
 * other packs too. `shown`: what was found at first.
 */
export function findAddition(
  cartInfo: {cart?: Cart | null},
  {sku, seller_id, before}: Addition,
  shown?: AdditionInCart,
): AdditionInCart | undefined {
  const [seller] = getCartInfoGroupedByVendor(cartInfo, [{id: seller_id, name: '', url_key: ''}]);
  const found =
    seller?.deliveries
      .flatMap(delivery => delivery.cartItems.map(line => ({line, delivery})))
      .filter(({line}) => line.sku === sku) ?? [];
  if (shown) {
    return found.findLast(present => packOf(present) === packOf(shown));
  }
  // Lines and packs that haven't changed are still the same objects.
  const known: unknown[] = [...linesOf(before), ...packsOf(before)];
  const changed = found.filter(({line, delivery}) => !known.includes(delivery.bundleInfo ?? line));
  // A product that has completed a pack has no line of its own.
  return changed.findLast(({delivery}) => !delivery.promoBundle) ?? changed.at(-1) ?? found.at(-1);
}
