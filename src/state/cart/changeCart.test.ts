import {type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig} from 'axios';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Cart, CartAnswer} from '@/models/cart';
import {appStorage, secureStorage} from '@/platform/storage';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {logOutUserStart} from '../session/actions';
import {createAppStore} from '../store';
import {updateCartStart, updateCartSuccess} from './actions';
import {changeCart, LONGEST_WAIT} from './changeCart';

const CART = 'GET checkout/cart?collect_totals=1';
const ITEM = 'POST checkout/cart/item';
const QUANTITY = 'PUT checkout/cart/item';

const add = (sku: string, place = 'list') =>
  changeCart(() => orvikAxiosInstance.post<CartAnswer>('/checkout/cart/item', {sku, place}));
const setQuantity = (sku: string, quantity: number) =>
  changeCart(() => orvikAxiosInstance.put<CartAnswer>('/checkout/cart/item', {sku, quantity}));
const quantities = (lines: object = {}) => Object.values(lines).map(({sku, quantity}) => sku + quantity);
const cartOf = (token: string, total = 1) => ({token, total, sub_total: total}) as Cart;

let store: ReturnType<typeof createAppStore>;
const shownCart = () => store.getState().cartInfo.cart;

beforeEach(async () => {
  await secureStorage.removeItem('userToken');
  appStorage.remove('cartToken');
  store = createAppStore();
});

afterEach(() => jest.restoreAllMocks());

/** Mocks a backend with different delays for processing and responding. Guests without a token get a new cart. */
function unhurriedShop(seed: number) {
  let state = seed;
  const pause = () => {
    state = (state * 48271) % 2147483647;
    return new Promise(resolve => setTimeout(resolve, state % 6));
  };
  const carts: Record<string, Record<string, {sku: string; quantity: number}>> = {};

  orvikAxiosInstance.defaults.adapter = async (config: InternalAxiosRequestConfig) => {
    await pause();
    const token = String(config.headers.get('X-Cart-Token') ?? `C${Object.keys(carts).length + 1}`);
    const lines = {...carts[token]};
    const {sku, quantity} = JSON.parse(config.data ?? '{}');
    if (config.method === 'post') {
      lines[sku] = {sku, quantity: (lines[sku]?.quantity ?? 0) + 1};
    } else if (config.method === 'put') {
      lines[sku] = {sku, quantity};
    } else if (config.method === 'delete') {
      delete lines[sku];
    }
    carts[token] = lines;
    await pause();
    return {status: 200, statusText: '', headers: {}, config, data: {cart: {token, cart_items: lines}}};
  };
  return carts;
}

test.each([1, 2, 3, 4, 5, 6])(
  'quick changes and late reads end with the cart that the shop has (%i)',
  async seed => {
    const carts = unhurriedShop(seed);
    const remove = (sku: string) =>
      changeCart(() => orvikAxiosInstance.delete<CartAnswer>('/checkout/cart/item', {data: {sku}}));
    const changes = [add('A'), add('B')];
    await changes[0];
    store.dispatch(updateCartStart());
    changes.push(setQuantity('A', 2), add('C'), add('C'));
    await changes[2];
    store.dispatch(updateCartStart());
    changes.push(remove('B'), setQuantity('A', 3), add('D'));
    await Promise.all(changes);
    await new Promise(resolve => setTimeout(resolve, 20));

    expect(Object.keys(carts)).toEqual(['C1']);
    expect(quantities(carts.C1)).toEqual(['A3', 'C2', 'D1']);
    expect(quantities(shownCart()?.cart_items)).toEqual(['A3', 'C2', 'D1']);
  },
);

test("a guest's two first products go into one cart, also after a restart", async () => {
  const gateway = scriptGateway();
  const first = gateway.hold(ITEM);
  const changes = [add('A'), add('B')];
  await untilIdle();
  expect(gateway.names()).toEqual([ITEM]);
  gateway.answer(ITEM, {cart: cartOf('C1', 2)});
  await first.answer({cart: cartOf('C1')});
  await Promise.all(changes);
  expect(gateway.requests[1].headers.get('X-Cart-Token')).toBe('C1');
  expect(appStorage.getString('cartToken')).toBe('C1');
  expect(shownCart()).toEqual(cartOf('C1', 2));
});

test("a guest's late answer doesn't take the place of the customer's cart", async () => {
  const gateway = scriptGateway({[CART]: {cart: cartOf('CUSTOMER')}});
  const added = gateway.hold(ITEM);
  const change = add('A');
  await untilIdle();
  await secureStorage.setItem('userToken', 'T1');
  store.dispatch(updateCartStart());
  await untilIdle();
  await added.answer({cart: cartOf('GUEST')});
  await change;
  expect(shownCart()).toEqual(cartOf('CUSTOMER'));
  expect(appStorage.getString('cartToken')).toBe('CUSTOMER');
});

test('a read that a change has overtaken is dropped, and its spinners end', async () => {
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway({[ITEM]: {cart: cartOf('C1', 2)}});
  const read = gateway.hold(CART);
  store.dispatch(updateCartStart());
  await untilIdle();
  await add('A');
  await read.answer({cart: cartOf('C1', 1)});
  expect(shownCart()?.total).toBe(2);
  expect(store.getState().cartInfo.loadingCart).toBe(false);
});

