import {onlineManager} from '@tanstack/react-query';

import * as messages from '@/components/GeneralMessage/GeneralMessageProvider';
import {publishServices, type ServiceRegistry} from '@/gateway/services/Services';
import {VendorService} from '@/gateway/services/VendorService';
import type {Cart} from '@/models/cart';
import {appStorage, secureStorage} from '@/platform/storage';
import {getSaveForLaterProducts, updateCartSuccess} from '@/state/cart/actions';
import {LONGEST_WAIT} from '@/state/cart/changeCart';
import type {SavedItemsAnswer} from '@/state/cart/types';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';
import * as tracking from '@/tracking/tracking';

import {addProduct} from './addProduct';
import {deleteProduct} from './deleteProduct';
import {addDonation} from './donation';
import {addProductService, type AddedService} from './lineServices';
import {setQuantity, stepQuantity} from './quantity';
import {moveToWishlistProductForToLater, saveProductForToLater} from './savedItems';

const CART = 'GET checkout/cart?collect_totals=1';
const ADD = 'POST checkout/cart/item';
const CHANGE = 'PUT checkout/cart/item';

const holding = (a: number, b = 1) =>
  ({
    token: 'C1',
    total: 1,
    sub_total: 1,
    cart_items: {A_1: {sku: 'A', seller_id: 1, quantity: a}, B_1: {sku: 'B', seller_id: 1, quantity: b}},
    bundle_items: {P_5: {id: 'P', seller_id: 5, quantity: 1, products: []}},
  }) as unknown as Cart;
const a = {sku: 'A', seller_id: 1};
const b = {sku: 'B', seller_id: 1};
const pack = {sku: 'P', seller_id: 5, bundleId: 'P'};

let gateway: ReturnType<typeof scriptGateway>;
let store: ReturnType<typeof createAppStore>;
let shown: jest.SpyInstance;
const busy = () => store.getState().cartInfo.cartItemLoading;
const sent = () => gateway.requests.filter(({name}) => name !== CART).map(({name, body}) => [name, body]);

beforeEach(async () => {
  await secureStorage.removeItem('userToken');
  appStorage.set('cartToken', 'C1');
  gateway = scriptGateway();
  store = createAppStore();
  store.dispatch(updateCartSuccess({cart: holding(1)}));
  shown = jest.spyOn(messages, 'addMessage').mockImplementation();
});

afterEach(() => jest.restoreAllMocks());

test('a line is busy until its own answer is there; the next press starts from its new quantity', async () => {
  const first = gateway.hold(CHANGE);
  void stepQuantity(a, 1);
  void stepQuantity(b, 1);
  void stepQuantity(a, 1);
  await untilIdle();
  expect(busy()).toEqual(['A', 'B']);
  const second = gateway.hold(CHANGE);
  await first.answer({cart: holding(2)});
  expect(busy()).toEqual(['B']);
  void stepQuantity(a, 1);
  gateway.answer(CHANGE, {cart: holding(3, 2)});
  await second.answer({cart: holding(2, 2)});
  expect(busy()).toEqual([]);
  expect(sent().map(([, body]) => body)).toEqual([
    {...a, quantity: 2},
    {...b, quantity: 2},
    {...a, quantity: 3},
  ]);
});

test.each([
  [
    'a piece more of a pack',
    () => stepQuantity(pack, 1),
    'PATCH checkout/cart/bundle',
    {bundle_id: 'P', seller_id: 5, quantity: 2},
  ],
  [
    'the last pack',
    () => stepQuantity(pack, -1),
    'DELETE checkout/cart/bundle',
    {bundle_id: 'P', seller_id: 5},
  ],
  ['the last piece', () => stepQuantity(a, -1), 'DELETE checkout/cart/item', a],
  ['a typed quantity', () => setQuantity(a, 7), CHANGE, {...a, quantity: 7}],
  ['the quantity that it has', () => setQuantity(a, 1), undefined, undefined],
])('%s', async (_, change, request, body) => {
  await change();
  expect(sent()).toEqual(request ? [[request, body]] : []);
});

const service = (sku: string): AddedService => ({
  sku,
  parent_item_id: 1,
  seller_id: 1,
  quantity: 1,
  productSku: 'A',
});

const donated = () => ({...holding(1), donation: {sku: 'D'}}) as unknown as Cart;

test.each<[string, () => Promise<unknown>, Cart]>([
  ['a piece more', () => stepQuantity(a, 1), holding(2)],
  ['a service', () => addProductService([service('W1')]), holding(2)],
  ['a line saved for later', () => saveProductForToLater(1, 11, 'A'), {...holding(1), cart_items: {}}],
  ['a donation', () => addDonation(50, undefined), donated()],
])('%s without an answer is reported, unless the cart shows that it was made', async (_, change, made) => {
  await change();
  expect(shown.mock.calls).toEqual([[expect.stringMatching(/^Magazinul nu a raspuns/)]]);
  gateway.answer(CART, {cart: made});
  await change();
  expect(shown).toHaveBeenCalledTimes(1);
});

