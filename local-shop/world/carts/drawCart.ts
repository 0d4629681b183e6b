import type {Cart, CartBundle, CarrierOffer, EstimatedDelivery, SellerAmount} from '../../../src/models/cart';
import type {Store} from '../../../src/models/stores';
import {deliveryEstimate, freeTransportFrom, isInternalSeller, transportTax} from '../delivery';
import {inWords, share, toBani, toLei, type Bani} from '../money';
import {countyCodes, FAR_LOCALITY, samePlace} from '../places';
import type {World} from '../World';
import {daysFrom, plannedDays} from './deliveryDays';
import {addUp, type CartTotals, type SellerBill} from './cartTotals';
import {priceLine, type PricedLine} from './priceLine';
import {DONATION_SKU, type StoredCart, type StoredPack} from './StoredCart';

export type CartShop = Pick<World, 'catalogue' | 'settings' | 'stores' | 'accounts' | 'vouchers' | 'now'>;

/** Goods of one seller with what they need on their way. */
interface SellerGoods {
  sellerId: number;
  sellerName: string;
  worth: Bani;
  deposit: Bani;
  heaviest: number;
  isVirtual: boolean;
}

const LEAST_ORDER: Bani = 20_00;
const CASH_FEE: Bani = 15_00;
const PLANNED_DELIVERY_TAX: Bani = 25_00;
const HEAVY_KG = 30;

export const DELIVERY_SERVICES = [
  {charge_code: 'urcare', name: 'Urcare la etaj', value: 25_00, carrier: ['voluminos'], isFor: 'heavy'},
  {charge_code: 'ambalare', name: 'Ambalare cadou', value: 9_99, carrier: [], isFor: 'light'},
] as const;

export const paymentFee = (code: string | undefined): Bani => (code === 'cash_on_delivery' ? CASH_FEE : 0);

