import {address} from '@/gateway/answers/customer';
import {
  flag,
  type Form,
  id,
  listOf,
  number,
  optional,
  recordOf,
  recordsOf,
  text,
  withDefault,
} from '@/gateway/answers/forms';
import type {
  CarrierOffer,
  Cart,
  CartBundle,
  CartLine,
  CartMessage,
  CartServiceLine,
  CartServiceOffer,
  CartVoucher,
  PaymentTax,
  SellerAmount,
} from '@/models/cart';

import type {SavedItemsAnswer} from './types';

/** A record whose content isn't normalised. */
const record = <Value extends object>() => recordOf<Value>({} as never);
/** Optional, because the backend sends an empty array for a missing record. */
const anyRecord = <Value extends object>() => optional(record<Value>());

/** Messages without a text are removed. */
const message = recordOf<CartMessage>({
  message: value => {
    if (typeof value !== 'string') {
      throw new TypeError('A message without a text');
    }
    return value;
  },
});
/** A plain text names a product that is missing after a reorder. */
const cartMessage: Form<CartMessage> = value =>
  typeof value === 'string' ? {message: value, level: 1, names_missing: true} : message(value);

const offersByCategory = optional(recordsOf(listOf((value): CartServiceOffer => offer(value))));

const offer: Form<CartServiceOffer> = recordOf<CartServiceOffer>({
  sku: id,
  name: text,
  waste_types: optional(recordsOf(text)),
  add_to_cart_available_links: offersByCategory,
});

const quantity = withDefault(number, 1);

const service: Form<CartServiceLine> = recordOf<CartServiceLine>({
  sku: id,
  name: text,
  quantity,
  messages: optional(listOf(message)),
  child_items: optional(listOf(value => service(value))),
  additional_data: anyRecord(),
});

const line = recordOf<CartLine>({
  sku: id,
  name: text,
  disabled: optional(flag),
  pre_order: optional(flag),
  virtual: optional(flag),
  is_reserve_last_on_shelf: optional(flag),
  stock_type: optional(number),
  seller_id: optional(number),
  seller_name: text,
  messages: optional(listOf(message)),
  child_items: optional(listOf(service)),
  add_to_cart_available_links: offersByCategory,
  additional_data: anyRecord(),
  breadcrumbs: optional(listOf(recordOf({name: text}))),
  applied_cart_rules: optional(listOf(recordOf({coupon_code: text}))),
});

/** Unlike saved items, the cart's lines have at least one piece. */
const cartLine: Form<CartLine> = value => {
  const read = line(value);
  return {...read, quantity: quantity(read.quantity)};
};

const pack = recordOf<CartBundle>({
  id,
  name: text,
  quantity,
  disabled: optional(flag),
  is_reserve_last_on_shelf: optional(flag),
  stock_type: optional(number),
  seller_id: optional(number),
  products: listOf(cartLine),
});

const amounts = optional(listOf(recordOf<SellerAmount>({seller_id: optional(number)} as never)));
const amountsBySeller = optional(recordsOf(number));

/** A list, or a record with the sum in `value` beside the sellers' own. */
const paymentFees: Form<PaymentTax[]> = value => {
  const {value: sum, ...bySeller} = value as {value?: number};
  const fees = listOf(record<PaymentTax>())(Array.isArray(value) ? value : bySeller);
  return fees.length > 0 || sum === undefined ? fees : [{value: sum}];
};

const paymentMethod = recordOf<NonNullable<Cart['payment_method']>>({
  payment_code: id,
  form_data: anyRecord(),
  additional_data: optional(recordOf({payment_tax: optional(paymentFees)})),
});

const deliveryService = recordOf<NonNullable<Cart['shipping_services']>[number]>({
  charge_code: id,
  name: text,
  selected: flag,
  seller_id: optional(number),
  carrier: optional(listOf(text)),
});

const cart = recordOf<Cart>({
  token: text,
  virtual: optional(flag),
  available_online: optional(flag),
  available_for_abroad_delivery: optional(flag),
  available_for_reserve_in_store: optional(flag),
  mktp_combined_taxes: optional(flag),
  has_freeshipping_promo: optional(flag),
  cart_items: optional(recordsOf(cartLine)),
  bundle_items: optional(recordsOf(pack)),
  items_order: optional(listOf(record<NonNullable<Cart['items_order']>[number]>())),
  messages: optional(listOf(cartMessage)),
  sub_totals: amountsBySeller,
  totals: amountsBySeller,
  discount_totals: amountsBySeller,
  shipping_taxes: amounts,
  shipping_taxes_details: amounts,
  sgr_taxes: optional(recordOf({total: anyRecord(), details: amounts})),
  shipping_tax_progress: optional(recordOf({message: text, slider: anyRecord()})),
  payment_method: optional(paymentMethod),
  shipping_method_option: anyRecord(),
  abroad_delivery_options: optional(listOf(recordOf<CarrierOffer>({productName: text} as never))),
  shipping_address: optional(address),
  billing_address: optional(address),
  planned_shipping: optional(recordOf({additional_delivery_dates: optional(listOf(text))})),
  available_stores: optional(listOf(text)),
  eligible_shipping_regions: optional(recordsOf(listOf(text))),
  shipping_services: optional(listOf(deliveryService)),
  available_coupons: optional(
    listOf(
      recordOf<CartVoucher>({
        code: text,
        title: text,
        expiration_date: text,
        discount_type: Number,
        is_generic: optional(flag),
      }),
    ),
  ),
  donation_options: optional(recordOf({sku: text, sums: listOf(number)})),
});

/** Saved items have the same format as cart lines. */
export const readSavedItems = recordOf<SavedItemsAnswer>({
  data: optional(recordOf({items: optional(listOf(line))})),
});

/** Normalises a cart to its type. Many responses contain carts, so this happens on the way into the store. */
export function readCartRecord(value: unknown): Cart {
  const record = cart(value);
  // Some responses contain "abroad" instead.
  return (record.shipping_method as string) === 'abroad'
    ? {...record, shipping_method: 'abroad_delivery'}
    : record;
}
