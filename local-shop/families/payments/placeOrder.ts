/*
 * Turns a stored cart into an order and tells the app how to go on with the payment. placeOrder
 * draws and checks the cart before it records anything, then takes single units, uses up vouchers
 * and resets the cart in place. The confirmation is built from the cart as drawn before the reset.
 * paymentSteps works separately from the finished order, and both share WITHOUT_PAGE, so the state
 * of an order and its next step agree.
 */
import {checkCart} from './checkCart';
import type {Cart} from '../../../src/models/cart';
import type {OrderState} from '../../../src/models/orders';
import type {BankTransfer, GatewayResult, PaymentFormData, PlacedOrder} from '../../../src/models/payments';
import {refuse} from '../../core/refusals';
import {openAccount} from '../../world/accounts/openAccount';
import {drawCart} from '../../world/carts/drawCart';
import {emptyCart, type StoredCart} from '../../world/carts/StoredCart';
import {toLei} from '../../world/money';
import {recordOrder} from '../../world/orders/recordOrder';
import {productsIn, takeSingleUnits} from '../../world/orders/singleUnits';
import type {StoredOrder} from '../../world/orders/StoredOrder';
import type {World} from '../../world/World';

export interface Buyer {
  /**
   * Without an id, placeOrder opens an account from the billing data and records the order under
   * it.
   */
  customerId?: number;
  /** Empty when a consultant's client has none. */
  email: string;
  telephone?: string;
  acceptsDisplayUnit?: boolean;
}

/**
 * These codes make an order registered at once and give it no payment step. Any other code leaves
 * it pending, so a new method that needs no page must be added here.
 */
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
  const goesTo = stored.delivery?.address;
  if (!stored.billing && goesTo?.street && goesTo.first_name) {
    // An invoice without an address of its own goes with the goods.
    stored.billing = {...goesTo, address_type: 1};
  }
  // Drawn after the billing address is filled in, so that the drawn cart and the check both see
  // it. The totals are kept for the voucher shares used further down.
  const {cart, totals} = drawCart(stored, world);
  checkCart(stored, cart, world);
  const {email} = buyer;
  // Asked after the general checks but before recordOrder, so a buyer who has not agreed leaves no
  // order behind.
  const needsAgreement = productsIn(cart).some(line => line.is_reserve_last_on_shelf);
  if (needsAgreement && !buyer.acceptsDisplayUnit) {
    throw refuse(400, 'Pentru a continua trebuie să fii de acord cu rezervarea produsului expus în magazin.');
  }
  const code = stored.payment?.payment_code ?? 'no_payment_required';
  const state: OrderState = WITHOUT_PAGE.includes(code) ? 'registered' : 'pending_payment';
  // The cart must still be full here. An empty telephone from the buyer counts as missing, and the
  // number of the billing address takes its place in the new account.
  const order = recordOrder(
    stored,
    {
      customerId:
        buyer.customerId ??
        openAccount(
          {...stored.billing, email, telephone: buyer.telephone || stored.billing?.telephone},
          world,
        ),
      email,
      state,
      placedAt: world.now(),
      acceptsDisplayUnit: buyer.acceptsDisplayUnit,
    },
    world,
  );
  order.singleUnits = takeSingleUnits(cart, world);
  if (state === 'pending_payment' && email) {
    world.mailbox.askForPayment(email, order.order.increment_id);
  }
  const placed = confirm(cart, order, email, code);
  // Vouchers are looked up for the owner of the cart, whose id may differ from the buyer's.
  const account = world.accounts.find(stored.customerId);
  // Coupons and voucherShares are matched by position, so their order must stay the same from
  // drawing to here. A code that finds no voucher is passed over.
  stored.coupons.forEach((coupon, index) => {
    const voucher = world.vouchers.find(coupon, account);
    if (voucher) {
      world.vouchers.use(voucher, toLei(totals.voucherShares[index]));
    }
  });
  // The same object is refilled rather than replaced, so whoever holds the cart sees it emptied.
  // Token, owner and the products saved for later survive.
  Object.assign(stored, {...emptyCart(stored.token, stored.customerId), savedForLater: stored.savedForLater});
  // Object.assign can't remove keys that the empty cart lacks, so the choices of this order are
  // deleted by hand.
  for (const key of ['delivery', 'billing', 'payment'] as const) {
    delete stored[key];
  }
  if (stored.customerId !== undefined) {
    // A consultant's cart also contains the client's contact data, which the next client must not get.
    delete stored.email;
    delete stored.telephone;
  }
  return {placed, order};
}

function confirm(cart: Cart, {order}: StoredOrder, email: string, code: string): PlacedOrder {
  // A missing or zero fee leads to an empty payment_tax list in the confirmation.
  const fee = cart.payment_method?.additional_data?.payment_tax?.[0].value;
  // Built for each order but sent only with payu_wire, whose customer has no payment page and
  // needs the details and reference at once.
  const transfer: BankTransfer = {
    bank_name: 'Banca Centrală de Comerț',
    bank_account: 'RO49AAAA1B31007593840000',
    bank_swift: 'AAAAROBU',
    recipient_name: order.suborders?.[0].seller_name ?? '',
    recipient_vat_id: 'RO10000010',
    reference: `Comanda ${order.increment_id}`,
  };
  // The assertion on billing_address relies on checkCart, which has already refused a cart without
  // billing names.
  return {
    increment_id: order.increment_id,
    email,
    first_name: cart.first_name ?? '',
    last_name: cart.last_name ?? '',
    total: cart.total,
    discount_value: cart.discount_value,
    coupons: cart.coupons,
    items: productsIn(cart),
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
  cardResult: GatewayResult | undefined,
): PaymentFormData | null {
  const {increment_id, grand_total} = order.order;
  const page = `${shop}/plata/${increment_id}`;
  if (WITHOUT_PAGE.includes(code)) {
    return null;
  }
  if (code === 'adyen_cc') {
    // Without a card the app has nothing to go on with: the order waits for its payment.
    return {payment_result: cardResult ? {type: 3, data: cardResult} : {data: {resultCode: 'Pending'}}};
  }
  // ipay gets the page as a url inside payment_result, unlike the methods below, which get it at
  // the top level.
  if (code === 'ipay') {
    return {payment_result: {data: {url: page}}};
  }
  // Of the offered methods, oney_facilypay and fintara reach the plain redirect; payu_cc needs a
  // form that posts the order number and sum.
  return code === 'payu_cc'
    ? {form_submit_url: page, form_inputs: {order: increment_id, amount: String(grand_total)}}
    : {redirect_url: page};
}
