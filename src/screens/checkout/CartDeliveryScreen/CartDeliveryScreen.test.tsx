/*
 * Drives the delivery step, and the billing step after it, against a scripted gateway, and checks
 * what is posted, whether the shopper can go on and which screen is in front. `open` sets up a
 * guest, the answers and the store, renders the screen and waits until it is idle; a test then
 * changes or holds answers, presses and settles again. `setFavorite` and `reported` are shared by
 * the tests and filled anew by rendering and before each test.
 */
import {act, fireEvent, screen} from '@testing-library/react-native';
import {type ReactNode, useEffect} from 'react';

import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import type {FeatureFlags} from '@/models/content';
import {navigationRef} from '@/navigation/navigate';
import {appStorage, secureStorage} from '@/platform/storage';
import {getAddressesSuccess} from '@/state/addresses/actions';
import {updateCartSuccess} from '@/state/cart/actions';
import {updateDeliveryAddress, updateBillingAddress} from '@/state/cartSelection/actions';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {createAppStore} from '@/state/store';
import {getStoresSuccess} from '@/state/stores/actions';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import * as events from '@/tracking/reportEvent';

import {CartDeliveryScreen} from './CartDeliveryScreen';
import {chooseDeliveryAddress} from './chooseDelivery';
import {CartBillingScreen} from '../CartBillingScreen/CartBillingScreen';

// Renders the children directly, so the content of a dialog is in the tree just while it is
// visible.
jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

// Its animation would keep the tests waiting.
jest.mock('@/components/CustomProgressBar/CustomProgressBar', () => ({CustomProgressBar: () => null}));

/**
 * Method and path together are the name under which the scripted gateway answers and records a
 * request.
 */
const ADDRESS = 'POST checkout/cart/address';
const METHODS = 'GET checkout/cart/paymentMethod';

const home = {
  first_name: 'Ana',
  telephone: '0722000111',
  street: 'Str. Mare 1',
  city: 'Iasi',
  country_code: 'RO',
  customer_type: 1,
};
const company = {...home, street: 'Str. Fabricii 4', customer_type: 2, company_fiscal_code: 'RO1'};
/**
 * The store goes by two numbers: the cart and the posted addresses use `erp_id` (101), the
 * favourite store uses `id` (1).
 */
const shop = {
  id: 1,
  erp_id: 101,
  name: 'Copou',
  address: 'Bd. Carol 1',
  region_id: 5,
  region_name: 'IASI',
  customer_ship_to_store: true,
};
/**
 * `more` is spread last and replaces whole top-level values: a test that passes its own
 * `planned_shipping` without a tax has no tax, not 25.
 */
const cart = (more: object = {}) => ({
  token: 'C1',
  total: 10,
  sub_total: 10,
  cart_items: {A_1: {id: 1, sku: 'A', seller_id: 1}, B_1: {id: 2, sku: 'B', seller_id: 1}},
  shipping_method: 'internal',
  shipping_address: home,
  billing_address: home,
  available_online: true,
  available_stores: ['101'],
  planned_shipping: {additional_delivery_dates: ['2027-01-05'], tax: 25},
  ...more,
});
/**
 * Both store deliveries are allowed here, so a test that wants one to be unavailable changes the
 * cart or the store instead.
 */
const methods = [
  {code: 'payu_cc', title: 'Card', options: {has_ship_to_store: true, has_reserve_in_store: true}},
];

const locationService = {userLastLocation: null, getUserCoordinates: jest.fn()};
let setFavorite: ReturnType<typeof useGeneralState>['setFavoriteStore'];

/**
 * The setter of the favourite store is reachable only through a hook, so this wrapper hands it to
 * the tests.
 */
function Delivery() {
  const {setFavoriteStore} = useGeneralState();
  // Without a dependency list the effect runs after each render, which keeps the setter current.
  useEffect(() => {
    setFavorite = setFavoriteStore;
  });
  return <CartDeliveryScreen />;
}

/**
 * Waiting inside `act` lets React apply the state changes that the answers cause before the next
 * check.
 */
const settle = () => act(untilIdle);
const press = async (testId: string) => {
  act(() => fireEvent.press(screen.getByTestId(testId)));
  await settle();
};
const choose = (name: string) => press(`Checkout/Option/${name}`);
/**
 * A missing accessibility state counts as enabled.
 */
const canGoOn = () => !screen.getByTestId('Cart/Next').props.accessibilityState?.disabled;
const front = () => navigationRef.getCurrentRoute()?.name;
const message = () => screen.getByTestId('GeneralMessage').props.children;