/** The cart as the app sees it, and the same sums in bani for those who go on with them. */
export function drawCart(stored: StoredCart, shop: CartShop): {cart: Cart; totals: CartTotals} {
  const {accounts, catalogue, settings, vouchers} = shop;
  const account = accounts.find(stored.customerId);
  const lines = stored.lines.map(line => priceLine(line, shop));
  const packs = stored.packs.map(pack => drawPack(pack, shop));
  const goods = goodsBySeller(lines, packs);
  const all = [...lines, ...packs.flatMap(pack => pack.lines)];
  const isVirtual = all.length > 0 && all.every(line => line.isVirtual);
  const isInternal = goods.every(({sellerId}) => isInternalSeller(sellerId));

  const reservableIn = isInternal && !isVirtual && all.length > 0 ? storesWithAll(all, shop.stores) : [];
  const availableOnline = !all.some(line => line.isOnDisplay);
  const canGoAbroad = availableOnline && isInternal && goods.every(({heaviest}) => heaviest < HEAVY_KG);
  const method =
    stored.delivery?.method ?? (isVirtual ? undefined : availableOnline ? 'internal' : 'reservation');
  const deliveryServices = servicesFor(goods, stored);
  const offersPlannedDays = method === 'internal' && goods.some(({heaviest}) => heaviest >= HEAVY_KG);

  const bills = goods.map((seller, index): SellerBill => ({
    sellerId: seller.sellerId,
    products: seller.worth,
    deposit: seller.deposit,
    transport: transportOf(seller, index === 0, stored, offersPlannedDays, deliveryServices),
  }));
  const applied = stored.coupons.flatMap(code => vouchers.find(code, account) ?? []);
  const totals = addUp(bills, applied, paymentFee(stored.payment?.payment_code));
  const {customer} = account ?? {};
  const region = stored.delivery?.address.region;
  const locality = stored.delivery?.address.city ?? 'BUCURESTI SECTOR 1';
  const estimate = (line: PricedLine): EstimatedDelivery => {
    const {days, latestDay, carrier, fromRegion} = deliveryEstimate(line.line.seller_id, line.weight, region);
    return {
      estimated_delivery_days: days,
      estimated_delivery_days_number: latestDay,
      deliver_to_locality: locality,
      deliver_from_region: fromRegion,
      carrier,
    };
  };
  const donation = stored.lines.find(line => line.donation !== undefined);
  const sellerAmounts = (amount: (bill: SellerBill) => Bani, name: string): SellerAmount[] =>
    bills.flatMap(bill =>
      amount(bill) > 0 ? {seller_id: bill.sellerId, name, value: toLei(amount(bill))} : [],
    );
  const bySeller = (pick: (seller: CartTotals['sellers'][number]) => Bani) =>
    Object.fromEntries(totals.sellers.map(seller => [seller.sellerId, toLei(pick(seller))]));

  const cart: Cart = {
    token: stored.token,
    cart_items: Object.fromEntries(lines.map(({line}) => [lineKey(line, lines), line])),
    bundle_items: Object.fromEntries(packs.map(({pack}) => [`${pack.id}_${pack.seller_id}`, pack])),
    items_order: [
      ...lines
        .filter(line => !line.isVirtual)
        .map(line => ({sku: line.line.sku, estimated_delivery: estimate(line)})),
      ...packs.map(({pack, lines: [first]}) => ({bundle_id: pack.id, estimated_delivery: estimate(first)})),
    ],
    messages: [],
    virtual: isVirtual,
    total: toLei(totals.total),
    sub_total: toLei(totals.products),
    sub_total_min_amount_restriction: isVirtual ? 0 : toLei(LEAST_ORDER),
    discount_value: toLei(totals.discount),
    sub_totals: bySeller(({products}) => products),
    totals: bySeller(({total}) => total),
    discount_totals: bySeller(({discount}) => discount),
    shipping_taxes: bills.flatMap(bill => {
      const value = bill.transport.reduce((total, entry) => total + entry.value, 0);
      const name = `Transport ${catalogue.seller(bill.sellerId)?.name ?? ''}`.trim();
      return value > 0 ? {seller_id: bill.sellerId, name, value: toLei(value)} : [];
    }),
    shipping_taxes_details: bills.flatMap(bill =>
      bill.transport.length > 1
        ? bill.transport.map(({name, value}) => ({seller_id: bill.sellerId, name, value: toLei(value)}))
        : [],
    ),
    ...(totals.deposit > 0 && {
      sgr_taxes: {
        total: {name: 'Garantie SGR', total: toLei(totals.deposit)},
        details: sellerAmounts(bill => bill.deposit, 'Garantie SGR'),
      },
    }),
    ...freeTransportProgress(goods, method),
    payment_method: stored.payment
      ? {
          payment_code: stored.payment.payment_code,
          payment_title: PAYMENT_TITLES[stored.payment.payment_code],
          form_data: stored.payment.form_data,
          additional_data:
            totals.paymentFee > 0
              ? {
                  payment_tax: {
                    value: toLei(totals.paymentFee),
                    [bills[0].sellerId]: {seller_id: bills[0].sellerId, value: toLei(totals.paymentFee)},
                  },
                }
              : {},
        }
      : null,
    shipping_method: method,
    shipping_method_option: stored.delivery?.carrierOffer ?? null,
    abroad_delivery_options: method === 'abroad_delivery' ? abroadOffers(shop.now()) : [],
    shipping_address: stored.delivery?.address ?? null,
    billing_address: stored.billing ?? null,
    email: stored.email ?? customer?.email,
    first_name: stored.billing?.first_name ?? stored.delivery?.address.first_name ?? customer?.first_name,
    last_name: stored.billing?.last_name ?? stored.delivery?.address.last_name ?? customer?.last_name,
    planned_shipping: {
      delivery_date: stored.delivery?.plannedDay ?? null,
      additional_delivery_dates: offersPlannedDays ? plannedDays(shop.now()) : [],
      estimated_delivery: deliveryEstimate(1, Math.max(0, ...goods.map(({heaviest}) => heaviest)), region)
        .days,
      tax: toLei(PLANNED_DELIVERY_TAX),
    },
    available_online: availableOnline,
    available_for_abroad_delivery: canGoAbroad,
    available_for_reserve_in_store: reservableIn.length > 0,
    available_stores: reservableIn.map(store => String(store.erp_id)),
    ...(settings.edition === 'keldaro' && {
      eligible_shipping_regions: Object.fromEntries(
        reservableIn.map(store => [store.erp_id, countiesServedBy(store.region_name)]),
      ),
    }),
    shipping_services: deliveryServices.map(({value, ...service}) => ({...service, value: toLei(value)})),
    coupons: stored.coupons.join(','),
    available_coupons: [
      ...vouchers.generic,
      ...(account?.vouchers.filter(voucher => voucher.status === 'active') ?? []),
    ].filter(voucher => !applied.includes(voucher)),
    ...(donation && {donation: {sku: donation.sku, value: toLei(donation.donation!)}}),
    donation_options: {sku: DONATION_SKU, sums: [10, 50, 100]},
  };
  return {cart, totals};
}

