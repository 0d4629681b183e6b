/*
 * Builds the cart that the app shows from what the customer chose, looking up prices, stock and
 * vouchers anew on each call. Lines and packs are priced first, then gathered by seller, turned
 * into bills with transport and deposits, and added up with vouchers and the payment fee. Sums
 * stay in bani up to the final object, where they become lei. The order of the sellers matters
 * throughout: the first one bears every charge that falls due once. The stored cart itself is only
 * read.
 */
import type {Cart, EstimatedDelivery, ShippingMethod} from '../../../src/models/cart';
import {hasTransportPromotion, isHeavy, isInternalSeller} from '../delivery';
import {sum, toLei, type Bani} from '../money';
import {PAYMENT_TITLES} from '../paymentTitles';
import type {World} from '../World';
import {
  abroadOffers,
  countiesServedBy,
  deliveryServices,
  freeTransportProgress,
  PLANNED_DELIVERY_TAX,
  storesWithAll,
  transportOf,
} from './cartDelivery';
import {drawPack, goodsBySeller, type DrawnPack} from './cartGoods';
import {addUp, type CartTotals, type SellerBill} from './cartTotals';
import {arrivalOf, plannedDays, type Arrival} from './deliveryDays';
import {priceLine, type PricedLine} from './priceLine';
import {DONATION_SKU, type StoredCart} from './StoredCart';

type CartShop = Pick<
  World,
  'catalogue' | 'settings' | 'stores' | 'accounts' | 'vouchers' | 'controls' | 'now'
>;

/**
 * In bani. It is passed on to the app as a restriction; drawing a smaller cart works as usual.
 */
const LEAST_ORDER: Bani = 20_00;
const CASH_FEE: Bani = 15_00;

/**
 * Any other method, or none chosen yet, costs nothing. Whether the fee applies to the cart at all
 * is decided in drawCart.
 */
export const paymentFee = (code: string | undefined): Bani => (code === 'cash_on_delivery' ? CASH_FEE : 0);

/**
 * Cash on delivery is only for persons with home delivery. For others its fee isn't charged, even if it is
 * still selected.
 */
const paysAtDoor = ({delivery, billing}: StoredCart) =>
  billing?.customer_type !== 2 &&
  ['internal', 'reservation_with_same_day_delivery'].includes(delivery?.method ?? 'internal');

