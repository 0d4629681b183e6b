import type {Cart, CartBundle, CartLine, EstimatedDelivery} from '@/models/cart';
import type {Seller} from '@/models/catalogue';

import type {getVendorIdsFromCart} from '../model/vendorGroups';

type Estimate = Partial<EstimatedDelivery>;

/** A line or a promo pack, with a unique `key`. */
export type SellerSectionEntry = {key: string; estimate: Estimate} & (
  {promo: false; item: CartLine} | {promo: true; item: CartBundle}
);

/** One seller's entries, grouped by delivery days. */
type SellerSection = {seller: Seller; deliveries: {days: string; entries: SellerSectionEntry[]}[]};

/** The first matching entry's estimate, or the seller's usual one where there is none. */
export function getEstimatedDelivery(
  itemsOrder: Cart['items_order'],
  isMeant: (mention: NonNullable<Cart['items_order']>[number]) => boolean,
  seller: Seller,
): Estimate {
  const estimate = itemsOrder?.find(isMeant)?.estimated_delivery;
  return estimate && Object.keys(estimate).length > 0
    ? estimate
    : {estimated_delivery_days: seller.delivery_estimate};
}

function entriesOf({cart_items, bundle_items, items_order}: Cart, seller: Seller): SellerSectionEntry[] {
  const isOfSeller = ([, {seller_id}]: [string, CartLine | CartBundle]) => seller_id === seller.id;
  const lines = Object.entries(cart_items ?? {}).filter(isOfSeller);
  const packs = Object.entries(bundle_items ?? {}).filter(isOfSeller);
  return [
    ...lines.map(([key, item]) => ({
      key: `line ${key}`,
      promo: false as const,
      item,
      estimate: getEstimatedDelivery(items_order, ({sku}) => sku === item.sku, seller),
    })),
    ...packs.map(([key, item]) => ({
      key: `pack ${key}`,
      promo: true as const,
      item,
      estimate: getEstimatedDelivery(
        items_order,
        ({bundle_id}) => String(bundle_id) === String(item.id),
        seller,
      ),
    })),
  ];
}

function byDays(entries: SellerSectionEntry[]): SellerSection['deliveries'] {
  const groups: {[days: string]: SellerSectionEntry[]} = {};
  for (const entry of entries) {
    const days = entry.estimate.estimated_delivery_days ?? '';
    groups[days] = [...(groups[days] ?? []), entry];
  }
  // An object lists whole numbers first, the lowest on top, then texts such as "3-5" as they came.
  return Object.entries(groups).map(([days, group]) => ({days, entries: group}));
}

/** The cart as the older screens show it. Sellers come in the order in which they are given. */
export const getCartInfoGroupedBySellerId = (
  {cart}: Parameters<typeof getVendorIdsFromCart>[0],
  sellers: Seller[],
): SellerSection[] =>
  cart ? sellers.map(seller => ({seller, deliveries: byDays(entriesOf(cart, seller))})) : [];