/** Two top-ups of one kind are two lines, each under a key of its own. */
function lineKey(
  {id, sku, seller_id}: {id: number; sku: string; seller_id: number},
  lines: PricedLine[],
): string {
  const first = lines.find(({line}) => line.sku === sku && line.seller_id === seller_id);
  return first?.line.id === id ? `${sku}_${seller_id}` : `${sku}_${seller_id}_${id}`;
}

function drawPack(stored: StoredPack, shop: CartShop): {pack: CartBundle; lines: PricedLine[]; worth: Bani} {
  const terms = shop.catalogue.bundle(stored.id);
  const lines = stored.products.map(product => priceLine(product, shop));
  const price = toBani(terms?.price);
  const base = lines.reduce((total, {line}) => total + toBani(line.base_price) * line.quantity, 0);
  const services = lines.reduce((total, {line, worth}) => total + worth - toBani(line.total), 0);
  for (const {line} of lines) {
    line.additional_data = {...line.additional_data, bundle_info: {id: stored.id, quantity: stored.quantity}};
  }
  return {
    lines,
    worth: price * stored.quantity + services,
    pack: {
      id: stored.id,
      seller_id: stored.sellerId,
      name: `Pachet ${lines.map(({line}) => line.name.split(' ').slice(0, 3).join(' ')).join(' + ')}`,
      base_price: toLei(base),
      selling_price: toLei(price),
      quantity: stored.quantity,
      products: lines.map(({line}) => line),
      disabled: !terms || lines.some(({line}) => line.disabled),
    },
  };
}

function goodsBySeller(lines: PricedLine[], packs: ReturnType<typeof drawPack>[]): SellerGoods[] {
  const goods = new Map<number, SellerGoods>();
  const add = (parts: PricedLine[], sellerId: number, worth: Bani, quantity: number) => {
    const seller = goods.get(sellerId) ?? {
      sellerId,
      sellerName: parts[0].line.seller_name,
      worth: 0,
      deposit: 0,
      heaviest: 0,
      isVirtual: true,
    };
    seller.worth += worth;
    seller.deposit += parts.reduce((total, part) => total + part.deposit, 0) * quantity;
    seller.heaviest = Math.max(seller.heaviest, ...parts.map(part => part.weight));
    seller.isVirtual &&= parts.every(part => part.isVirtual);
    goods.set(sellerId, seller);
  };
  lines.forEach(line => add([line], line.line.seller_id, line.worth, 1));
  packs.forEach(({pack, lines: parts, worth}) => add(parts, pack.seller_id, worth, pack.quantity));
  return [...goods.values()];
}

