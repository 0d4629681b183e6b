/*
 * Runs the compare hook against a real store and message provider, with scripted answers in place
 * of the backend. `open` fills the compare list, mounts the hook and returns helpers that press
 * the button and read the message and the list. The tests cover the limit, removal, and an error
 * that waits for its screen to be focused.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {Provider} from 'react-redux';

import {GeneralMessageProvider, useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {getCompareProductsSuccess} from '@/state/compare/actions';
import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useCompareToggle} from './useCompareToggle';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outside variables only if
 * their names start with `mock`.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Reads the variable at each call, so a new value takes effect at the next render.
  useIsFocused: () => mockIsFocused,
}));

const listed = ['A', 'B', 'C', 'D'].map(sku => ({sku, small_image: ''}));

function open(skuCount: number) {
  const gateway = scriptGateway();
  const store = createAppStore();
  store.dispatch(getCompareProductsSuccess(listed.slice(0, skuCount)));
  const wrapper = ({children}: PropsWithChildren) => (
    <Provider store={store}>
      <GeneralMessageProvider>{children}</GeneralMessageProvider>
    </Provider>
  );
  const {result, rerender} = renderHook(
    () => ({toggle: useCompareToggle(), shown: useGeneralMessage().message?.message}),
    {wrapper},
  );
  return {
    gateway,
    rerender,
    // Looks up `result.current` anew each time, since every render replaces it.
    shown: () => result.current.shown,
    skus: () => store.getState().compareProductsInfo.compareProducts.map(({sku}) => sku),
    // Waits inside `act`, so that the state updates following a press are applied before a test
    // reads them.
    toggle: (sku: string) =>
      act(async () => {
        result.current.toggle({sku});
        await untilIdle();
      }),
  };
}

afterEach(() => {
  mockIsFocused = true;
  jest.restoreAllMocks();
});

// With four listed, the limit is found before anything is dispatched, so no request goes out.
// Removing B works at the limit because a listed product is looked for first.
test('a fifth product is refused; a listed one is removed', async () => {
  const screen = open(4);
  await screen.toggle('E');
  expect(screen.shown()).toBe('Poti compara maxim patru produse');
  expect(screen.gateway.names()).toEqual([]);
  await screen.toggle('B');
  expect(screen.skus()).toEqual(['A', 'C', 'D']);
});

test('only the focused screen shows why the backend refused a product', async () => {
  const screen = open(1);
  screen.gateway.fail('GET catalog/product/compare_status/?current=A&product=E', 404);
  mockIsFocused = false;
  await screen.toggle('E');
  expect(screen.shown()).toBeUndefined();
  mockIsFocused = true;
  // Changing the mock doesn't render anything by itself. This render sees the focus change, which
  // runs the effect again with the error still kept in the store.
  screen.rerender({});
  expect(screen.shown()).toBe('Produsul nu a fost gasit');
  expect(screen.skus()).toEqual(['A']);
});