test('a second service without an answer is reported, though the first has changed the line', async () => {
  const first = gateway.hold(ADD);
  const added = addProductService([service('W1'), service('W2')]);
  await untilIdle();
  gateway.fail(ADD);
  await first.answer({cart: holding(2)});
  gateway.answer(CART, {cart: holding(2)});
  await added;
  expect(shown.mock.calls).toEqual([[expect.stringMatching(/^Magazinul nu a raspuns/)]]);
});

test('after a refused service the rest is not sent, and the line is free again', async () => {
  gateway.answer(ADD, {cart: holding(1), messages: ['Serviciu adaugat']});
  expect(await addProductService([service('W1'), service('W2')])).toBe('Serviciu adaugat');
  expect(await addProductService([])).toBeUndefined();
  gateway.fail(ADD, 400, {message: 'Serviciu indisponibil'});
  await addProductService([service('W3'), service('W4')]);
  expect(sent().map(([, body]) => (body as AddedService).sku)).toEqual(['W1', 'W2', 'W3']);
  expect(shown.mock.calls).toEqual([['Serviciu indisponibil']]);
  expect(busy()).toEqual([]);
});

test('a saved item that has become a favourite without an answer is not reported', async () => {
  store.dispatch(getSaveForLaterProducts({data: {items: [{sku: 'S'}]}} as SavedItemsAnswer));
  gateway.answer('GET checkout/cart/saved_item', {data: {items: []}});
  await moveToWishlistProductForToLater(1, 11, 'S');
  expect(shown).not.toHaveBeenCalled();
});

test('saved items are read again after each move, and after a removal from their list', async () => {
  const SAVED = 'GET checkout/cart/saved_item';
  const saved = {data: {items: [{sku: 'A'}]}};
  gateway.answer('PATCH checkout/cart/item/save', {cart: holding(1), messages: ['Produs salvat']});
  gateway.answer('DELETE checkout/cart/item', {cart: holding(1)});
  gateway.answer(SAVED, saved);
  await saveProductForToLater(1, 11, 'A');
  expect(shown).toHaveBeenCalledWith('Produs salvat', 'success');
  expect(store.getState().cartInfo.saveForLaterProducts).toMatchObject(saved);
  await deleteProduct(a, null, true);
  expect(gateway.names().filter(name => name === SAVED)).toHaveLength(2);
  expect(busy()).toEqual([]);
});

const topUp = (id: number, selling_price: number, phone_number: string, isCode = false) => ({
  id,
  sku: 'T',
  seller_id: 1,
  selling_price,
  additional_data: {
    zivuzer: {
      name: 'credit',
      phone_number,
      category_type: isCode ? ('CASHUP_PINPRINTING' as const) : ('DIRECT_RECHARGE' as const),
    },
  },
});

test.each([
  [
    'of the same value gets its phone number',
    topUp(1, 50, '0711'),
    [['PATCH checkout/cart/item', {id: 1, phone_number: '0722'}]],
    0,
  ],
  ['of another value is reported', topUp(1, 75, '0711'), [], 1],
  ['that is a code is reported', topUp(1, 50, '', true), [], 1],
])(
  'the shop deletes another top-up of the operator than the pressed one: one %s',
  async (_, pressed, patches, told) => {
    const other = topUp(2, 50, '0722');
    store.dispatch(
      updateCartSuccess({cart: {...holding(1), cart_items: {T_1: pressed, T_1_2: other}} as never}),
    );
    gateway.answer('DELETE checkout/cart/item', {cart: {...holding(1), cart_items: {T_1: pressed}}});
    gateway.answer('PATCH checkout/cart/item', {cart: holding(1)});
    await deleteProduct(pressed);
    expect(sent().slice(1)).toEqual(
      patches.map(([request, body]) => [request, expect.objectContaining(body as object)]),
    );
    expect(shown).toHaveBeenCalledTimes(told);
  },
);

test('an addition without an answer says what is going on', async () => {
  gateway.hold(ADD);
  jest.useFakeTimers({doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick']});
  const added = addProduct({sku: 'A', seller_id: 1, quantity: 1});
  await jest.advanceTimersByTimeAsync(LONGEST_WAIT + 10);
  jest.useRealTimers();
  expect(await added).toBeUndefined();
  expect(shown.mock.calls).toEqual([[expect.stringMatching(/^Magazinul raspunde greu/), 'info']]);
});

test('no message is shown while the device is offline, because the app has one already', async () => {
  jest.spyOn(onlineManager, 'isOnline').mockReturnValue(false);
  expect(await addProduct({...a, quantity: 1})).toBeUndefined();
  expect(await stepQuantity(a, 1)).toBeUndefined();
  expect(shown).not.toHaveBeenCalled();
});

test('an addition is reported to analytics also when the name of its seller is unknown', async () => {
  const report = jest.spyOn(tracking, 'trackProductAddToCart').mockImplementation();
  publishServices({vendorsService: new VendorService()} as ServiceRegistry);
  gateway.answer(ADD, {cart: holding(2)});
  await addProduct({...a, quantity: 1}, {place: {location: 'product', contentGroup: 'product'}});
  await untilIdle();
  expect(report).toHaveBeenCalledWith(
    expect.objectContaining({payload: expect.objectContaining({sku: 'A'})}),
    expect.anything(),
  );
});
