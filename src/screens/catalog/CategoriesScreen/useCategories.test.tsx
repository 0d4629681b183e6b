/*
 * Checks when `useCategories` sends its request: at first sight, and again on a return for as long
 * as the store holds no categories. Focus is a plain variable behind the mocked `useIsFocused`.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Provider} from 'react-redux';

import {createAppStore} from '@/state/store';
import {scriptGateway, untilIdle} from '@/testing/scriptedGateway';

import {useCategories} from './useCategories';

const TREE = 'GET catalog/category/tree';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({useIsFocused: () => mockIsFocused}));

afterEach(() => jest.restoreAllMocks());

test('categories that could not be read are asked for once each time the shopper comes to them', async () => {
  const gateway = scriptGateway();
  const store = createAppStore();
  const wrapper = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
  const {result, rerender} = renderHook(() => useCategories(), {wrapper});
  // Focus has to go through false: the effect runs again when the value changes, and a second true
  // in a row would change nothing.
  const comeBack = async () => {
    for (const isFocused of [false, true]) {
      mockIsFocused = isFocused;
      rerender({});
    }
    await act(untilIdle);
  };
  await act(untilIdle);
  expect(gateway.names()).toEqual([TREE]);

  gateway.answer(TREE, [{id: 1, name: 'TV', url_key: 'tv', display_mode: 'PAGE'}]);
  await comeBack();
  expect(result.current).toMatchObject([{name: 'TV'}]);

  // Now that the store holds a category, this return adds no request and the count stays at two.
  await comeBack();
  expect(gateway.names()).toEqual([TREE, TREE]);
});
