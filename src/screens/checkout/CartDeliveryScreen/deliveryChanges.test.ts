import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import {presetBillingAddress, updateCartBillingMethod} from '@/features/checkout/billing/billingAddress';
import {buildCartAddress} from '@/features/checkout/delivery/cartAddress';
import {setDeliveryAddress} from '@/features/checkout/delivery/setDeliveryAddress';
import type {Cart, ShippingMethod} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';
import type {Store} from '@/models/stores';
import {appStorage, secureStorage} from '@/platform/storage';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {updateCartSuccess} from '@/state/cart/actions';
import {
  updateBillingAddress,
  updateDeliveryAddress,
  updateDeliveryMethod,
  updateReserveInStoreOptions,
} from '@/state/cartSelection/actions';
import {createAppStore} from '@/state/store';
import {getStoresSuccess} from '@/state/stores/actions';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {onChangeDeliveryMethod, updateCartDeliveryMethod} from './deliveryChanges';

const ADDRESS = 'POST checkout/cart/address';

const home = {street: 'Str. Mare 1', city: 'Iasi', country_code: 'RO', customer_type: 1} as const;
const saved = {...home, street: 'Str. Mica 2', default_shipping: true};
const abroad = {...home, street: 'Rue 3', city: 'Paris', country_code: 'FR', default_shipping: true};
const shop = {id: 1, erp_id: 101} as Store;
const cart = (more: Partial<Cart> = {}) => ({token: 'C1', total: 1, sub_total: 1, ...more}) as Cart;

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;
const delivery = () => store.getState().cartSelection.deliveryMethod;
const posted = () =>
  gateway.requests.filter(({name}) => name === ADDRESS).map(({body}) => body as CustomerAddress);

beforeEach(async () => {
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C1');
  gateway = scriptGateway({[ADDRESS]: {data: cart({shipping_method: 'internal'})}});
  store = createAppStore();
  jest.spyOn(messages, 'addMessage').mockImplementation();
});

afterEach(() => jest.restoreAllMocks());

const sameDay = {
  city: 'Iasi',
  full_name: 'Ana Pop',
  region: 'Iasi',
  street: 'Str. Mare 1',
  telephone: '0722',
};
const inStore = {address_type: 2, same_as_shipping: false, store_location_id: 101};

test.each([
  [
    'home',
    {type: 'internal', address: {...abroad, delivery_method: 'abroad_delivery', store_location_id: 9}},
    {...abroad, same_as_shipping: true, address_type: 2},
  ],
  [
    'abroad',
    {type: 'abroad_delivery', address: abroad},
    {...abroad, same_as_shipping: true, address_type: 2, delivery_method: 'abroad_delivery'},
  ],
  ['no address', {type: 'internal', address: null}, {address_type: 2}],
  ['a store', {type: 'ship_to_store', store: shop}, inStore],
  ['no store', {type: 'ship_to_store', address: home}, {address_type: 2}],
  [
    'picked up',
    {type: 'reservation', store: shop, reserveInStoreOptions: {type: 'pickUp'}},
    {...inStore, customer_type: 1, same_day: false},
  ],
  [
    'the same day',
    {type: 'reservation', store: shop, reserveInStoreOptions: {type: 'delivery', options: sameDay}},
    {...inStore, customer_type: 1, same_day: true, ...sameDay},
  ],
  [
    'the same day, without an address',
    {type: 'reservation', store: shop, reserveInStoreOptions: {type: 'delivery'}},
    {...inStore, customer_type: 1},
  ],
  [
    'from a warehouse',
    {type: 'regional_delivery', address: home, store: shop},
    {...home, same_as_shipping: true, address_type: 2, warehouse_id: 101},
  ],
] as const)('what the cart is told: %s', (_, chosen, record) => {
  expect(buildCartAddress(chosen as Parameters<typeof buildCartAddress>[0])).toEqual(record);
});

test('switching from a planned home delivery to a store keeps the address, without the day', async () => {
  store.dispatch(updateDeliveryAddress({...home, delivery_date: '2027-01-05'}));
  await onChangeDeliveryMethod({type: 'ship_to_store'});
  expect(posted()).toEqual([expect.objectContaining({street: home.street, delivery_date: null})]);
  expect(delivery()).toMatchObject({type: 'ship_to_store', address: home, addressLoading: false});
});