async function open(
  ownCart: object,
  flags: FeatureFlags = {},
  stores: object[] = [shop],
  prepare?: (gateway: ReturnType<typeof scriptGateway>) => void,
) {
  // Without a user token the shopper is a guest, known only by the cart token.
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C1');
  // The position is refused in every test, so choosing a store has to work without it.
  locationService.getUserCoordinates.mockRejectedValue(new Error('refused'));
  publishServices({locationService} as unknown as ServiceRegistry);
  const gateway = scriptGateway({
    [ADDRESS]: {data: ownCart},
    [METHODS]: {paymentMethods: methods},
    'GET cms/regions': {regions: [{id: 5, name: 'Iasi', url_key: 'Iasi'}]},
  });
  // Runs before rendering, for answers that must already be held when the screen sends its first
  // requests.
  prepare?.(gateway);
  const store = createAppStore();
  store.dispatch(updateCartSuccess({cart: ownCart as never}));
  store.dispatch(getStoresSuccess(stores as never));
  // An empty screen for the routes of which only the name is checked.
  const Elsewhere = () => null;
  renderScreen(Delivery, {
    name: 'CartDeliveryScreen',
    store,
    flags,
    otherScreens: {CartBillingScreen, CartPaymentMethodsScreen: Elsewhere, Tab: Elsewhere},
  });
  await settle();
  // Bodies of the address requests in the order they were sent, so the last entry is the latest.
  const posted = () => gateway.requests.filter(({name}) => name === ADDRESS).map(({body}) => body as object);
  return {gateway, store, posted};
}

let reported: jest.SpyInstance;

beforeEach(() => {
  // The spy records the events and still lets them through; it is removed after each test so that
  // calls don't add up.
  reported = jest.spyOn(events, 'reportEvent');
});
afterEach(() => jest.restoreAllMocks());

test('two presses send the delivery and the invoice once, and open the payment', async () => {
  const {gateway, posted} = await open(cart());
  // Opening the step may post an address too, so only requests after this point are compared.
  const before = posted().length;
  // The held answer keeps the first press under way while the second one arrives. Without it, the
  // second press would meet a step that had already finished.
  const answer = gateway.hold(ADDRESS);
  await press('Cart/Next');
  await press('Cart/Next');
  await act(() => answer.answer({data: cart()}));
  // The delivery (`address_type` 2) goes before the invoice (1). `home` has no `zip_code`, so the
  // 000000 is filled in on the way.
  expect(posted().slice(before)).toEqual([
    expect.objectContaining({address_type: 2, street: home.street}),
    expect.objectContaining({address_type: 1, zip_code: '000000'}),
  ]);
  expect(front()).toBe('CartPaymentMethodsScreen');
  expect(reported.mock.calls.map(([name]) => name)).toEqual(['begin_checkout', 'add_shipping_info']);
});

// The button stays enabled in both cases: the press has to tell what is missing, in a message,
// before any request leaves.
test.each([
  ['a phone number', {shipping_address: {...home, telephone: ''}}, /numarul de telefon/],
  ['somebody to bill', {billing_address: null}, /adresa de facturare/],
])('without %s nothing is sent', async (_, missing, text) => {
  const {posted} = await open(cart(missing));
  const before = posted().length;
  await press('Cart/Next');
  expect(message()).toMatch(text);
  expect([posted().length, front()]).toEqual([before, 'CartDeliveryScreen']);
});

test('a refused address stays to be changed, with the shop’s reason', async () => {
  const {gateway} = await open(cart());
  gateway.fail(ADDRESS, 400, {message: 'Nu livram aici.'});
  await press('Cart/Next');
  expect([message(), front()]).toEqual(['Nu livram aici.', 'CartDeliveryScreen']);
  // The same button has to work again after the refusal, so a failure must not leave the step
  // locked.
  gateway.answer(ADDRESS, {data: cart()});
  await press('Cart/Next');
  expect(front()).toBe('CartPaymentMethodsScreen');
});

test('a cart that was emptied elsewhere leads back to the cart', async () => {
  const {gateway} = await open(cart());
  // The answer to a change of address brings a whole cart; here it comes back without items.
  gateway.answer(ADDRESS, {data: cart({cart_items: {}})});
  await act(() => chooseDeliveryAddress({...home, customer_type: 1}));
  await settle();
  expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'Tab', params: {screen: 'BasketTab'}});
});

test('planned delivery needs a day, and can be dropped again', async () => {
  await open(cart());
  await press('Delivery/Planned');
  // Ticked with no day chosen, the step is blocked; the second press takes the tick away and opens
  // it again.
  expect(canGoOn()).toBe(false);
  await press('Delivery/Planned');
  expect(canGoOn()).toBe(true);

  // This cart already has a day, so here the press must also remove it from the cart, by posting a
  // null date.
  const planned = cart({
    planned_shipping: {additional_delivery_dates: ['2027-01-05'], delivery_date: '2027-01-05'},
  });
  const {posted} = await open(planned);
  expect(screen.getByText('05 Ianuarie')).toBeVisible();
  await press('Delivery/Planned');
  expect(posted().at(-1)).toMatchObject({delivery_date: null});
  expect(screen.queryByText('05 Ianuarie')).toBeNull();
});

