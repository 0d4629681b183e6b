/*
 * Runs the whole cart screen against a scripted gateway, so the tests cover what the shopper sees
 * together with the requests that are sent. `openCart` prepares the token, the services and the
 * answers and renders the screen; the tests then change the script between presses. Whatever
 * starts a request is followed by `settle`, or the expectations would meet an unfinished state.
 */
import {StackActions} from '@react-navigation/native';
import {act, fireEvent, screen, within} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {View} from 'react-native';

import {requestCache} from '@/features/requests/requestCache';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import {navigationRef} from '@/navigation/navigate';
import {appStorage} from '@/platform/storage';
import {getStoresInfoState} from '@/state/selectors';
import {renderScreen} from '@/testing/renderScreen';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import * as cartEvents from '@/tracking/cartEvents';

import {CartScreen} from './CartScreen';

// The replacement renders its children directly while visible, without the real modal's behaviour.
jest.mock('@/components/BottomModal/BottomModal', () => ({
  BottomModal: ({visible, children}: {visible: boolean; children: ReactNode}) => (visible ? children : null),
}));

/**
 * The names have to match the requests exactly, method and query included, as the script is looked
 * up by them.
 */
const CART = 'GET checkout/cart?collect_totals=1';
const CHANGE = 'PUT checkout/cart/item';

/**
 * The seller's id doubles as the line's id, so a cart can hold one such line per seller.
 */
const line = (sku: string, seller_id: number, quantity: number) => ({
  id: seller_id,
  sku,
  name: `Produs ${sku}`,
  seller_id,
  seller_name: `Magazin ${seller_id}`,
  quantity,
  selling_price: 10,
  base_price: 10,
  total: 10 * quantity,
});
/**
 * Line A has the given quantity and line B is always one piece, both at 10 each. A quantity of 2
 * therefore makes a total of 30.
 */
const cartWith = (quantity: number, messages: unknown[] = []) => ({
  token: 'C1',
  total: 10 * quantity + 10,
  sub_total: 10 * quantity + 10,
  cart_items: {A_1: line('A', 1, quantity), B_5: line('B', 5, 1)},
  sub_totals: {1: 10 * quantity, 5: 10},
  totals: {1: 10 * quantity, 5: 10},
  messages,
});

const settle = () => act(untilIdle);
/**
 * Takes the first match, which is the line of product A when a button exists on several lines.
 */
const press = (id: string) => act(() => fireEvent.press(screen.getAllByTestId(id)[0]));
const quantity = () => screen.getAllByTestId('Cart/Quantity')[0];

/**
 * The token has to be stored before rendering, because the first read of the cart starts with the
 * screen.
 */
async function openCart(script: {[request: string]: unknown}) {
  appStorage.set('cartToken', 'C1');
  // Just the one service is published; the cast hides that the registry is incomplete.
  publishServices({vendorsService: new VendorService()} as ServiceRegistry);
  const gateway = scriptGateway(script);
  // The second screen gives a test somewhere to go, so that it can come back to the cart.
  renderScreen(CartScreen, {otherScreens: {HomeScreen: View}});
  await settle();
  return gateway;
}

// Undoes the spies, among them the one that keeps the request cache from being cleared.
afterEach(() => jest.restoreAllMocks());

test('a cart that could not be read is never called empty, and nothing in it waits for its sellers', async () => {
  // With an empty script the first read of the cart fails.
  const gateway = await openCart({});
  expect(screen.queryByText('Cosul tau de cumparaturi este gol')).toBeNull();
  gateway.answer(CART, {cart: cartWith(1)});
  await press('LoadFailure/Retry');
  await settle();
  // The sellers of both lines are asked for in one request.
  expect(gateway.names()).toContain('GET cms/sellers/?filter=id:1&filter=id:5');
  expect(screen.getByText('Produse vandute de Magazin 5')).toBeVisible();
  expect(screen.getAllByTestId('Cart/SellerTotal')).toHaveLength(2);

  // The quantity is 1, so the minus removes the line and sends a DELETE instead of a change.
  gateway.answer('DELETE checkout/cart/item', {cart: {token: 'C1', cart_items: {}}});
  await press('Cart/Minus');
  await settle();
  expect(screen.getByText('Cosul tau de cumparaturi este gol')).toBeVisible();
});

