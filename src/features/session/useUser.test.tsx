import {act, renderHook} from '@testing-library/react-native';
import {Provider} from 'react-redux';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {secureStorage} from '@/platform/storage';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useUser} from './useUser';

const customer = {id: 7, email: 'ana@example.ro', first_name: 'Ana', last_name: '', telephone: ''};
const CUSTOMER = 'GET customer-management/customer';

async function signIn(script: {[request: string]: unknown}) {
  globalThis.platformCalls = [];
  await secureStorage.setItem('userToken', 'T1');
  const gateway = scriptGateway(script);
  const store = createAppStore();
  const {result} = renderHook(useUser, {
    wrapper: ({children}) => <Provider store={store}>{children}</Provider>,
  });
  const signedIn = await act(async () => {
    const read = await result.current.getCustomer();
    await untilIdle();
    return read;
  });
  const pushCalls = globalThis.platformCalls.filter(({service}) => service === 'push');
  return {gateway, store, signedIn, pushCalls: pushCalls.map(({call, args}) => [call, ...args])};
}

test.each([
  [
    'the main guid',
    [
      {guid: 'g1', is_main: false},
      {guid: 'g2', is_main: true},
    ],
    'g2',
  ],
  ['the id without a main guid', [{guid: 'g1', is_main: false}], '7'],
  ['the id without guids', undefined, '7'],
])('the push service knows a customer by %s, and by what the record holds', async (_case, guids, id) => {
  const {pushCalls} = await signIn({[CUSTOMER]: {customer: {...customer, guids}}});
  expect(pushCalls).toEqual([
    ['signIn', id],
    ['addTag', 'email', customer.email],
    ['addTag', 'first_name', 'Ana'],
  ]);
});

test('after a sign-in the customer is stored, the device registered, and cart and favourites requested', async () => {
  const {gateway, store, signedIn} = await signIn({[CUSTOMER]: {customer}});
  expect(signedIn).toEqual(customer);
  expect(store.getState().authInfo.customer_data).toEqual({customer});
  expect(gateway.requests.filter(({name}) => name.startsWith('PUT')).map(({body}) => body)).toEqual(
    expect.arrayContaining([
      {version: expect.any(String), mobile_app_active: true},
      {push_notification_enabled: true, push_notification_id: expect.any(String)},
    ]),
  );
  expect(gateway.names()).toEqual(
    expect.arrayContaining([
      'GET checkout/cart?collect_totals=1',
      'GET checkout/cart/saved_item',
      'GET checkout/wishlist',
      'GET checkout/wishlist/all',
    ]),
  );
});

test('a customer whose record fails to load is loaded once the backend responds again', async () => {
  const {gateway, store, signedIn} = await signIn({});
  expect(signedIn).toBeUndefined();
  expect(store.getState().authInfo.customer_data).toBeNull();
  expect(gateway.names()).toEqual([CUSTOMER]);

  gateway.answer(CUSTOMER, {customer});
  gateway.answer('GET cms/stores', {stores: []});
  await act(async () => {
    await orvikAxiosInstance.get('cms/stores');
    await untilIdle();
  });
  expect(store.getState().authInfo.customer_data).toEqual({customer});
});