test.each([
  ['without a cart', {}, 7, 1],
  ['with null', {cart: null}, undefined, 0],
])('an answer %s', async (_, answer, total, reads) => {
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway({[ITEM]: answer});
  store.dispatch(updateCartSuccess({cart: cartOf('C1', 7)}));
  await add('A');
  expect(shownCart()?.total).toBe(total);
  expect(gateway.names().filter(name => name === CART)).toHaveLength(reads);
});

test.each([
  ['a refusal that brings its cart', 400, {cart: cartOf('C1', 3)}, 3],
  ['a refusal without one', 400, {message: 'Produsul nu mai este in cos'}, 9],
  ['a failure on the way', 502, '', 9],
])('%s leaves the cart that the shop has', async (_, status, body, total) => {
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway({[CART]: {cart: cartOf('C1', 9)}});
  gateway.fail(QUANTITY, status, body);
  store.dispatch(updateCartSuccess({cart: cartOf('C1', 7)}));
  const shownAtFailure = await setQuantity('A', 2).catch(() => shownCart()?.total);
  expect(shownAtFailure).toBe(total);
});

test.each([
  ['the product begins a new one', 'C1', 'C2', 'C2'],
  ['its token stays while the shop refuses everything', undefined, undefined, 'C1'],
])('when a cart has expired, %s', async (_, expired, created, token) => {
  appStorage.set('cartToken', 'C1');
  store.dispatch(updateCartSuccess({cart: cartOf('C1', 7)}));
  orvikAxiosInstance.defaults.adapter = async config => {
    const isRefused = !expired || config.headers.get('X-Cart-Token') === expired;
    const response = {status: 404, statusText: '', headers: {}, config, data: {}};
    if (isRefused) {
      throw new AxiosError('', undefined, config, undefined, response);
    }
    return {...response, status: 200, data: {cart: cartOf('C2')}};
  };
  await add('A').catch(() => undefined);
  expect([shownCart()?.token, appStorage.getString('cartToken')]).toEqual([created, token]);
});

test('a cart that could not even be read after a lost answer is read once the shop can be reached', async () => {
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway();
  store.dispatch(updateCartSuccess({cart: cartOf('C1', 7)}));
  await setQuantity('A', 2).catch(() => undefined);
  expect(shownCart()?.total).toBe(7);
  gateway.answer(CART, {cart: cartOf('C1', 9)});
  gateway.answer('GET catalog/brands', {});
  await orvikAxiosInstance.get('catalog/brands');
  await untilIdle();
  expect(shownCart()?.total).toBe(9);
});

test('a change that hangs holds up the next one for a limited time, and what it did late is shown', async () => {
  appStorage.set('cartToken', 'C1');
  const gateway = scriptGateway({[CART]: {cart: cartOf('C1', 1)}, [QUANTITY]: {cart: cartOf('C1', 2)}});
  const hanging = gateway.hold(ITEM);
  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
  const added = add('A').catch((error: Error) => error.name);
  const changed = setQuantity('B', 2);
  await jest.advanceTimersByTimeAsync(LONGEST_WAIT - 1);
  expect(gateway.names()).toEqual([ITEM]);
  await jest.advanceTimersByTimeAsync(1);
  jest.useRealTimers();
  expect(await added).toBe('LateAnswerError');
  await changed;
  expect(gateway.names()).toEqual([ITEM, CART, QUANTITY]);

  gateway.answer(CART, {cart: cartOf('C1', 3)});
  await hanging.answer({cart: cartOf('C1', 1)});
  expect(shownCart()?.total).toBe(3);
});

test.each([
  ['is kept with its cart', [], ['A1']],
  ['joins what was bought meanwhile', ['B'], ['B1', 'A1']],
  ['is there once if it was bought again elsewhere in the app', ['A', 'B'], ['A1', 'B1']],
])("a guest's first product that the shop adds late %s", async (_, boughtMeanwhile, expected) => {
  const carts = unhurriedShop(1);
  const shop = orvikAxiosInstance.defaults.adapter as AxiosAdapter;
  let answerLate = () => {};
  orvikAxiosInstance.defaults.adapter = async config => {
    const answer = await shop(config);
    orvikAxiosInstance.defaults.adapter = shop;
    await new Promise<void>(resolve => (answerLate = resolve));
    return answer;
  };
  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
  const added = add('A').catch((error: Error) => error.name);
  await jest.advanceTimersByTimeAsync(LONGEST_WAIT + 100);
  jest.useRealTimers();
  expect(await added).toBe('LateAnswerError');
  await Promise.all(boughtMeanwhile.map(sku => add(sku, 'page')));
  answerLate();
  await new Promise(resolve => setTimeout(resolve, 50));

  expect(quantities(shownCart()?.cart_items)).toEqual(expected);
  expect(quantities(carts[appStorage.getString('cartToken') ?? ''])).toEqual(expected);
});

test('what waited for its turn at a sign-out is never sent', async () => {
  const gateway = scriptGateway();
  const first = gateway.hold(ITEM);
  const changes = [add('A'), setQuantity('B', 2)].map(change => change.catch(() => 'dropped'));
  await untilIdle();
  store.dispatch(logOutUserStart());
  await first.answer({cart: cartOf('C1')});
  expect(await Promise.all(changes)).toEqual(['dropped', 'dropped']);
  expect(gateway.names()).toEqual([ITEM]);
  expect(shownCart()).toBeNull();
});