test('a late response for a home address doesn’t switch back to home delivery', async () => {
  const answer = gateway.hold(ADDRESS);
  updateCartDeliveryMethod(home);
  await untilIdle();
  await onChangeDeliveryMethod({type: 'ship_to_store'});
  await answer.answer({data: cart({shipping_method: 'internal'})});
  expect(delivery().type).toBe('ship_to_store');
});

test.each([
  ['the saved one when the present one is abroad', 'abroad_delivery', abroad, 'internal', saved],
  ['the saved one abroad', 'internal', home, 'abroad_delivery', abroad],
  ['the present one, typed by the customer', 'ship_to_store', home, 'internal', home],
  ['the saved one in place of none', 'ship_to_store', null, 'internal', saved],
] as const)('the address after a switch: %s', async (_, from, address, type, expected) => {
  store.dispatch(getAddressesSuccess([saved, abroad]));
  store.dispatch(updateDeliveryMethod(from));
  store.dispatch(updateDeliveryAddress(address));
  await onChangeDeliveryMethod({type});
  expect(delivery()).toMatchObject({type, address: {street: expected.street}});
  expect(posted()).toEqual([expect.objectContaining({street: expected.street})]);
});

test('choosing a store leaves the customer’s address as it is', async () => {
  store.dispatch(updateDeliveryMethod('reservation'));
  store.dispatch(updateDeliveryAddress(home));
  updateCartDeliveryMethod(home, shop);
  await untilIdle();
  expect(posted()).toEqual([{...inStore, customer_type: 1}]);
  expect(delivery().address).toEqual(home);
});

describe('the checkout begins with what the cart is set to', () => {
  const begin = (more: Partial<Cart>) => {
    store.dispatch(getStoresSuccess([shop]));
    store.dispatch(updateCartSuccess({cart: cart({available_online: true, ...more})}));
    setDeliveryAddress();
    return delivery();
  };

  test.each([
    ['internal', {shipping_address: home}, {type: 'internal', address: home}],
    ['internal', {shipping_address: {}}, {type: 'internal', address: saved}],
    ['ship_to_store', {shipping_address: {store_location_id: '101'}}, {type: 'ship_to_store', store: shop}],
    [
      'regional_delivery',
      {shipping_address: {...home, warehouse_id: 101}},
      {type: 'reservation', store: shop, reserveInStoreOptions: {type: 'regional_delivery'}},
    ],
    [
      'reservation_with_same_day_delivery',
      {
        shipping_address: {...sameDay, same_day: 1, store_location_id: 101},
        first_name: 'Ana',
        last_name: 'Pop',
      },
      {
        type: 'reservation',
        store: shop,
        reserveInStoreOptions: {type: 'delivery', options: {full_name: 'Ana Pop'}},
      },
    ],
    ['abroad_delivery', {shipping_address: abroad}, {type: null, address: null}],
    ['internal', {available_online: false, available_for_reserve_in_store: true}, {type: 'internal'}],
  ] as [ShippingMethod, Partial<Cart>, object][])('%s', (shipping_method, more, expected) => {
    store.dispatch(getAddressesSuccess([abroad, saved]));
    expect(begin({shipping_method, ...more})).toMatchObject(expected);
  });

  test('an empty record replaces neither an address at home nor one of a reservation', () => {
    store.dispatch(getAddressesSuccess([saved]));
    store.dispatch(updateDeliveryAddress(home));
    expect(begin({shipping_method: 'internal', shipping_address: {}}).address).toEqual(home);
    store.dispatch(updateReserveInStoreOptions({type: 'delivery', options: sameDay}));
    const shipping_address = {store_location_id: 101};
    expect(begin({shipping_method: 'reservation', shipping_address}).reserveInStoreOptions).toEqual({
      type: 'pickUp',
      options: sameDay,
    });
  });
});

test('a confirmed invoice address stays, and goes to the cart as one', async () => {
  updateCartBillingMethod({});
  store.dispatch(updateCartSuccess({cart: cart({billing_address: {...saved, warehouse_id: 101}})}));
  presetBillingAddress();
  await untilIdle();
  expect(posted()).toEqual([{...saved, address_type: 1}]);
  store.dispatch(updateBillingAddress(home));
  presetBillingAddress();
  expect(store.getState().cartSelection.billingMethod.address).toEqual(home);
});
