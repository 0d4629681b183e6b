/*
 * Checks spacing, corners and hiding of the tab bar by calling `getTabBarOptions` directly and
 * flattening its list of styles into the single object that takes effect.
 */
import {Platform, StyleSheet} from 'react-native';

import {getTabBarOptions} from './getTabBarOptions';

type Flags = {flat?: boolean; shown?: boolean; account?: boolean; kelda?: boolean};

function barStyle(bottom: number, {flat = false, shown = true, account = false, kelda = false}: Flags = {}) {
  const {tabBarStyle} = getTabBarOptions({bottom}, flat, shown, account, false, false, kelda);
  return StyleSheet.flatten(tabBarStyle) as Record<string, unknown>;
}

it.each([
  ['ios', 34, {height: 89, paddingTop: 15, paddingBottom: 30}],
  ['ios', 0, {height: 75, paddingTop: 10, paddingBottom: 10}],
  ['android', 24, {height: 89, paddingTop: 15, paddingBottom: 32}],
  ['android', 0, {height: 65, paddingTop: 15, paddingBottom: 8}],
] as const)('keeps room on %s for an inset of %d', (os, inset, room) => {
  // Works because `barSpacing` reads `Platform.OS` on each call, not once at import.
  jest.replaceProperty(Platform, 'OS', os);
  expect(barStyle(inset)).toMatchObject(room);
});

it('is round only in the main edition, above screens without a bar of their own', () => {
  expect(barStyle(0).borderTopLeftRadius).toBe(20);
  expect(barStyle(0, {flat: true}).borderTopLeftRadius).toBeUndefined();
  expect(barStyle(0, {kelda: true}).borderTopLeftRadius).toBeUndefined();
});

// With an inset of 34 an iPhone's bar would be 89 high, so the zeros also prove that the hiding
// style comes after the spacing.
it.each([{shown: false}, {account: true}])('takes no room while hidden: %p', flags => {
  expect(barStyle(34, flags)).toMatchObject({height: 0, paddingTop: 0, paddingBottom: 0, opacity: 0});
});
