/*
 * Decides which payment methods a cart is offered and whether a chosen one may be used.
 * paymentMethods draws the cart and builds the list from the sum to pay, the customer's account
 * and whether the goods are virtual. paymentObstacle builds that list anew, looks the chosen code
 * up in it and lets suitsDelivery compare the method's options with the way of delivery. A method
 * that was fine when chosen is therefore refused once the cart no longer qualifies for it.
 */
import {CARD_METHODS} from './cardGateway';
import {creditRates, LEAST_CREDIT, LEAST_ONEY, oneyPlans} from './loans';
import type {CheckoutPaymentMethod, SavedPaymentCard} from '../../../src/models/payments';
import {drawCart, paymentFee} from '../../world/carts/drawCart';
import type {StoredCart} from '../../world/carts/StoredCart';
import {toLei} from '../../world/money';
import {PAYMENT_TITLES} from '../../world/paymentTitles';
import type {World} from '../../world/World';

const CASH = 'cash_on_delivery';

/** With this flag the app pays cards inside itself, without it on a page of the card processor. */
const paysInApp = ({controls, settings}: World) => controls.flags.useAdyen ?? settings.edition === 'keldaro';

/** The methods for a cart, in the order shown, each with the ways of delivery it goes with. */
export function paymentMethods(cart: StoredCart, world: World): CheckoutPaymentMethod[] {
  const {cart: drawn, totals} = drawCart(cart, world);
  // The fee of the chosen method is taken out, so that choosing a method can't change which ones
  // are offered. With goods and transport at 49500 bani and a fee of 600, the total of 50100 would
  // otherwise reach LEAST_CREDIT.
  const amount = totals.total - totals.paymentFee;
  const method = (code: string, options: CheckoutPaymentMethod['options'] = {}): CheckoutPaymentMethod => ({
    code,
    title: PAYMENT_TITLES[code],
    options,
  });
  // With nothing to pay this is the whole list, so a method chosen earlier, such as a card, is no
  // longer found and paymentObstacle refuses it.
  if (amount === 0) {
    return [method('no_payment_required', {...everywhere, has_ship_to_store: true})];
  }
  // Only a customer with a sales consultant id may combine pay_in_store with a reservation or
  // regional delivery; a guest is looked up as customer 0.
  const isConsultant = Boolean(world.accounts.customer(cart.customerId ?? 0)?.sales_consultant_id);
  // storedCards compares expiry dates as text with today's UTC date, so they must be written year
  // first. A card without a date counts as an empty text and is dropped.
  const cards = world.accounts.find(cart.customerId)?.cards ?? [];
  const {customerId} = cart;
  return [
    paysInApp(world)
      ? method('adyen_cc', {
          ...everywhere,
          payment_methods: {...CARD_METHODS, storedPaymentMethods: storedCards(cards, world.now())},
        })
      : method('payu_cc', {
          ...everywhere,
          enable_pbc: customerId !== undefined,
          card_tokens: Object.fromEntries(cards.map(card => [String(card.id), card])),
        }),
    // Only what a courier brings can be paid to the courier.
    ...(drawn.virtual
      ? []
      : [
          {
            ...method(CASH, {
              has_ship_to_store: false,
              has_reserve_in_store_same_day: true,
              warning: {'2': 'Plata în numerar nu este disponibilă pentru persoane juridice.'},
            }),
            additional_data: {payment_tax_total: toLei(paymentFee(CASH))},
          },
          method('milestone', {has_regional_delivery: true}),
        ]),
    ...(amount >= LEAST_ONEY
      ? [method('oney_facilypay', {has_ship_to_store: true, installments: oneyPlans(amount)})]
      : []),
    ...(amount >= LEAST_CREDIT
      ? [
          method('fintara', {
            has_ship_to_store: true,
            installments: creditRates(amount),
            age_interval: {min: 18, max: 75},
            occupations: [
              {occupation: 'Salariat', min_income: 1500},
              {occupation: 'Pensionar', min_income: 1200},
              {occupation: 'Liber profesionist', min_income: 2000},
            ],
          }),
        ]
      : []),
    method('payu_wire', {has_ship_to_store: true, has_abroad_delivery: true}),
    method('ipay', {has_ship_to_store: true}),
    method('pay_in_store', {
      has_ship_to_store: true,
      shipping_methods: {ship_to_store: {available: true}},
      has_reserve_in_store: isConsultant,
      has_regional_delivery: isConsultant,
      enable_installments: true,
    }),
    method('pay_in_store_reservation', {has_reserve_in_store: true}),
  ];
}

/** Saved cards as the gateway lists them: those that are still good, the customer's usual one first. */
const storedCards = (cards: SavedPaymentCard[], now: Date) =>
  cards
    .filter(({cc_exp_date = ''}) => cc_exp_date >= now.toISOString().slice(0, 10))
    .sort((a, b) => Number(b.is_default) - Number(a.is_default))
    .map(({id, cc_mask}) => ({type: 'scheme', id: String(id), name: 'Card', lastFour: cc_mask.slice(-4)}));

/**
 * Declared below its users, which works because paymentMethods reads it only when called, after
 * the module has loaded.
 */
const everywhere: CheckoutPaymentMethod['options'] = {
  has_ship_to_store: true,
  has_reserve_in_store: true,
  has_reserve_in_store_same_day: true,
  has_abroad_delivery: true,
  has_regional_delivery: true,
};

/** Why the cart can't be paid this way; undefined when it can. */
export function paymentObstacle(code: string, cart: StoredCart, world: World): string | undefined {
  // An unknown code and one that is not offered for this cart end in the same refusal.
  const method = paymentMethods(cart, world).find(offered => offered.code === code);
  return method && suitsDelivery(method, cart)
    ? method.options?.warning?.[cart.billing?.customer_type === 2 ? '2' : '1']
    : 'Metoda de plată nu este disponibilă pentru această comandă.';
}

/** Whether a method of the list may pay for the cart's way of delivery. */
function suitsDelivery({code, options}: CheckoutPaymentMethod, cart: StoredCart): boolean {
  // A missing option counts as no: milestone sets nothing for ship_to_store and is refused there.
  switch (cart.delivery?.method) {
    case 'ship_to_store':
      return Boolean(options?.has_ship_to_store);
    case 'reservation':
      return Boolean(options?.has_reserve_in_store);
    case 'reservation_with_same_day_delivery':
      return Boolean(options?.has_reserve_in_store_same_day);
    case 'abroad_delivery':
      return Boolean(options?.has_abroad_delivery);
    case 'regional_delivery':
      return Boolean(options?.has_regional_delivery);
    default:
      // Other ways of delivery, and a cart with none, have no option to look at. Any offered
      // method will do, except the one that needs a reservation.
      return code !== 'pay_in_store_reservation';
  }
}
