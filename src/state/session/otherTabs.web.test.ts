/*
 * Tests what a tab does when another one changes the customer token or begins a cart in the
 * `localStorage` they share. The other tab is imitated by writing to that storage directly, and by
 * a dispatched `storage` event where this tab should hear of it. The import of the browser globals
 * stays first, so that they exist before the modules after it are evaluated.
 */
import '@/testing/browserGlobals';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {storeCustomerToken} from '@/gateway/storedTokens';
import {appRestart} from '@/platform/appRestart';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {changeCart} from '../cart/changeCart';
import {createAppStore} from '../store';

const ORDER = 'POST v2/checkout/order';
const ITEM = 'POST checkout/cart/item';

/**
 * The request is passed as a function, so `changeCart` decides when it is sent: of two calls in a
 * row, the second waits for the first.
 */
const add = () => changeCart(() => orvikAxiosInstance.post<object>('checkout/cart/item', {sku: 'A'}));
const restarted = jest.fn();

beforeEach(() => {
  restarted.mockClear();
  createAppStore();
  appRestart.onRestart(restarted);
});

test.each([
  ['another customer', 'T2'],
  ['nobody', undefined],
])('when another tab has signed in %s, nothing is sent for the customer before', async (_, token) => {
  // The order and the brands have answers here, so a rejection below comes from the changed token.
  const gateway = scriptGateway({[ORDER]: {}, [ITEM]: {cart: {token: 'C1'}}, 'GET catalog/brands': {}});
  await storeCustomerToken('T1');
  await orvikAxiosInstance.get('catalog/brands');
  const first = gateway.hold(ITEM);
  // Catching at once turns a rejection into a value that can be compared, and leaves no promise
  // rejected without a handler.
  const changes = [add(), add()].map(change => change.catch(() => 'dropped'));
  await untilIdle();

  // Another tab writes to the shared storage.
  if (token) {
    window.localStorage.setItem('userToken', token);
  } else {
    window.localStorage.removeItem('userToken');
  }
  const requests = [
    orvikAxiosInstance.post('v2/checkout/order', {}),
    orvikAxiosInstance.get('catalog/brands'),
  ];
  expect(await Promise.all(requests.map(request => request.catch(() => 'dropped')))).toEqual([
    'dropped',
    'dropped',
  ]);
  // Two requests notice the change, but the app restarts once.
  expect(restarted).toHaveBeenCalledTimes(1);
  await first.answer({cart: {token: 'C1'}});
  expect(await Promise.all(changes)).toEqual(['dropped', 'dropped']);
  // The first item went out before the change. The second, still waiting behind it, and the order
  // were never sent.
  expect(gateway.names().filter(name => name.startsWith('POST'))).toEqual([ITEM]);

  await orvikAxiosInstance.get('catalog/brands');
  expect(gateway.requests.at(-1)?.headers.get('X-Customer-Token')).toBe(token);
  expect(restarted).toHaveBeenCalledTimes(1);
});

test('a tab starts over as soon as it hears of the change', async () => {
  await storeCustomerToken('T1');
  window.localStorage.setItem('userToken', 'T2');
  // A browser fires `storage` only in the other tabs, not in the one that writes, so the test
  // dispatches it.
  window.dispatchEvent(new StorageEvent('storage', {key: 'userToken'}));
  await untilIdle();
  expect(restarted).toHaveBeenCalledTimes(1);
});

test('two tabs that begin a cart at the same time share it', async () => {
  window.localStorage.clear();
  // Lets the tab take in the emptied storage first, so that a token left by an earlier test
  // doesn't count as a change below.
  window.dispatchEvent(new StorageEvent('storage', {key: 'userToken'}));
  await untilIdle();
  const gateway = scriptGateway({[ITEM]: {cart: {token: 'C1'}}});
  let release = () => undefined as void;
  const otherTab = new Promise<void>(resolve => (release = resolve));
  // Grants the lock only after `release()`, as if the other tab held it until then.
  const locks = {request: async (_: string, task: () => Promise<unknown>) => otherTab.then(task)};
  Object.defineProperty(navigator, 'locks', {value: locks, configurable: true});

  const change = add();
  await untilIdle();
  expect(gateway.names()).toEqual([]);
  // The other tab stores its cart before it gives up the lock. This tab must read the token after
  // getting the lock, or it would begin a second cart.
  window.localStorage.setItem('velmarStorage.cartToken', 'C1');
  release();
  await change;
  expect(gateway.requests[0].headers.get('X-Cart-Token')).toBe('C1');
});

test('a browser that refuses locks doesn’t keep anybody from shopping', async () => {
  window.localStorage.clear();
  window.dispatchEvent(new StorageEvent('storage', {key: 'userToken'}));
  await untilIdle();
  const gateway = scriptGateway({[ITEM]: {cart: {token: 'C1'}}});
  // Rejects without ever running the task, so the item must be sent without a lock, and once.
  const locks = {request: () => Promise.reject(new DOMException('Access is denied', 'SecurityError'))};
  Object.defineProperty(navigator, 'locks', {value: locks, configurable: true});
  await add();
  expect(gateway.names()).toEqual([ITEM]);
});
