/*
 * Tests useFavoriteChange against a scripted gateway, with the real Redux store and general state.
 * Each case compares three places that must agree or differ in a known way: the general state, the
 * device and the customer's account. The requests show whether the account was asked to change.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {deviceStorage} from '@/platform/storage';
import {GeneralStateProvider, useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState} from '@/state/selectors';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useFavoriteChange} from './useFavoriteChange';

const SAVE = 'PUT customer-management/customer';
const PIPERA = {id: 1, name: 'Pipera'};
const ZORILOR = {id: 2, name: 'Zorilor'};

/**
 * Without a customer the session stays a guest's. The stored favourite is removed first, so that
 * no case starts with the choice of an earlier one.
 */
async function open(customer?: object) {
  await deviceStorage.removeItem('favoriteVrStore');
  const gateway = scriptGateway();
  const store = createAppStore();
  if (customer) {
    store.dispatch(postLoginSuccess({customer: {id: 1, ...customer}} as never));
  }
  await untilIdle();
  // Drops the requests sent during the setup, so that the assertions see only those of the change
  // itself.
  gateway.requests.length = 0;
  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider store={store}>
      <GeneralStateProvider>{children}</GeneralStateProvider>
    </Provider>
  );
  const {result} = renderHook(
    () => ({change: useFavoriteChange(), favorite: useGeneralState().favoriteStore}),
    {wrapper},
  );
  return {
    gateway,
    // These are functions because result.current is replaced on each render; a value read here
    // would stay the initial one.
    favorite: () => result.current.favorite?.storeId,
    inAccount: () => getAuthInfoState(store.getState())?.customer?.store_id,
    save: (chosen: typeof PIPERA | null) => result.current.change.send(chosen),
    kept: async () => JSON.parse((await deviceStorage.getItem('favoriteVrStore')) ?? 'null')?.storeId,
  };
}

afterEach(() => jest.restoreAllMocks());

test.each([
  ['a guest', undefined],
  ['a store consultant', {sales_consultant_id: 7, store_id: 120}],
])('%s has a favourite on the device alone', async (_, customer) => {
  const {gateway, favorite, inAccount, save, kept} = await open(customer);
  await act(() => save(PIPERA));
  // The consultant's store_id stays 120, the store of their work, while the favourite becomes 1.
  expect([favorite(), await kept(), inAccount()]).toEqual([1, 1, customer?.store_id]);
  expect(gateway.names()).not.toContain(SAVE);
  await act(() => save(null));
  expect([favorite(), await kept()]).toEqual([undefined, undefined]);
});

test.each([
  ['a refused choice changes nothing', 400, null, undefined],
  ['a choice whose answer was lost counts if the account has it', undefined, 1, 1],
])('%s', async (_, status, held, expected) => {
  // A customer without a store_id, so an unchanged account reads as undefined.
  const {gateway, favorite, inAccount, save, kept} = await open({});
  gateway.fail(SAVE, status);
  gateway.answer('GET customer-management/customer', {customer: {id: 1, store_id: held}});
  await act(async () => {
    const saved = save(PIPERA);
    // A second press.
    void save(ZORILOR);
    // Only the first send is awaited, and the choice of store 2 must leave no trace in the result.
    await saved;
  });
  // With a lost answer, the account is loaded and holds 1, the id that was sent, so all three
  // places end at 1.
  expect([favorite(), await kept(), inAccount()]).toEqual([expected, expected, expected]);
  expect(gateway.names().filter(name => name === SAVE)).toHaveLength(1);
});
