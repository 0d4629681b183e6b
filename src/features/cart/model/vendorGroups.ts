import type {Cart, CartBundle, CartLine, EstimatedDelivery} from '@/models/cart';
import type {Seller} from '@/models/catalogue';

import {linesOf, packsOf} from './cartContents';
import {getVendorTotal, type VendorTotals} from './vendorTotals';

type CartHolder = {cart?: Cart | null};
type ShippingService = NonNullable<Cart['shipping_services']>[number];

/** A delivery: a seller's lines with the same estimate, or one promo pack. */
export type CartDeliveryGroup = {
  /** Id of the estimate. Not unique, because each pack is a separate delivery. */
  key: string;
  estimatedDelivery: EstimatedDelivery | null;
  cartItems: CartLine[];
  deliveryShippingServices: ShippingService[];
  promoBundle?: true;
  bundleInfo?: CartBundle;
  bundleDeliveryEstimate?: EstimatedDelivery | null;
};

export type CartVendorGroup = {
  vendorInfo: Seller;
  vendorSubtotal: VendorTotals;
  deliveries: CartDeliveryGroup[];
  /** Delivery services that aren't tied to one delivery. */
  vendorShippingServices: ShippingService[];
};

const NO_ESTIMATE = 'no_estimate';

/** Each seller of the cart once: those of lines first, then those that have packs only. */
export const getVendorIdsFromCart = ({cart}: CartHolder): number[] => [
  ...new Set([...linesOf(cart), ...packsOf(cart)].map(({seller_id}) => seller_id)),
];

type OrderEntry = NonNullable<Cart['items_order']>[number];

/** The last entry wins: the backend appends an entry when an estimate changes. */
function estimateOf(cart: Cart, isMeant: (entry: OrderEntry) => boolean): EstimatedDelivery | null {
  const estimate = cart.items_order?.filter(isMeant).at(-1)?.estimated_delivery;
  return estimate && Object.keys(estimate).length > 0 ? estimate : null;
}

function newDelivery(estimatedDelivery: EstimatedDelivery | null): CartDeliveryGroup {
  const key = estimatedDelivery ? JSON.stringify(estimatedDelivery) : NO_ESTIMATE;
  return {key, estimatedDelivery, cartItems: [], deliveryShippingServices: []};
}

function addLine({deliveries}: CartVendorGroup, line: CartLine, estimate: EstimatedDelivery | null) {
  const delivery = newDelivery(estimate);
  const known = deliveries.find(({key, promoBundle}) => key === delivery.key && !promoBundle);
  if (!known) {
    deliveries.push(delivery);
  }
  (known ?? delivery).cartItems.push(line);
}

const addPack = ({deliveries}: CartVendorGroup, pack: CartBundle, estimate: EstimatedDelivery | null) =>
  deliveries.push({
    ...newDelivery(estimate),
    cartItems: pack.products ?? [],
    promoBundle: true,
    bundleInfo: pack,
    bundleDeliveryEstimate: estimate,
  });

/** Services limited to certain carriers belong to the deliveries of these carriers, all others to the seller. */
function addShippingService(group: CartVendorGroup, service: ShippingService) {
  const carriers = service.carrier?.map(carrier => carrier.toLowerCase()) ?? [];
  if (carriers.length === 0) {
    group.vendorShippingServices.push(service);
    return;
  }
  group.deliveries
    .filter(({estimatedDelivery}) => carriers.includes(estimatedDelivery?.carrier?.toLowerCase() ?? ''))
    .forEach(({deliveryShippingServices}) => deliveryShippingServices.push(service));
  if (group.deliveries.length === 1 && group.deliveries[0].key === NO_ESTIMATE) {
    group.vendorShippingServices.push(service);
  }
}

/** Groups the cart by seller and delivery. Sellers that aren't in the list are skipped. */
export function getCartInfoGroupedByVendor(
  {cart}: CartHolder,
  sellers: Seller[],
  withShippingServices = false,
): CartVendorGroup[] {
  const groups = new Map<number, CartVendorGroup>();
  const groupOf = (sellerId: number) => {
    const vendorInfo = sellers.find(({id}) => id === sellerId);
    if (vendorInfo && !groups.has(sellerId)) {
      const vendorSubtotal = getVendorTotal({cart}, sellerId);
      groups.set(sellerId, {vendorInfo, vendorSubtotal, deliveries: [], vendorShippingServices: []});
    }
    return groups.get(sellerId);
  };

  for (const line of linesOf(cart)) {
    const group = groupOf(line.seller_id);
    if (group) {
      addLine(
        group,
        line,
        estimateOf(cart!, ({sku}) => sku === line.sku),
      );
    }
  }
  for (const pack of packsOf(cart)) {
    const group = groupOf(pack.seller_id);
    if (group) {
      addPack(
        group,
        pack,
        estimateOf(cart!, ({bundle_id}) => String(bundle_id) === String(pack.id)),
      );
    }
  }
  for (const service of (withShippingServices && cart?.shipping_services) || []) {
    const group = groups.get(service.seller_id);
    if (group) {
      addShippingService(group, service);
    }
  }
  return [...groups.values()];
}
