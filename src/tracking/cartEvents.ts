/*
 * Builds the parameters of the cart and checkout events and hands them to reportEvent together
 * with the common parameters. Adding and removing describe just the changed line or pack, which is
 * looked up in a cart by a key made from the request. Viewing the cart and the checkout steps
 * describe the whole cart through one shared helper. Additions read the cart after the change and
 * removals the cart before it, since the line has to be present in the cart that is read.
 */
import type {Cart} from '@/models/cart';
import type {Id} from '@/models/common';

import {describeLines, getFirebaseCartBundleProductsInfo, getFirebaseCartProductInfo} from './cartItems';
import type {AnalyticsItem} from './cartItems';
import type {CommonEventParams} from './commonEventParams';
import {CURRENCY_CODE_PARAM_VALUE, FirebaseEvent} from './eventNames';
import {readAmount, shortenName, sumAmounts} from './itemDescription';
import {reportEvent} from './reportEvent';
import {checkoutShippingLabel} from './shippingLabels';

/** The request that changed the cart, with the names that the screen knows. */
type CartEventPayload = {
  sku?: string;
  quantity?: number;
  seller_id?: Id;
  sellerId?: Id;
  bundle?: unknown;
  bundle_id?: Id;
  /** Set when the added line is a service of another line. */
  parentId?: Id;
  resealed_code?: string;
  additional_data?: unknown;
  related_items?: unknown;
  seller_name?: string;
  productName?: string;
};

export type CartEventInput = {
  /** The cart after an addition. */
  cart?: Cart | null;
  payload?: CartEventPayload;
  meta: {
    /** Units added or removed. */
    actionQuantity: number;
    /** The cart before a removal, which still holds the removed line. */
    initialCart?: Cart | null;
    product?: unknown;
  };
};

type CartSlice = {cart?: Cart | null};

function describeChangedItems(
  cart: Cart | null | undefined,
  payload: CartEventPayload,
  actionQuantity: number,
  listName?: string,
): AnalyticsItem[] {
  // Either spelling of the seller is accepted, sellerId first. The sku A1 with seller_id 7 gives
  // the key A1_7, and bundle_id 5 with sellerId 1 gives 5_1. Without a seller the key ends in _0.
  const seller = payload.sellerId || payload.seller_id || 0;
  const key = `${payload.sku || payload.bundle_id || 0}_${seller}`;
  const meta = {actionQuantity};
  // A key that isn't in the cart gives one item with empty values for a line, but no items at all
  // for a pack.
  return payload.bundle || payload.bundle_id
    ? getFirebaseCartBundleProductsInfo({data: cart?.bundle_items?.[key] ?? {}, meta}, listName)
    : [getFirebaseCartProductInfo({data: cart?.cart_items?.[key] ?? {}, meta}, listName)];
}

/**
 * Adds the price of each item once, whatever its quantity: two units at 10.1 report 10.1.
 */
const sumPrices = (items: AnalyticsItem[]): number => sumAmounts(items.map(item => item.price));

export function setFirebaseProductAddToCart(
  {cart, payload = {}, meta}: CartEventInput,
  common?: CommonEventParams,
) {
  if (payload.parentId) {
    return;
  }
  reportEvent(FirebaseEvent.addToCart, common, () => {
    const listName = common?.interaction_location;
    const items = describeChangedItems(cart, payload, meta.actionQuantity, listName);
    return {
      list_name: listName,
      event_scoped_item_name: shortenName(payload.productName),
      event_scoped_item_id: payload.sku ?? '',
      currency: CURRENCY_CODE_PARAM_VALUE,
      items,
      value: sumPrices(items),
    };
  });
}

export function setFirebaseProductRemoveFromCart(
  {payload = {}, meta}: CartEventInput,
  common?: CommonEventParams,
) {
  if (payload.parentId) {
    return;
  }
  reportEvent(FirebaseEvent.removeFromCart, common, () => {
    const items = describeChangedItems(meta.initialCart, payload, meta.actionQuantity);
    // The name and id come from the first item, not from the request, so for a pack they are those
    // of its first product. A pack without products leaves both undefined.
    return {
      event_scoped_item_name: items[0]?.item_name,
      event_scoped_item_id: items[0]?.item_id,
      currency: CURRENCY_CODE_PARAM_VALUE,
      items,
      value: sumPrices(items),
    };
  });
}

/**
 * The value is the total of the cart, while the events above add up item prices. Without a cart it
 * is 0 and the list of items is empty.
 */
const describeWholeCart = (cart: Cart | null | undefined) => ({
  currency: CURRENCY_CODE_PARAM_VALUE,
  value: readAmount(cart?.total),
  items: describeLines(cart?.cart_items),
});

export const setFirebaseViewCart = ({cart}: {cart: CartSlice | null}, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.viewCart, common, () => describeWholeCart(cart?.cart));

export const setFirebaseBeginCheckout = ({cart}: {cart: CartSlice | null}, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.beginCheckout, common, () => describeWholeCart(cart?.cart));

/**
 * Some delivery methods have no label at this step, such as regional_delivery, and then the tier
 * is empty text.
 */
export const setFirebaseAddShippingInfo = (cart: Cart, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.addShippingInfo, common, () => ({
    ...describeWholeCart(cart),
    shipping_tier: checkoutShippingLabel(cart.shipping_method) ?? '',
    coupon: cart.coupons ?? '',
  }));

export const setFirebaseAddPaymentInfo = (cart: Cart, common?: CommonEventParams) =>
  reportEvent(FirebaseEvent.addPaymentInfo, common, () => ({
    ...describeWholeCart(cart),
    payment_type: cart.payment_method?.payment_title ?? '',
    coupon: cart.coupons ?? '',
  }));