function transportOf(
  seller: SellerGoods,
  isFirst: boolean,
  {delivery}: StoredCart,
  offersPlannedDays: boolean,
  services: ReturnType<typeof servicesFor>,
): SellerBill['transport'] {
  const method = delivery?.method ?? 'internal';
  const isPickedUp = method === 'ship_to_store' || method === 'reservation';
  if (seller.isVirtual || (isPickedUp && isInternalSeller(seller.sellerId))) {
    return [];
  }
  const chosen = services
    .filter(service => service.selected && service.seller_id === seller.sellerId)
    .map(({name, value}) => ({name, value}));
  if (method === 'abroad_delivery' && delivery?.carrierOffer?.price) {
    const value = isFirst ? toBani(delivery.carrierOffer.price.price) : 0;
    return [{name: 'Transport in strainatate', value}, ...chosen].filter(entry => entry.value > 0);
  }
  const {region, city} = delivery?.address ?? {};
  const isFar = samePlace(region, FAR_LOCALITY.region) && samePlace(city, FAR_LOCALITY.city);
  return [
    {name: 'Transport', value: transportTax(seller)},
    {name: 'Taxa localitate', value: isFirst && isFar ? FAR_LOCALITY.tax : 0},
    {
      name: 'Livrare programata',
      value: isFirst && offersPlannedDays && delivery?.plannedDay ? PLANNED_DELIVERY_TAX : 0,
    },
    ...chosen,
  ].filter(entry => entry.value > 0);
}

function freeTransportProgress(goods: SellerGoods[], method: string | undefined): Partial<Cart> {
  const own = goods.find(({sellerId, isVirtual}) => isInternalSeller(sellerId) && !isVirtual);
  if (!own || method !== 'internal') {
    return {};
  }
  const threshold = freeTransportFrom(own);
  return own.worth >= threshold
    ? {shipping_tax_progress: {message: 'Transportul este gratuit.', slider: []}}
    : {
        shipping_tax_progress: {
          message: `Mai adauga produse de ${inWords(threshold - own.worth)} pentru transport gratuit.`,
          slider: {value: toLei(own.worth), threshold: toLei(threshold)},
        },
      };
}

function servicesFor(goods: SellerGoods[], stored: StoredCart) {
  return goods
    .filter(seller => !seller.isVirtual && isInternalSeller(seller.sellerId))
    .flatMap(seller =>
      DELIVERY_SERVICES.filter(({isFor}) => (isFor === 'heavy') === seller.heaviest >= HEAVY_KG).map(
        ({charge_code, name, value, carrier}) => ({
          charge_code,
          seller_id: seller.sellerId,
          carrier: [...carrier],
          name,
          value,
          selected: stored.deliveryServices.includes(`${charge_code}_${seller.sellerId}`),
        }),
      ),
    );
}

function storesWithAll(lines: PricedLine[], stores: Store[]) {
  const physical = lines.filter(line => !line.isVirtual);
  return stores.filter(store =>
    physical.every(({inStores, line}) => (inStores.get(store.id) ?? 0) >= line.quantity),
  );
}

function countiesServedBy(regionName: string): string[] {
  const own = countyCodes[regionName];
  return own === 'B' || own === 'IF' ? ['B', 'IF'] : own ? [own] : [];
}

function abroadOffers(now: Date): CarrierOffer[] {
  const offer = (
    productName: string,
    price: number,
    days: number,
    code: string,
  ): CarrierOffer & {code: string} => ({
    productName,
    price: {price, priceCurrency: 'RON'},
    deliveryCapabilities: {
      estimatedDeliveryDateAndTime: `${daysFrom(now, days)}T18:00:00`,
    },
    code,
  });
  return [
    offer('Economic', 89.9, 7, 'ECO'),
    offer('Standard', 129.5, 4, 'STD'),
    offer('Express Worldwide', 249, 2, 'EXP'),
  ];
}

export const PAYMENT_TITLES: Record<string, string> = {
  payu_cc: 'Card online',
  adyen_cc: 'Card online',
  cash_on_delivery: 'Numerar la livrare',
  milestone: 'Card la curier',
  oney_facilypay: 'Rate fara dobanda Oney',
  fintara: 'Credit online Fintara',
  payu_wire: 'Transfer bancar',
  ipay: 'Puncte de loialitate',
  pay_in_store: 'Plata in magazin',
  pay_in_store_reservation: 'Plata in magazin, la ridicare',
  no_payment_required: 'Nimic de plata',
};

/** A pack's price, split over its products for those who list them one by one. */
export const splitPackPrice = (price: Bani, products: PricedLine[]) =>
  share(
    price,
    products.map(({line}) => toBani(line.total)),
  );
