import type {Cart} from '../../../src/models/cart';
import type {OrderState} from '../../../src/models/orders';
import type {BankTransfer, GatewayResult, PaymentFormData, PlacedOrder} from '../../../src/models/payments';
import {refuse} from '../../core/refusals';
import {drawCart} from '../../world/carts/drawCart';
import {FUND_VOUCHER_SKU, emptyCart, isEmpty, type StoredCart} from '../../world/carts/StoredCart';
import {toLei} from '../../world/money';
import {recordOrder} from '../../world/orders/recordOrder';
import type {StoredOrder} from '../../world/orders/StoredOrder';
import type {World} from '../../world/World';
import {paymentMethods, suitsDelivery} from './methods';

interface Buyer {
  customerId?: number;
  email?: string;
  acceptsDisplayUnit?: boolean;
}

const BACK_TO_CART = 442;
const WITHOUT_PAGE = [
  'cash_on_delivery',
  'milestone',
  'pay_in_store',
  'pay_in_store_reservation',
  'payu_wire',
  'no_payment_required',
];

/** Checks the cart as a whole, turns it into an order and empties it. */
export function placeOrder(
  stored: StoredCart,
  buyer: Buyer,
  world: World,
): {placed: PlacedOrder; order: StoredOrder} {
  const {cart, totals} = drawCart(stored, world);
  checkCart(stored, cart, world);
  const email = buyer.email ?? stored.email ?? cart.email ?? stored.billing?.email;
  if (!email) {
    throw refuse(400, 'Introdu o adresă de e-mail pentru a continua.');
  }
  const needsAgreement = [
    ...Object.values(cart.cart_items ?? {}),
    ...Object.values(cart.bundle_items ?? {}),
  ].some(line => line.is_reserve_last_on_shelf);
  if (needsAgreement && !buyer.acceptsDisplayUnit) {
    throw refuse(400, 'Pentru a continua trebuie să fii de acord cu rezervarea produsului expus în magazin.');
  }
  const code = stored.payment?.payment_code ?? 'no_payment_required';
  const state: OrderState = WITHOUT_PAGE.includes(code) ? 'registered' : 'pending_payment';
  const owner = buyer.customerId ?? world.accounts.findByEmail(email)?.customer.id;
  const order = recordOrder(
    stored,
    {customerId: owner, email, state, placedAt: world.now(), acceptsDisplayUnit: buyer.acceptsDisplayUnit},
    world,
  );
  const placed = confirm(cart, order, email, code);
  const account = world.accounts.find(stored.customerId);
  stored.coupons.forEach((coupon, index) => {
    const voucher = world.vouchers.find(coupon, account);
    if (voucher) {
      world.vouchers.use(voucher, toLei(totals.voucherShares[index]));
    }
  });
  Object.assign(stored, {...emptyCart(stored.token, stored.customerId), savedForLater: stored.savedForLater});
  for (const key of ['delivery', 'billing', 'payment'] as const) {
    delete stored[key];
  }
  return {placed, order};
}

function checkCart(stored: StoredCart, cart: Cart, world: World) {
  if (isEmpty(stored)) {
    throw refuse(BACK_TO_CART, 'Coșul tău este gol.');
  }
  const parts = [...Object.values(cart.cart_items ?? {}), ...Object.values(cart.bundle_items ?? {})];
  if (parts.some(part => part.disabled)) {
    throw refuse(BACK_TO_CART, 'Ai în coș produse indisponibile. Te rugăm să le ștergi pentru a continua.');
  }
  if (cart.sub_total < (cart.sub_total_min_amount_restriction ?? 0)) {
    throw refuse(
      BACK_TO_CART,
      `Valoarea minimă a unei comenzi este de ${cart.sub_total_min_amount_restriction} de lei.`,
    );
  }
  if (!cart.virtual && !stored.delivery) {
    throw refuse(400, 'Alege modul de livrare.');
  }
  if (stored.delivery?.method === 'internal' && !cart.available_online) {
    throw refuse(BACK_TO_CART, 'Un produs din coș poate fi ridicat doar din magazin.');
  }
  if (stored.delivery?.method === 'abroad_delivery' && !stored.delivery.carrierOffer) {
    throw refuse(400, 'Alege opțiunea de livrare în străinătate.');
  }
  if (!stored.billing?.first_name || !stored.billing.last_name) {
    throw refuse(400, 'Completează adresa de facturare.');
  }
  const services = Object.values(cart.cart_items ?? {}).flatMap(line => line.child_items ?? []);
  if (stored.billing.customer_type === 2 && services.some(({sku}) => sku === FUND_VOUCHER_SKU)) {
    throw refuse(400, 'Cupoanele AFM pot fi folosite doar de persoane fizice.');
  }
  const chosen = paymentMethods(stored, world).find(
    ({code}) => code === (stored.payment?.payment_code ?? 'no_payment_required'),
  );
  if (!chosen || !suitsDelivery(chosen, stored)) {
    throw refuse(400, 'Alege metoda de plată.');
  }
}

