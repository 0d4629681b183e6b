/*
 * Tests useFavoriteStore with a scripted gateway, the real Redux store and the general state
 * provider. The cases cover who has an account to update, what a refusal leaves behind and how two
 * quick choices are ordered. Each one compares the general state, the device and the account.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {deviceStorage} from '@/platform/storage';
import {GeneralStateProvider} from '@/state/generalState/GeneralStateProvider';
import {getAuthInfoState} from '@/state/selectors';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useFavoriteStore} from './useFavoriteStore';

const SAVE = 'PUT customer-management/customer';
const PIPERA = {id: 1, name: 'Pipera'};
const ZORILOR = {id: 2, name: 'Zorilor'};

/**
 * A guest is opened by passing no customer. The device's record is removed first, so each case
 * starts without a favourite.
 */
async function open(customer?: object) {
  await deviceStorage.removeItem('favoriteVrStore');
  const gateway = scriptGateway();
  const store = createAppStore();
  if (customer) {
    store.dispatch(postLoginSuccess({customer: {id: 1, ...customer}} as never));
  }
  await untilIdle();
  // Forgets the requests of the setup, so that the check for a missing PUT covers only the save.
  gateway.requests.length = 0;
  const wrapper = ({children}: {children: ReactNode}) => (
    <Provider store={store}>
      <GeneralStateProvider>{children}</GeneralStateProvider>
    </Provider>
  );
  const {result} = renderHook(() => useFavoriteStore(), {wrapper});
  return {
    gateway,
    // Reads result.current on every call, as a render replaces it.
    favorite: () => result.current.favoriteStore?.storeId,
    inAccount: () => getAuthInfoState(store.getState())?.customer?.store_id,
    save: (chosen: typeof PIPERA | null) => result.current.saveFavoriteStore(chosen),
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
  // For the consultant the account must still hold 120, their place of work, though the favourite
  // is 1.
  expect([favorite(), await kept(), inAccount()]).toEqual([1, 1, customer?.store_id]);
  expect(gateway.names()).not.toContain(SAVE);
  await act(() => save(null));
  expect([favorite(), await kept()]).toEqual([undefined, undefined]);
});

test('a choice that the account refuses changes nothing; of two choices the later one stays', async () => {
  const {gateway, favorite, inAccount, save, kept} = await open({});
  gateway.fail(SAVE, 400, {message: 'Magazin inexistent'});
  // The rejection reaches the caller, and it comes before anything is written to the state or the
  // device.
  await act(() => expect(save(PIPERA)).rejects.toThrow());
  expect([favorite(), await kept(), inAccount()]).toEqual([undefined, undefined, undefined]);

  // Keeps the first PUT open, so that the second choice is made while the first is still
  // unfinished.
  const first = gateway.hold(SAVE);
  await act(async () => {
    const saves = [save(PIPERA), save(ZORILOR)];
    await untilIdle();
    // Prepared before the first PUT is released, because the queued save for store 2 sends its own
    // PUT as soon as the first save ends.
    gateway.answer(SAVE, {});
    await first.answer({});
    await Promise.all(saves);
  });
  // Store 2 was chosen last, so it must win in all three places. This also shows that the refused
  // save above didn't block the queue.
  expect([favorite(), await kept(), inAccount()]).toEqual([2, 2, 2]);
});