test('a way that the cart does not offer can not be chosen', async () => {
  const {store} = await open(cart({available_stores: []}), {abroadDelivery: true});
  // The two are the reservation, as no store has the goods, and the delivery to Europe, which this
  // cart isn't marked for. Delivery to a store stays available.
  expect(screen.getAllByText('Indisponibila')).toHaveLength(2);
  await choose('Rezervare in magazin');
  await choose('Livrare in Europa');
  expect(store.getState().cartSelection.deliveryMethod.type).toBe('internal');
});

test('no delivery is called unavailable until that is known', async () => {
  let answer: ReturnType<ReturnType<typeof scriptGateway>['hold']>;
  await open(cart({available_stores: []}), {}, [shop], gateway => {
    // The methods are requested as the step opens, so the answer has to be held before that.
    answer = gateway.hold(METHODS);
  });
  expect(screen.queryByText('Indisponibila')).toBeNull();
  await act(() => answer.answer({paymentMethods: methods}));
  // One instead of two, because without the `abroadDelivery` flag Europe isn't offered at all.
  expect(screen.getAllByText('Indisponibila')).toHaveLength(1);
});

test('the favourite store is taken at once; without one the shopper is asked, whatever becomes of the position', async () => {
  const {gateway, posted} = await open(cart());
  // The answer names the way that is about to be chosen, so the cart that comes back agrees with
  // the choice.
  gateway.answer(ADDRESS, {data: cart({shipping_method: 'ship_to_store'})});
  act(() => setFavorite({storeId: 1, storeName: 'Copou'}));
  await choose('Livrare in magazin');
  // The favourite has id 1, but 101, its `erp_id`, is what gets posted.
  expect(posted().at(-1)).toMatchObject({store_location_id: 101, same_as_shipping: false});
  expect(screen.getByText('magazin favorit')).toBeVisible();

  gateway.answer(ADDRESS, {data: cart({shipping_method: 'reservation'})});
  act(() => setFavorite(null));
  await choose('Rezervare in magazin');
  // The way alone isn't enough: without a favourite, the step stays blocked until a store has been
  // picked and applied.
  expect(canGoOn()).toBe(false);
  await act(() => new Promise(resolve => setTimeout(resolve, 450)));
  await settle();
  await press('Stores/Select');
  act(() => fireEvent.press(screen.getByText('Aplica')));
  await settle();
  expect(posted().at(-1)).toMatchObject({store_location_id: 101, customer_type: 1, same_day: false});
  expect(canGoOn()).toBe(true);
});

const abroad = {...home, customer_type: 1 as const, street: 'Rue 3', zip_code: '75001', country_code: 'FR'};
/**
 * The carrier as the cart remembers it, at 90; the tests offer the same name at another price or
 * not at all.
 */
const oldOffer = {productName: 'Economic', price: {price: 90}};
/**
 * A cart already sent abroad with `oldOffer`, which is named both on the address and on the cart
 * itself, while `offers` are the carriers to be had now.
 */
const sentAbroad = (...offers: object[]) => ({
  shipping_method: 'abroad_delivery',
  shipping_address: {...abroad, delivery_method_options: oldOffer},
  shipping_method_option: oldOffer,
  abroad_delivery_options: offers,
  available_for_abroad_delivery: true,
});

// Each cart holds a choice that doesn't fit what is on offer: the store has
// `customer_ship_to_store` false, the address is in Cluj while store 101 serves only IS, or the
// carrier is Economic while only Express is listed. The third column changes the store.
test.each<[string, object, object]>([
  [
    'a store that takes no deliveries',
    {shipping_method: 'ship_to_store', shipping_address: {store_location_id: 101}},
    {customer_ship_to_store: false},
  ],
  [
    'an address outside of the store’s counties',
    {
      shipping_method: 'regional_delivery',
      shipping_address: {...home, region: 'Cluj', warehouse_id: 101},
      eligible_shipping_regions: {101: ['IS']},
    },
    {},
  ],
  ['a carrier that is gone', sentAbroad({productName: 'Express'}), {}],
])('nobody goes on with %s, which the cart still has', async (_, inCart, ofStore) => {
  await open(cart(inCart), {abroadDelivery: true}, [{...shop, ...ofStore}]);
  expect(canGoOn()).toBe(false);
});

