/*
 * Turns the goods of each seller into services, transport charges and delivery options for the
 * cart. Everything here is computed from the arguments, with no state kept between calls. The list
 * from deliveryServices goes back into transportOf through Way, so a service is charged exactly
 * when it is shown as ticked. Sums stay in bani until they enter a part of the app's cart; the
 * offers for abroad are the exception, priced in lei from the start.
 */
import type {CarrierOffer, Cart, ShippingMethod} from '../../../src/models/cart';
import type {Store} from '../../../src/models/stores';
import {freeTransportFrom, isHeavy, isInternalSeller, transportTax} from '../delivery';
import {inWords, toBani, toLei, type Bani} from '../money';
import {countyCodes, FAR_LOCALITY, samePlace} from '../places';
import type {SellerBill} from './cartTotals';
import {daysFrom} from './deliveryDays';
import type {PricedLine} from './priceLine';
import type {StoredCart} from './StoredCart';

/** Goods of one seller with what they need on their way. */
export interface SellerGoods {
  sellerId: number;
  /**
   * Promo packs count at the price of the pack, times their number, plus the services of their
   * products.
   */
  worth: Bani;
  deposit: Bani;
  /**
   * Weight of the heaviest single product, not a sum: many light ones don't make a heavy delivery.
   */
  heaviest: number;
  /**
   * One physical product is enough to make this false, and then the seller's goods need transport.
   */
  isVirtual: boolean;
  /** Something among them brings free transport. */
  isPromoted: boolean;
}

/**
 * In bani, so 25 lei. It is charged once for the cart, however many sellers there are.
 */
export const PLANNED_DELIVERY_TAX: Bani = 25_00;

/**
 * Values are in bani. Each entry suits either heavy or light goods, so one seller is never offered
 * both kinds.
 */
const DELIVERY_SERVICES = [
  {
    charge_code: 'urcare',
    name: 'Urcare la etaj',
    value: 25_00,
    carrier: ['curier voluminos'],
    isForHeavy: true,
  },
  {charge_code: 'ambalare', name: 'Ambalare cadou', value: 9_99, carrier: [], isForHeavy: false},
];

export type DeliveryService = ReturnType<typeof deliveryServices>[number];

/** What the shop's own drivers can do for these goods, ticked when the customer has asked for it. */
export function deliveryServices(goods: SellerGoods[], chosen: string[]) {
  // A chosen key joins the service and the seller: "ambalare_1" ticks gift wrapping for seller 1
  // alone. A key whose service no longer fits the goods, say after the heavy product was removed,
  // matches nothing and so costs nothing.
  return goods
    .filter(seller => !seller.isVirtual && isInternalSeller(seller.sellerId))
    .flatMap(({sellerId, heaviest}) =>
      DELIVERY_SERVICES.filter(({isForHeavy}) => isForHeavy === isHeavy(heaviest)).map(
        ({isForHeavy, ...service}) => ({
          ...service,
          seller_id: sellerId,
          selected: chosen.includes(`${service.charge_code}_${sellerId}`),
        }),
      ),
    );
}

interface Way {
  method: ShippingMethod | undefined;
  delivery: StoredCart['delivery'];
  /**
   * Services of all the sellers; transportOf picks out those of its own seller.
   */
  services: DeliveryService[];
  /** Charges that fall due once for the whole cart stand on its first seller. */
  isFirst: boolean;
  offersPlannedDays: boolean;
}