/** The cart as it is sent to the app, and its sums in bani for further calculations. */
export function drawCart(stored: StoredCart, shop: CartShop): {cart: Cart; totals: CartTotals} {
  const {delivery, billing} = stored;
  const account = shop.accounts.find(stored.customerId);
  const lines = stored.lines.map(line => priceLine(line, shop));
  const packs = stored.packs.map(pack => drawPack(pack, shop));
  const goods = goodsBySeller(lines, packs);
  // Products inside packs count too when the cart is checked for stock, virtual goods and arrival
  // days.
  const all = [...lines, ...packs.flatMap(pack => pack.lines)];

  // The length is checked because "every" is true for an empty list, and an empty cart must not
  // pass for a virtual one.
  const isVirtual = all.length > 0 && all.every(line => line.isVirtual);
  const isInternal = goods.every(({sellerId}) => isInternalSeller(sellerId));
  const availableOnline = !all.some(line => line.isOnDisplay);
  // An empty or virtual cart would find all its lines in every store, so it is kept from the
  // search.
  const reservableIn = isInternal && !isVirtual && all.length > 0 ? storesWithAll(all, shop.stores) : [];
  // Until a delivery method is selected, home delivery is the default. It isn't charged for products that
  // only a store can hand over.
  const method: ShippingMethod = delivery?.method ?? 'internal';
  // This affects the charges alone. The app still gets 'internal' as the method, while the shop's
  // own goods are counted as picked up and cost no transport.
  const chargedMethod = delivery || availableOnline ? method : 'reservation';
  // The 0 keeps an empty cart from giving minus infinity.
  const heaviest = Math.max(0, ...goods.map(seller => seller.heaviest));
  const offersPlannedDays = method === 'internal' && isHeavy(heaviest);
  // Keyed by line id, since two lines can share a product. Virtual lines get no entry, and the
  // estimates below rely on that.
  const arrivals = new Map(
    all
      .filter(line => !line.isVirtual)
      .map(({line}) => [
        line.id,
        arrivalOf(shop.catalogue.product(line.sku), line.seller_id, delivery?.address.region, shop.now()),
      ]),
  );
  // The slowest product decides when the whole order is there, and so from which day drivers can
  // be booked.
  const last = latest([...arrivals.values()]);
  const services = deliveryServices(goods, stored.deliveryServices);

  // Bills keep the order of the goods, so index 0 here is also the seller to whom addUp gives the
  // payment fee.
  const bills = goods.map((seller, index) => ({
    sellerId: seller.sellerId,
    products: seller.worth,
    deposit: seller.deposit,
    transport: transportOf(seller, {
      method: chargedMethod,
      delivery,
      services,
      offersPlannedDays,
      isFirst: index === 0,
    }),
  }));
  // A voucher may have been used up meanwhile, with another cart.
  const applied = stored.coupons.map(code => shop.vouchers.find(code, account));
  // The first sum shows whether anything is left to pay. If vouchers cover 100_00 of products and
  // transport is free, the total is 0 and no cash fee is added; with 1_00 left, the customer pays
  // 16_00.
  const withoutFee = addUp(bills, applied, 0);
  const totals =
    withoutFee.total > 0 && !isVirtual && paysAtDoor(stored)
      ? addUp(bills, applied, paymentFee(stored.payment?.payment_code))
      : withoutFee;
  // One amount of each seller in lei, under the seller's id.
  const bySeller = (pick: (seller: CartTotals['sellers'][number]) => Bani) =>
    Object.fromEntries(totals.sellers.map(seller => [seller.sellerId, toLei(pick(seller))]));
  const donation = stored.lines.find(line => line.donation !== undefined)?.donation;
  // Both names come from the same source, so a first name from the billing address is never paired
  // with a last name from the account.
  const person = billing?.first_name
    ? billing
    : delivery?.address.first_name
      ? delivery.address
      : account?.customer;

  // Coupons are matched with the vouchers found for them by position, which is why codes without a
  // voucher keep an undefined place in the list until here.
  const cart: Cart = {
    token: stored.token,
    cart_items: Object.fromEntries(lines.map(({line}) => [lineKey(line, lines), line])),
    bundle_items: Object.fromEntries(packs.map(({pack}) => [`${pack.id}_${pack.seller_id}`, pack])),
    items_order: estimates(lines, packs, arrivals, delivery),
    messages: shop.controls.noticesAt('cart'),
    virtual: isVirtual,

    total: toLei(totals.total),
    sub_total: toLei(totals.products),
    sub_total_min_amount_restriction: isVirtual ? 0 : toLei(LEAST_ORDER),
    discount_value: toLei(totals.discount),
    sub_totals: bySeller(({products}) => products),
    totals: bySeller(({total}) => total),
    discount_totals: bySeller(({discount}) => discount),
    ...charges(bills, shop),
    has_freeshipping_promo: method === 'internal' && goods.some(hasTransportPromotion),
    ...freeTransportProgress(goods, method),

    payment_method: paymentMethod(stored, totals),
    shipping_method: method,
    shipping_method_option: delivery?.carrierOffer ?? null,
    abroad_delivery_options: method === 'abroad_delivery' ? abroadOffers(shop.now()) : [],
    shipping_address: delivery?.address ?? null,
    billing_address: billing ?? null,
    email: stored.email ?? account?.customer.email,
    first_name: person?.first_name,
    last_name: person?.last_name,
    planned_shipping: {
      delivery_date: (offersPlannedDays && delivery?.plannedDay) || null,
      additional_delivery_dates: offersPlannedDays ? plannedDays(shop.now(), last?.latestDay ?? 0) : [],
      estimated_delivery: last?.days,
      tax: toLei(PLANNED_DELIVERY_TAX),
    },
    available_online: availableOnline,
    available_for_abroad_delivery: availableOnline && isInternal && !isHeavy(heaviest),
    available_for_reserve_in_store: reservableIn.length > 0,
    available_stores: reservableIn.map(store => String(store.erp_id)),
    ...(shop.settings.edition === 'keldaro' && {
      eligible_shipping_regions: Object.fromEntries(
        reservableIn
          .map(store => [store.erp_id, countiesServedBy(store)] as const)
          .filter(([, counties]) => counties.length > 0),
      ),
    }),
    shipping_services: services.map(service => ({...service, value: toLei(service.value)})),

    coupons: stored.coupons.filter((_code, index) => applied[index]).join(','),
    available_coupons: [
      ...shop.vouchers.generic,
      ...(account?.vouchers.filter(voucher => voucher.status === 'active') ?? []),
    ].filter(voucher => !applied.includes(voucher)),
    ...(donation !== undefined && {donation: {sku: DONATION_SKU, value: toLei(donation)}}),
    donation_options: {sku: DONATION_SKU, sums: [10, 50, 100]},
  };
  // The sums go along in bani, which spares the caller from converting the rounded lei of the cart
  // back.
  return {cart, totals};
}