test.each([
  ['', oldOffer],
  [' that only the cart’s address names', null],
])('a carrier%s is sent at its present price', async (_, shipping_method_option) => {
  // The remembered Economic costs 90 and the listed one 99. They are matched by name, and the
  // listed one must be sent.
  const offer = {productName: 'Economic', price: {price: 99}};
  const {posted} = await open(cart({...sentAbroad(offer), shipping_method_option}), {abroadDelivery: true});
  const before = posted().length;
  await press('Cart/Next');
  expect(posted()[before]).toMatchObject({street: abroad.street, delivery_method_options: offer});
});

test('a list of stores that comes late brings the cart’s own store, not the favourite', async () => {
  const another = {...shop, id: 2, erp_id: 102, name: 'Tudor'};
  const toStore = cart({shipping_method: 'ship_to_store', shipping_address: {store_location_id: 102}});
  // With no stores loaded, number 102 can't be matched yet. The favourite is set in this gap and
  // must not take the place of the cart's own store.
  const {store} = await open(toStore, {}, []);
  act(() => setFavorite({storeId: 1, storeName: 'Copou'}));
  act(() => void store.dispatch(getStoresSuccess([shop, another] as never)));
  await settle();
  expect(screen.getByTestId('Delivery/Store')).toHaveTextContent(/^TUDOR/);
});

test('another address abroad hides the carriers of the one before until its own are known', async () => {
  const withCarriers = (productName: string) =>
    cart({
      shipping_method: 'abroad_delivery',
      shipping_address: abroad,
      available_for_abroad_delivery: true,
      abroad_delivery_options: [{productName}],
    });
  const {gateway} = await open(withCarriers('Economic'), {abroadDelivery: true});
  // Held to look at the time between the choice of the new address and the arrival of its
  // carriers.
  const answer = gateway.hold(ADDRESS);
  act(() => void chooseDeliveryAddress({...abroad, street: 'Rue 4'}));
  await settle();
  expect(screen.queryByText('Economic')).toBeNull();
  await act(() => answer.answer({data: withCarriers('Express')}));
  expect(screen.getByText('Express')).toBeVisible();
});

test('with a step of its own the invoice follows the delivery, and a company needs its fiscal code', async () => {
  const {store} = await open(cart({billing_address: null}), {billingScreen: true});
  await press('Cart/Next');
  expect(front()).toBe('CartBillingScreen');
  // The cart has nobody to bill, so the delivery address is taken over as the invoice address.
  expect(store.getState().cartSelection.billingMethod.address).toMatchObject({street: home.street});

  // The delivery step stays mounted beneath the billing step, so the last button found is the one
  // in front.
  const next = () => screen.getAllByTestId('Cart/Next').at(-1)!;
  const isOpen = () => !next().props.accessibilityState?.disabled;
  act(() => void store.dispatch(updateBillingAddress({...company, company_fiscal_code: ''} as never)));
  expect(isOpen()).toBe(false);
  act(() => void store.dispatch(updateBillingAddress(company as never)));
  expect(isOpen()).toBe(true);
  act(() => fireEvent.press(next()));
  await settle();
  expect(front()).toBe('CartPaymentMethodsScreen');
});

test.each([
  ['is preselected', undefined, 'Str. Tarzie 2'],
  ['doesn’t replace one that was chosen meanwhile', home, home.street],
])('a default address that loads after the step has opened %s', async (_, chosen, street) => {
  const {store} = await open(cart({shipping_address: null, billing_address: null}));
  if (chosen) {
    act(() => void store.dispatch(updateDeliveryAddress(chosen as never)));
  }
  // One address is the default for both delivery and billing, so a single late answer can fill
  // both.
  const late = {...home, id: 9, street: 'Str. Tarzie 2', default_shipping: true, default_billing: true};
  act(() => void store.dispatch(getAddressesSuccess([late as never])));
  await settle();
  // Billing takes the late address in both rows, since only a delivery address was chosen
  // meanwhile.
  expect(store.getState().cartSelection).toMatchObject({
    deliveryMethod: {address: {street}},
    billingMethod: {address: {street: late.street}},
  });
});

test('a default address that loads after the billing step of virtual goods has opened is preselected', async () => {
  const {store} = await open(cart({virtual: true, billing_address: null}), {billingScreen: true});
  // `open` renders the delivery step, so the test goes on to billing by itself.
  act(() => navigationRef.navigate('CartBillingScreen'));
  await settle();
  const next = () => screen.getAllByTestId('Cart/Next').at(-1)!;
  expect(next()).toBeDisabled();
  act(() => void store.dispatch(getAddressesSuccess([{...home, id: 9, default_billing: true} as never])));
  await settle();
  expect(next()).toBeEnabled();
});