function confirm(cart: Cart, {order}: StoredOrder, email: string, code: string): PlacedOrder {
  const fee = cart.payment_method?.additional_data?.payment_tax?.value;
  const transfer: BankTransfer = {
    bank_name: 'Banca Centrală de Comerț',
    bank_account: 'RO49AAAA1B31007593840000',
    bank_swift: 'AAAAROBU',
    recipient_name: order.suborders?.[0].seller_name ?? '',
    recipient_vat_id: 'RO10000010',
    reference: `Comanda ${order.increment_id}`,
  };
  return {
    increment_id: order.increment_id,
    email,
    first_name: cart.first_name ?? '',
    last_name: cart.last_name ?? '',
    total: cart.total,
    discount_value: cart.discount_value,
    coupons: cart.coupons,
    items: [
      ...Object.values(cart.cart_items ?? {}),
      ...Object.values(cart.bundle_items ?? {}).flatMap(pack => pack.products),
    ],
    shipping_method: cart.shipping_method ?? 'internal',
    payment_method: {
      payment_code: code,
      payment_title: order.payment_method ?? '',
      additional_data: {payment_tax: fee ? [{value: fee}] : []},
      ...(code === 'payu_wire' && {form_data: {payment_result: {data: [transfer]}}}),
    },
    billing_address: cart.billing_address!,
    ...(cart.shipping_address && {shipping_address: cart.shipping_address}),
    shipping_taxes: cart.shipping_taxes?.map(({value}) => ({value})) ?? [],
    sgr_taxes: cart.sgr_taxes?.details?.map(({value}) => ({value})) ?? [],
  };
}

/** What is left to do for the customer after the order; nothing when the goods are paid on handover. */
export function paymentSteps(
  code: string,
  order: StoredOrder,
  shop: string,
  paymentData: unknown,
): PaymentFormData | null {
  const {increment_id, grand_total} = order.order;
  const page = `${shop}/plata/${increment_id}`;
  if (WITHOUT_PAGE.includes(code)) {
    return null;
  }
  if (code === 'adyen_cc') {
    return {
      payment_result: {type: 3, data: paymentData ? gatewayResult(paymentData) : {resultCode: 'Pending'}},
    };
  }
  if (code === 'ipay') {
    return {payment_result: {data: {url: page}}};
  }
  return code === 'payu_cc'
    ? {form_submit_url: page, form_inputs: {order: increment_id, amount: String(grand_total)}}
    : {redirect_url: page};
}

/** The card gateway of a test shop goes by the card holder's name: "REFUZ" is refused, "3DS" asks for one more step. */
export function gatewayResult(paymentData: unknown): GatewayResult {
  const data = JSON.stringify(paymentData ?? {});
  if (/refuz/i.test(data)) {
    return {resultCode: 'Refused'};
  }
  return /3ds/i.test(data)
    ? {
        resultCode: 'ChallengeShopper',
        action: {type: 'threeDS2', subtype: 'challenge', paymentMethodType: 'scheme'},
      }
    : {resultCode: 'Authorised'};
}
