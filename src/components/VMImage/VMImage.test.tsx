/*
 * Checks when VMImage swaps its picture for the placeholder, by rerendering one mounted instance
 * with other addresses.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';

import {VMImage} from './VMImage';

const row = (address: string) => <VMImage testID="picture" source={{uri: address}} />;

test('a placeholder stays with the address that failed, not with the row that showed it', () => {
  render(row('/missing.jpg'));
  fireEvent(screen.getByTestId('picture'), 'error', {nativeEvent: {}});
  expect(screen.queryByTestId('picture')).toBeNull();

  screen.rerender(row('/phone.jpg'));
  expect(screen.getByTestId('picture')).toBeOnTheScreen();

  // The failed address is still "/missing.jpg", so here the placeholder comes from the address
  // itself.
  screen.rerender(row('placeholder'));
  expect(screen.queryByTestId('picture')).toBeNull();
});
