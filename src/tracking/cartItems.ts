/*
 * Turns cart lines, packs and order lines into the item records that analytics events carry. One
 * function describes a single line, and the functions for packs and whole carts call it for each
 * line with the quantity to report. Most missing fields become empty text or 0, so an empty record
 * can be described too.
 */
import type {Cart, CartBundle, CartLine} from '@/models/cart';

import {describeCategories, describeStock, readAmount, shortenName} from './itemDescription';

export type AnalyticsItem = {
  item_id: string;
  item_name: string;
  item_list_name?: string;
  item_category: string;
  item_category2: string;
  item_category3: string;
  item_brand: string;
  affiliation: string;
  affiliation_id: number | string;
  quantity: number;
  price: number;
  discount?: number;
  stock_status: string;
  is_resealed: 'true' | 'false';
  item_coupon?: string;
};

interface ItemMeta {
  /**
   * Units of the line, or number of packs when isBundleItem is set.
   */
  actionQuantity: number;
  isBundleItem?: boolean;
}

export function getFirebaseCartProductInfo(
  {data: line, meta}: {data: Partial<CartLine>; meta: ItemMeta},
  listName?: string,
): AnalyticsItem {
  const isResealed = Boolean(line.additional_data?.resealed_code);
  // A pack can hold several units of a product: 3 packs with 2 units each report 6. A pack product
  // without a stated quantity counts as 1.
  const unitsInBundle = meta.isBundleItem ? (line.additional_data?.bundle_info?.quantity ?? 1) : 1;
  // An empty listName or rule list spreads nothing, so its key is absent instead of empty. Several
  // coupons become one text, such as "IARNA, APP10".
  return {
    item_id: String(line.sku ?? ''),
    item_name: shortenName(line.name),
    ...(listName && {item_list_name: listName}),
    ...describeCategories(line.breadcrumbs),
    item_brand: line.additional_data?.brand_name ?? '',
    affiliation: line.seller_name ?? '',
    affiliation_id: line.seller_id ?? '',
    quantity: (meta.actionQuantity || 0) * unitsInBundle,
    price: readAmount(line.selling_price),
    discount: line.discount_value,
    stock_status: describeStock(line, isResealed),
    is_resealed: isResealed ? 'true' : 'false',
    ...(line.applied_cart_rules?.length && {
      item_coupon: line.applied_cart_rules.map(rule => rule.coupon_code).join(', '),
    }),
  };
}

export const getFirebaseCartBundleProductsInfo = (
  {data: bundle, meta}: {data: Partial<CartBundle>; meta: ItemMeta},
  listName?: string,
): AnalyticsItem[] =>
  (bundle.products ?? []).map(line =>
    getFirebaseCartProductInfo({data: line, meta: {...meta, isBundleItem: true}}, listName),
  );

/** The lines of a cart or an order. Promo packs aren't part of it. */
export const describeLines = (lines: Cart['cart_items'] | CartLine[]): AnalyticsItem[] =>
  Object.values(lines ?? {}).map(line =>
    getFirebaseCartProductInfo({
      data: line,
      meta: {
        actionQuantity: line.quantity,
        isBundleItem: Boolean(line.additional_data?.bundle_info?.id),
      },
    }),
  );