/**
 * Of two arrivals on the same day the earlier in the list stays. An empty list gives undefined.
 */
const latest = (arrivals: Arrival[]): Arrival | undefined =>
  arrivals.reduce<Arrival | undefined>(
    (last, arrival) => (last && last.latestDay >= arrival.latestDay ? last : arrival),
    undefined,
  );

/** Two top-ups of one kind are two lines, each under a key of its own. */
function lineKey({id, sku, seller_id}: {id: number; sku: string; seller_id: number}, lines: PricedLine[]) {
  // The first line of a product keeps the short key, such as "SKU_1"; a later one with id 17 gets
  // "SKU_1_17". With equal keys the later line would replace the first in cart_items.
  const first = lines.find(({line}) => line.sku === sku && line.seller_id === seller_id);
  return first?.line.id === id ? `${sku}_${seller_id}` : `${sku}_${seller_id}_${id}`;
}

function estimates(
  lines: PricedLine[],
  packs: DrawnPack[],
  arrivals: Map<number, Arrival>,
  delivery: StoredCart['delivery'],
): Cart['items_order'] {
  // Finds one estimate for a line or a whole pack. A pack arrives with its slowest product.
  const estimate = (parts: PricedLine[]): {estimated_delivery?: EstimatedDelivery} => {
    // Virtual products have no arrival and drop out here. If nothing remains, the estimate is left
    // out.
    const arrival = latest(parts.flatMap(({line}) => arrivals.get(line.id) ?? []));
    // The number is 0 as long as the day isn't known, even though the text in days is still sent.
    return arrival
      ? {
          estimated_delivery: {
            estimated_delivery_days: arrival.days,
            estimated_delivery_days_number: arrival.dayIsKnown ? arrival.latestDay : 0,
            deliver_to_locality: delivery?.address.city ?? 'BUCURESTI SECTOR 1',
            deliver_from_region: arrival.fromRegion,
            carrier: arrival.carrier,
          },
        }
      : {};
  };
  // Virtual lines are skipped altogether, while a pack is listed even if it has no estimate.
  return [
    ...lines.filter(line => !line.isVirtual).map(line => ({sku: line.line.sku, ...estimate([line])})),
    ...packs.map(({pack, lines: parts}) => ({bundle_id: pack.id, ...estimate(parts)})),
  ];
}

/** Transport and deposits. A seller with several charges has them listed one by one as well. */
function charges(
  bills: SellerBill[],
  {catalogue}: CartShop,
): Pick<Cart, 'shipping_taxes' | 'shipping_taxes_details' | 'sgr_taxes'> {
  // Sellers without deposits are left out, and if none has any, the cart gets no sgr_taxes at all.
  const deposits = bills.filter(({deposit}) => deposit > 0);
  // A seller with transport of 19_99 and a planned delivery of 25_00 appears once with 44.99, and
  // again in the details with both charges. One charge alone isn't repeated there.
  return {
    shipping_taxes: bills
      .filter(({transport}) => transport.length > 0)
      .map(({sellerId, transport}) => ({
        seller_id: sellerId,
        name: `Transport ${catalogue.seller(sellerId)?.name ?? ''}`.trim(),
        value: toLei(sum(transport.map(({value}) => value))),
      })),
    shipping_taxes_details: bills
      .filter(({transport}) => transport.length > 1)
      .flatMap(({sellerId, transport}) =>
        transport.map(({name, value}) => ({seller_id: sellerId, name, value: toLei(value)})),
      ),
    ...(deposits.length > 0 && {
      sgr_taxes: {
        total: {name: 'Garanție SGR', total: toLei(sum(deposits.map(({deposit}) => deposit)))},
        details: deposits.map(({sellerId, deposit}) => ({
          seller_id: sellerId,
          name: 'Garanție SGR',
          value: toLei(deposit),
        })),
      },
    }),
  };
}

function paymentMethod(
  {payment}: StoredCart,
  {paymentFee: fee, sellers}: CartTotals,
): Cart['payment_method'] {
  // The app gets null until a method is chosen.
  if (!payment) {
    return null;
  }
  // There is a first seller whenever the fee is above 0, since addUp sets the fee to 0 for a cart
  // without bills. That is why payer is read only behind the check below.
  const [payer] = sellers;
  const value = toLei(fee);
  return {
    payment_code: payment.payment_code,
    payment_title: PAYMENT_TITLES[payment.payment_code],
    form_data: payment.form_data,
    additional_data: fee > 0 ? {payment_tax: [{seller_id: payer.sellerId, value}]} : {},
  };
}
