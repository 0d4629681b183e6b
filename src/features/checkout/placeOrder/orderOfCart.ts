import {linesOf, packsOf} from '@/features/cart/model/cartContents';
import {packPieces} from '@/features/cart/model/packPieces';
import type {Cart} from '@/models/cart';
import type {PlacedOrder} from '@/models/payments';

/** The order that a cart becomes, without its number, which only the shop assigns. */
export const orderOfCart = (cart: Cart): PlacedOrder => ({
  increment_id: '',
  email: cart.email ?? '',
  first_name: cart.first_name ?? '',
  last_name: cart.last_name ?? '',
  total: cart.total,
  discount_value: cart.discount_value,
  coupons: cart.coupons,
  items: [...linesOf(cart), ...packsOf(cart).flatMap(packPieces)],
  shipping_method: cart.shipping_method ?? 'internal',
  payment_method: {
    payment_code: cart.payment_method?.payment_code ?? '',
    payment_title: cart.payment_method?.payment_title ?? '',
  },
  billing_address: {},
  shipping_taxes: cart.shipping_taxes,
});
