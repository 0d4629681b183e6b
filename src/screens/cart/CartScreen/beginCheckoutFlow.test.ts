/*
 * Tests which screen the checkout opens for a given customer and cart, which message stops it, and
 * what is reported to the social network. The begin helper fills a new store, replaces navigation,
 * messages and reporting with spies, runs the flow once and returns the first call of each. The
 * tables then compare those calls, where undefined means that nothing was called.
 */
import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import type {Cart} from '@/models/cart';
import type {Customer} from '@/models/customer';
import * as navigation from '@/navigation/navigate';
import {socialSdk} from '@/platform/socialSdk';
import {updateCartSuccess} from '@/state/cart/actions';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway} from '@/testing/scriptedGateway';

import {beginCheckoutFlow} from './beginCheckoutFlow';

const TV = {sku: 'TV', seller_id: 1, quantity: 1};
/**
 * The zivuzer entry is what turns the ordinary line into a top-up; the seller and quantity stay
 * those of the TV.
 */
const TOP_UP = {...TV, sku: 'T', additional_data: {zivuzer: {name: '5 euro'}}};
const PACK = {id: 'P', seller_id: 1, quantity: 1, products: []};
const customer = {id: 1, telephone: '0722000111'};
/**
 * Keys the items by position, so two equal top-ups stay two lines: {0: TOP_UP, 1: TOP_UP}.
 */
const lines = (...items: object[]) => Object.fromEntries(items.map((item, key) => [key, item]));

/**
 * The given cart fields are spread last and replace the defaults, a single TV with totals of 100.
 * Without signedIn the customer is a guest.
 */
function begin(cart: object, signedIn?: object) {
  scriptGateway();
  const store = createAppStore();
  if (signedIn) {
    store.dispatch(postLoginSuccess({customer: signedIn as Customer}));
  }
  const content = {token: 'C', total: 100, sub_total: 100, cart_items: lines(TV), ...cart};
  store.dispatch(updateCartSuccess({cart: content as unknown as Cart}));
  // The spies have to be in place before beginCheckoutFlow runs; their empty implementations keep
  // it from really navigating, showing a message or reporting.
  const opened = jest.spyOn(navigation, 'navigateTo').mockImplementation();
  const said = jest.spyOn(messages, 'addMessage').mockImplementation();
  const reported = jest.spyOn(socialSdk, 'logEvent').mockImplementation();
  beginCheckoutFlow();
  return {opened: opened.mock.calls[0], said: said.mock.calls[0]?.[0], reported: reported.mock.calls[0]};
}

// Removes the spies, so that no test sees the calls of an earlier one.
afterEach(() => jest.restoreAllMocks());

/**
 * Shared by both tables: a guest with this cart is sent to sign in, while a signed-in customer
 * gets the message about unavailable products.
 */
const soldOut = {cart_items: lines({...TV, disabled: true})};

// The rows also fix the order of the checks. The guest's cart is sold out and still leads to
// CartAuthScreen, so signing in comes before the stock check. The agent has a phone number and
// still goes to the consultant's screen. A sub_total of 100 with a minimum of 100 passes, so the
// minimum itself is enough.
test.each<[string, object, object | undefined, string, object?]>([
  ['a guest', soldOut, undefined, 'CartAuthScreen'],
  ['a consultant without a phone', {}, {id: 1, sales_consultant_id: 3}, 'CartConsultantAuthScreen'],
  ['a phone-sales agent', {}, {...customer, type: 'telesales'}, 'CartConsultantAuthScreen'],
  ['a customer without a phone', {}, {id: 1}, 'CartAuthScreen', {justWithPhoneValidation: true}],
  ['goods', {sub_total_min_amount_restriction: 100}, customer, 'CartDeliveryScreen'],
  ['two top-ups', {cart_items: lines(TOP_UP, TOP_UP)}, customer, 'CartDeliveryScreen'],
  [
    'a top-up and a pack',
    {cart_items: lines(TOP_UP), bundle_items: {P: PACK}},
    customer,
    'CartDeliveryScreen',
  ],
  ['virtual goods', {virtual: true}, customer, 'CartBillingScreen'],
])('%s: the checkout begins at the right step', (_, cart, signedIn, route, params: object | null = null) => {
  const {opened, said} = begin(cart, signedIn);
  // A route without params has to be called with one argument, so the expected list then has a
  // single entry.
  expect(opened).toEqual(params ? [route, params] : [route]);
  expect(said).toBeUndefined();
});

// Stopped carts neither navigate nor report. With a minimum of 100, a sub_total of 99.99 is too
// small, and the message names the minimum, not the missing 0.01. A pack counts as sold out with
// disabled as the number 1, as a line does with true.
test.each([
  ['less than the least order', {sub_total: 99.99, sub_total_min_amount_restriction: 100}, /: 100 lei\.$/],
  ['something that is sold out', soldOut, /^Ai in cos produse indisponibile/],
  ['a pack that is sold out', {bundle_items: {P: {...PACK, disabled: 1}}}, /^Ai in cos produse/],
])('%s can not be ordered', (_, cart, message) => {
  const {opened, said, reported} = begin(cart, customer);
  expect(said).toMatch(message);
  expect([opened, reported]).toEqual([undefined, undefined]);
});

// The ids and num_items come from the cart's lines, here 2, while value is the cart's own total of
// 100 and not a sum over the lines.
test('the social network hears what the checkout is about', () => {
  expect(begin({cart_items: lines(TV, TOP_UP)}, customer).reported).toEqual([
    'InitiatedCheckout',
    {content_ids: ['TV', 'T'], content_type: 'product', value: 100, currency: 'RON', num_items: 2},
  ]);
});
