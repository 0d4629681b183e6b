import type {CarrierOffer, CartServiceLine, ShippingMethod} from '../../../src/models/cart';
import type {CustomerAddress} from '../../../src/models/customer';
import type {PaymentMethodData} from '../../../src/models/payments';
import type {RechargeOption} from '../../../src/models/product';
import type {Bani} from '../money';
import {joinServices} from './lineServices';

/** What a customer chose. Names, prices and stock are looked up each time the cart is shown. */
export interface StoredCart {
  token: string;
  customerId?: number;
  lines: StoredLine[];
  packs: StoredPack[];
  savedForLater: StoredLine[];
  /** As typed when they were applied. */
  coupons: string[];
  /** Keys of the delivery services switched on. */
  deliveryServices: string[];
  email?: string;
  telephone?: string;
  delivery?: {
    method: ShippingMethod;
    address: CustomerAddress;
    carrierOffer?: CarrierOffer;
    plannedDay?: string;
  };
  billing?: CustomerAddress;
  payment?: PaymentMethodData;
}

export interface StoredLine {
  id: number;
  sku: string;
  sellerId: number;
  quantity: number;
  services: StoredService[];
  giftCard?: {value: Bani; to_email: string; message: string};
  donation?: Bani;
  recharge?: {option: RechargeOption; phoneNumber?: string};
}

export interface StoredService {
  sku: string;
  category: CartServiceLine['category'];
  quantity: number;
  afm?: NonNullable<CartServiceLine['additional_data']>['afm'];
}

export interface StoredPack {
  id: string;
  sellerId: number;
  quantity: number;
  products: StoredLine[];
}

export const GIFT_CARD_SKU = 'CARDCADOURETAIL';
export const FUND_VOUCHER_SKU = 'BYBRABLAAFM';
export const DONATION_SKU = 'DONATIEFUNDATIE';

export function emptyCart(token: string, customerId?: number): StoredCart {
  return {
    token,
    customerId,
    lines: [],
    packs: [],
    savedForLater: [],
    coupons: [],
    deliveryServices: [],
  };
}

/** Lines that hold the same thing: a gift card, a donation and a top-up always stand alone. */
function isSameProduct(one: StoredLine, other: StoredLine): boolean {
  const isPersonal = (line: StoredLine) => Boolean(line.giftCard ?? line.donation ?? line.recharge);
  return one.sku === other.sku && one.sellerId === other.sellerId && !isPersonal(one) && !isPersonal(other);
}

export function addLine(lines: StoredLine[], added: StoredLine): StoredLine {
  const same = lines.find(line => isSameProduct(line, added));
  if (!same) {
    lines.push(added);
    return added;
  }
  same.quantity += added.quantity;
  joinServices(same, added.services);
  return same;
}

type Offered = Pick<StoredLine, 'sku' | 'sellerId'>;

/** The same product of the same seller: what a request names with both. */
export const isOffered =
  ({sku, sellerId}: Offered) =>
  (line: Offered) =>
    line.sku === sku && line.sellerId === sellerId;

/**
 * Puts a line into the cart. Requests name a product of either list in the same way, so it stands in one of the two
 * only: what was saved for later is taken up by the cart. A cart holds one donation, the latest.
 */
export function putIntoCart(cart: StoredCart, added: StoredLine): StoredLine {
  const isAdded = isOffered(added);
  cart.savedForLater = cart.savedForLater.filter(line => !isAdded(line));
  if (added.donation !== undefined) {
    cart.lines = cart.lines.filter(line => line.donation === undefined);
  }
  return addLine(cart.lines, added);
}

export function addPack(packs: StoredPack[], added: StoredPack) {
  const same = packs.find(({id, sellerId}) => id === added.id && sellerId === added.sellerId);
  if (!same) {
    packs.push(added);
    return;
  }
  same.quantity += added.quantity;
  for (const product of same.products) {
    joinServices(product, added.products.find(({sku}) => sku === product.sku)?.services ?? []);
  }
}

/** A guest signs in: what the guest chose joins what the customer had chosen before. */
export function mergeCarts(guest: StoredCart, customer: StoredCart) {
  guest.savedForLater
    .filter(line => !customer.lines.some(isOffered(line)))
    .forEach(line => addLine(customer.savedForLater, line));
  guest.lines.forEach(line => putIntoCart(customer, line));
  guest.packs.forEach(pack => addPack(customer.packs, pack));
  // One voucher, however its code was typed.
  const known = customer.coupons.map(code => code.toUpperCase());
  customer.coupons.push(...guest.coupons.filter(code => !known.includes(code.toUpperCase())));
  const giftCard = customer.lines.findLast(line => line.giftCard);
  if (giftCard) {
    // It is bought alone: the rest waits on the saved list.
    const others = allLines(customer).filter(line => !line.giftCard);
    others.forEach(line => addLine(customer.savedForLater, line));
    Object.assign(customer, {lines: [giftCard], packs: []});
  }
  Object.assign(guest, emptyCart(guest.token));
}

export const isEmpty = (cart: StoredCart) => cart.lines.length === 0 && cart.packs.length === 0;

/** Every line that can carry services, those inside packs included. */
export const allLines = (cart: StoredCart) => [...cart.lines, ...cart.packs.flatMap(pack => pack.products)];

/** How many pieces a line stands for: a product in a pack comes once with each pack. */
export function piecesOf(line: StoredLine, {packs}: StoredCart): number {
  return line.quantity * (packs.find(({products}) => products.includes(line))?.quantity ?? 1);
}
