/*
 * Moves between small screens with the real navigation and reads from the Redux store, after each
 * move, whether the menu is flat.
 */
import {CommonActions, useRoute} from '@react-navigation/native';
import {act} from '@testing-library/react-native';

import {navigationRef} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {getIsFlatMenu} from '@/state/selectors';
import type {AppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';
import {untilIdle} from '@/testing/scriptedGateway';

import {useFlatMenu} from './useFlatMenu';

function ScreenWithBar() {
  useFlatMenu();
  return null;
}
const PlainScreen = () => null;

/**
 * The state is read only after the move has settled, because the effects that run on gaining and
 * losing the focus dispatch the change.
 */
async function isFlatAfter(store: AppStore, move: () => void) {
  await act(async () => {
    move();
    await untilIdle();
  });
  return getIsFlatMenu(store.getState());
}

test('the tab bar stays flat from one screen with a bar to the next', async () => {
  const store = renderScreen(ScreenWithBar, {
    otherScreens: {[ScreenRoutes.SearchScreen]: ScreenWithBar, [ScreenRoutes.BrandsScreen]: PlainScreen},
  });
  // The new screen adds its reason before the old one removes its own, so the set goes from one
  // entry to two and back to one, and is never empty.
  expect(await isFlatAfter(store, () => navigationRef.navigate(ScreenRoutes.SearchScreen))).toBe(true);
  expect(await isFlatAfter(store, () => navigationRef.navigate(ScreenRoutes.BrandsScreen))).toBe(false);
  expect(await isFlatAfter(store, () => navigationRef.goBack())).toBe(true);
});

function Cart() {
  useFlatMenu(useRoute().params);
  return null;
}
const change = (params: object) => navigationRef.dispatch(CommonActions.setParams(params));

test('a cart flattens it while there is something in it, and for good once its checkout has begun', async () => {
  const store = renderScreen(Cart, {
    params: {hasBar: false},
    otherScreens: {[ScreenRoutes.BrandsScreen]: PlainScreen},
  });
  expect(getIsFlatMenu(store.getState())).toBe(false);
  expect(await isFlatAfter(store, () => change({hasBar: true}))).toBe(true);
  expect(await isFlatAfter(store, () => change({staysFlat: true}))).toBe(true);
  // The lost focus removes the reason that came from hasBar, but the cart stays mounted beneath
  // the new screen, so the one from staysFlat remains.
  expect(await isFlatAfter(store, () => navigationRef.navigate(ScreenRoutes.BrandsScreen))).toBe(true);
});
