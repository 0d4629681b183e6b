import type {Cart} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';

import {type DeliveryChoice, deliveryOfCart, deliveryRecord, firstDelivery, withType} from './olderDelivery';

const at = (street: string, more: CustomerAddress = {}): CustomerAddress => ({street, city: 'Iasi', ...more});
const cartWith = (more: object = {}) => ({email: 'cos@example.ro', ...more}) as Cart;
const saved = [at('first'), at('standard', {default_shipping: true})];

const summary = ({type, address, storeId}: DeliveryChoice) => [type, address?.street ?? storeId];

test.each<[string, object, (string | number | undefined)[]]>([
  [
    'an invoice address',
    {billing_address: at('billed'), shipping_address: at('x')},
    ['sameAsBilling', 'billed'],
  ],
  ['nothing', {}, ['sameAsBilling', 'standard']],
  ['an empty record', {shipping_address: {address_type: 2}}, ['sameAsBilling', 'standard']],
  ['an address of its own', {shipping_address: at('brought')}, ['sameAsBilling', 'brought']],
  ['a store', {shipping_address: {store_location_id: 7}}, ['store', 7]],
])('the delivery step begins with what the cart has: %s', (_, cart, expected) => {
  expect(summary(firstDelivery(cartWith(cart), saved))).toEqual(expected);
});

test.each([
  ['2027-01-07', '2027-01-07'],
  ['2027-01-04', null],
])('a planned day of %s is kept while it is offered', (delivery_date, day) => {
  const cart = cartWith({planned_shipping: {additional_delivery_dates: ['2027-01-07'], delivery_date}});
  expect([deliveryOfCart(cart).day, firstDelivery(cart, saved).day]).toEqual([day, day]);
});

test('an order that goes to a store is changed from there', () => {
  const shipping_address = at('billed', {store_location_id: 7, same_as_shipping: false});
  expect(summary(deliveryOfCart(cartWith({shipping_address})))).toEqual(['store', 7]);
});

test('what was typed as another address is there again after a look at the stores', () => {
  const cart = cartWith({billing_address: at('billed')});
  const start: DeliveryChoice = {type: 'otherAddress', address: at('typed'), day: null};
  const inStore = withType(start, 'store', {cart, saved, remembered: undefined});
  expect(summary(inStore)).toEqual(['store', undefined]);
  const home = (remembered?: CustomerAddress, known = saved) =>
    summary(withType(inStore, 'sameAsBilling', {cart, saved: known, remembered}));
  expect([home(start.address), home(), home(undefined, [])]).toEqual([
    ['sameAsBilling', 'typed'],
    ['sameAsBilling', 'standard'],
    ['sameAsBilling', 'billed'],
  ]);
});

test('without any other known address, another method keeps the typed one', () => {
  const typed: DeliveryChoice = {type: 'otherAddress', address: at('typed'), day: null};
  const known = {cart: cartWith(), saved: [], remembered: undefined};
  const home = withType(typed, 'sameAsBilling', known);
  expect(summary(home)).toEqual(['sameAsBilling', 'typed']);
  expect(summary(withType(home, 'otherAddress', known))).toEqual(['otherAddress', 'typed']);
});

test('a store is sent with the billing address, and a home address with its day or null', () => {
  const planned_shipping = {additional_delivery_dates: ['2027-01-07'], delivery_date: '2027-01-07'};
  const cart = cartWith({billing_address: at('billed', {email: 'ana@example.ro'}), planned_shipping});
  const told = (choice: Partial<DeliveryChoice>) =>
    deliveryRecord({type: 'sameAsBilling', day: null, ...choice}, cart);

  expect(told({type: 'store', storeId: 7})).toMatchObject({
    street: 'billed',
    email: 'cos@example.ro',
    address_type: 2,
    country_code: 'RO',
    store_location_id: 7,
    same_as_shipping: false,
  });
  const home = at('home', {country_code: 'DE', default_shipping: true, store_location_id: 7});
  expect(told({address: home, day: '2027-01-07'})).toEqual({
    ...at('home'),
    address_type: 2,
    country_code: 'RO',
    default_billing: false,
    default_shipping: false,
    same_as_shipping: false,
    delivery_date: '2027-01-07',
  });
  expect(told({address: home})).toMatchObject({delivery_date: null});
  expect([told({type: 'store'}), told({})]).toEqual([undefined, undefined]);
});