test('a cart that has expired is empty, also when it was shown before, until the shop finds it', async () => {
  const gateway = await openCart({[CART]: {cart: cartWith(1)}});
  // Both requests have to fail: the press sends the change, and a later read must not bring the
  // cart back.
  gateway.fail(CART, 404, {message: 'Cosul nu exista'});
  gateway.fail(CHANGE, 404, {message: 'Cosul nu exista'});
  await press('Cart/Plus');
  await settle();
  expect(screen.getByText('Cosul tau de cumparaturi este gol')).toBeVisible();
  expect(screen.queryByTestId('LoadFailure/Retry')).toBeNull();

  gateway.answer(CART, {cart: cartWith(1)});
  // Leaving and returning triggers the new attempt that the screen makes when it has no cart.
  await act(async () => navigationRef.dispatch(StackActions.push('HomeScreen')));
  await act(async () => navigationRef.goBack());
  await settle();
  expect(quantity()).toBeVisible();
});

test('two quick presses are one piece more; a refusal brings the message and the cart as it is', async () => {
  const gateway = await openCart({[CART]: {cart: cartWith(1)}});
  // The answer is held back, so the second press comes while the first change is still on its way.
  const change = gateway.hold(CHANGE);
  await press('Cart/Plus');
  await press('Cart/Plus');
  await settle();
  expect(screen.getByTestId('Cart/Busy')).toBeVisible();
  await act(() => change.answer({cart: cartWith(2)}));
  expect(quantity()).toHaveTextContent('2 buc');
  expect(within(screen.getByTestId('Cart/Total')).getByText('30,')).toBeVisible();
  // One request for two presses shows that the second was dropped and not queued.
  expect(gateway.names().filter(name => name === CHANGE)).toHaveLength(1);

  // The refusal carries a cart of its own, with quantity 1, and that replaces the 2 on the screen.
  gateway.fail(CHANGE, 400, {message: 'Stoc insuficient', cart: cartWith(1)});
  await press('Cart/Plus');
  await settle();
  expect(screen.getByTestId('GeneralMessage')).toHaveTextContent('Stoc insuficient');
  expect(quantity()).toHaveTextContent('1 buc');
  expect(screen.queryByTestId('Cart/Busy')).toBeNull();
});

test('a closed message stays away until the shop says it again; a reorder tells what is missing', async () => {
  // The messages come in different shapes: an object with a level, a plain string, and an object
  // without a text.
  const messages = [{message: 'Pret schimbat', level: 4}, 'Produsul X nu este disponibil', {level: 1}];
  const cart = cartWith(1, messages);
  const service = {
    sku: 'S',
    name: 'Montaj',
    price: 5,
    category: 'install',
    messages: [{message: 'Ultima zi'}],
  };
  // A service attached to a line brings its own message, which has to appear among those of the
  // cart.
  Object.assign(cart.cart_items.A_1, {child_items: [service]});
  const gateway = await openCart({[CART]: {cart}});
  expect(screen.getByText('Produsul X nu este disponibil')).toBeVisible();
  // Closing shortens the list, so the first button is pressed until none is left.
  while (screen.queryAllByTestId('CartMessage/Close').length > 0) {
    await press('CartMessage/Close');
  }
  expect(screen.queryByText('Pret schimbat')).toBeNull();
  // The refusal sends the same cart again, and its messages count as said anew although their
  // texts haven't changed.
  gateway.fail(CHANGE, 400, {message: 'Stoc insuficient', cart});
  await press('Cart/Plus');
  await settle();
  expect(screen.getByText('Pret schimbat')).toBeVisible();
  expect(screen.getByText('Ultima zi')).toBeVisible();
});

test('a pull reports the view of the cart once more, also when nothing has changed', async () => {
  const report = jest.spyOn(cartEvents, 'setFirebaseViewCart').mockImplementation();
  await openCart({[CART]: {cart: cartWith(1)}, [CHANGE]: {cart: cartWith(2)}});
  expect(report).toHaveBeenCalledTimes(1);
  // Calls the handler directly, as a pull can't be performed here. The control is found by its
  // `refreshing` value, which is always false.
  await act(async () => screen.UNSAFE_getByProps({refreshing: false}).props.onRefresh());
  await settle();
  expect(report).toHaveBeenCalledTimes(2);
  await press('Cart/Plus');
  await settle();
  // A changed quantity is not another view of the cart.
  expect(report).toHaveBeenCalledTimes(2);
});

test('the checkout has its stores also after a restart, which replaces the store but not the cached answers', async () => {
  scriptGateway({'GET cms/stores': {stores: [{id: 1, name: 'Pipera'}]}});
  renderScreen(CartScreen);
  await settle();
  screen.unmount();
  // With `clear` silenced, the answers cached by the first render survive into the second one.
  jest.spyOn(requestCache, 'clear').mockImplementation();
  const store = renderScreen(CartScreen);
  await settle();
  // The new store has to receive the stores although their answer was already cached.
  expect(getStoresInfoState(store.getState())).toHaveLength(1);
});