/** What one seller's goods cost on their way, charge by charge. */
export function transportOf(seller: SellerGoods, way: Way): SellerBill['transport'] {
  const {method, delivery, isFirst, offersPlannedDays, services} = way;
  const isPickedUp = method === 'ship_to_store' || method === 'reservation';
  // An empty list also drops the ticked services. Goods of other sellers still pay transport when
  // the customer picks up the rest in a store.
  if (seller.isVirtual || (isPickedUp && isInternalSeller(seller.sellerId))) {
    return [];
  }
  const chosen = services
    .filter(service => service.selected && service.seller_id === seller.sellerId)
    .map(({name, value}) => ({name, value}));
  // The price of the offer covers the whole cart, so the first seller bears it and the others get
  // 0, which the filter removes. Until an offer is chosen, the ordinary charges below apply.
  if (method === 'abroad_delivery' && delivery?.carrierOffer?.price) {
    const value = isFirst ? toBani(delivery.carrierOffer.price.price) : 0;
    return [{name: 'Transport în străinătate', value}, ...chosen].filter(charge => charge.value > 0);
  }
  const {region, city} = delivery?.address ?? {};
  const isFar = samePlace(region, FAR_LOCALITY.region) && samePlace(city, FAR_LOCALITY.city);
  const isPlanned = offersPlannedDays && delivery?.plannedDay;
  // Charges of 0 are dropped because drawCart counts the entries: none means no transport line,
  // more than one means a detailed list.
  return [
    {name: 'Transport', value: transportTax(seller)},
    {name: 'Taxă localitate', value: isFirst && isFar ? FAR_LOCALITY.tax : 0},
    {name: 'Livrare programată', value: isFirst && isPlanned ? PLANNED_DELIVERY_TAX : 0},
    ...chosen,
  ].filter(charge => charge.value > 0);
}

/** How far the customer is from free transport. */
export function freeTransportProgress(
  goods: SellerGoods[],
  method: ShippingMethod | undefined,
): Pick<Cart, 'shipping_tax_progress'> {
  const own = goods.find(({sellerId, isVirtual}) => isInternalSeller(sellerId) && !isVirtual);
  if (!own || method !== 'internal') {
    return {};
  }
  const threshold = freeTransportFrom(own);
  // With a threshold of 200_00 and goods worth 150_00, the message names the missing 50_00 and the
  // slider stands at 150 of 200. Once the threshold is reached, the slider is an empty list
  // instead of an object.
  return own.worth >= threshold
    ? {shipping_tax_progress: {message: 'Transportul este gratuit.', slider: []}}
    : {
        shipping_tax_progress: {
          message: `Mai adaugă produse de ${inWords(threshold - own.worth)} pentru transport gratuit.`,
          slider: {value: toLei(own.worth), threshold: toLei(threshold)},
        },
      };
}

/** Stores that can hand over the whole cart. */
export function storesWithAll(lines: PricedLine[], stores: Store[]): Store[] {
  // Virtual lines need no stock. With no physical line every store would pass, so drawCart doesn't
  // ask for empty or virtual carts.
  const physical = lines.filter(line => !line.isVirtual);
  return stores.filter(store =>
    physical.every(({inStores, line}) => (inStores.get(store.id) ?? 0) >= line.quantity),
  );
}

/** Counties that a store's own van drives to. */
export function countiesServedBy({region_name}: Store): string[] {
  // The codes B and IF are served together, whichever of them the store is in. A region without a
  // code gives an empty list.
  const own = countyCodes[region_name];
  return own === 'B' || own === 'IF' ? ['B', 'IF'] : own ? [own] : [];
}

/**
 * Prices are in lei here; transportOf turns the chosen one into bani, 89.9 into 89_90. The
 * delivery day is counted from the given moment.
 */
export function abroadOffers(now: Date): CarrierOffer[] {
  const offer = (
    productName: string,
    price: number,
    days: number,
    code: string,
  ): CarrierOffer & {code: string} => ({
    productName,
    price: {price, priceCurrency: 'RON'},
    deliveryCapabilities: {estimatedDeliveryDateAndTime: `${daysFrom(now, days)}T18:00:00`},
    code,
  });
  return [
    offer('Economic', 89.9, 7, 'ECO'),
    offer('Standard', 129.5, 4, 'STD'),
    offer('Express Worldwide', 249, 2, 'EXP'),
  ];
}
