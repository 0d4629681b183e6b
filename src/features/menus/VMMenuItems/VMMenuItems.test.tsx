/*
 * Tests the menu list with real rows inside a stub store and a stub navigation context. `showMenu`
 * renders the sections, waits for pending promises and returns the mocks that a test can steer or
 * inspect. The cases cover the tap lock, the visibility rules and the renamed row.
 */
import {NavigationContext} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {Provider} from 'react-redux';

import {biometrics} from '@/platform/biometrics';
import {LightTheme} from '@/testing/LightTheme';

import type {MenuEntry} from './menu';
import {VMMenuItems} from './VMMenuItems';

jest.mock('@/platform/biometrics', () => ({biometrics: {isAvailable: jest.fn()}}));
const isSensorAvailable = jest.mocked(biometrics.isAvailable);

/**
 * Read each time `getState` is called. The stub store never notifies its subscribers, so a test
 * must set this before it renders.
 */
let communicationMenuName = '';
const store = {
  getState: () => ({generalInfo: {communicationMenuName}}),
  subscribe: () => () => undefined,
  dispatch: jest.fn(),
} as unknown as ComponentProps<typeof Provider>['store'];

/**
 * Rows have an arrow by default, since a row without one can't be pressed. `more` comes last and
 * can override that.
 */
const row = (description: string, more?: MenuEntry): MenuEntry => ({description, hasArrow: true, ...more});

const showMenu = async (entries: MenuEntry[][], isLoggedUser?: boolean) => {
  const isFocused = jest.fn(() => true);
  const onPress = jest.fn();
  render(
    <Provider store={store}>
      <LightTheme>
        <NavigationContext value={{isFocused} as never}>
          <VMMenuItems isLoggedUser={isLoggedUser} onPress={onPress}>
            {entries.map(children => ({children}))}
          </VMMenuItems>
        </NavigationContext>
      </LightTheme>
    </Provider>,
  );
  // Lets the promise of the sensor check settle inside `act`, so the assertions see the rows that
  // depend on it.
  await act(async () => undefined);
  return {isFocused, onPress};
};

beforeEach(() => {
  jest.useFakeTimers();
  // Sets the default again before each test, because one of them switches the sensor on.
  isSensorAvailable.mockResolvedValue(false);
});
afterEach(() => jest.useRealTimers());

test('ignores a second tap within 300 ms, and all taps while the screen isn’t focused', async () => {
  const entries = [
    [row('Adrese'), row('Parola')],
    [row('Magazine'), row('Versiune', {hasArrow: false})],
  ];
  const {isFocused, onPress} = await showMenu(entries);
  const tap = (text: string) => fireEvent.press(screen.getByText(text));

  // The second tap hits a row in another section and is still ignored: the lock belongs to the
  // whole list. The third comes after 250 ms, within the 300.
  tap('Magazine');
  tap('Parola');
  jest.advanceTimersByTime(250);
  tap('Magazine');
  // The index counts within the section, so the first row of the second section gives 0.
  expect(onPress.mock.calls).toEqual([[entries[1][0], 0]]);

  jest.advanceTimersByTime(1000);
  onPress.mockClear();
  // This row has no arrow and so is disabled, even though the lock has expired and the screen is
  // focused.
  tap('Versiune');
  isFocused.mockReturnValue(false);
  tap('Parola');
  // Shows that the tap was dropped and not merely postponed.
  jest.advanceTimersByTime(1000);
  expect(onPress).not.toHaveBeenCalled();

  isFocused.mockReturnValue(true);
  tap('Parola');
  expect(onPress.mock.calls).toEqual([[entries[0][1], 1]]);
});

test('shows the rows that concern this customer and this device', async () => {
  const entries = [[row('Date'), row('Carduri', {isBiometric: true}), row('Vechi', {visible: false})]];
  const visibleTexts = () =>
    ['Date', 'Comenzi', 'Carduri', 'Vechi'].filter(text => screen.queryByText(text) !== null);

  await showMenu([[...entries[0], row('Comenzi', {loggedUser: true})]], false);
  expect(visibleTexts()).toEqual(['Date']);

  screen.unmount();
  isSensorAvailable.mockResolvedValue(true);
  // `isLoggedUser` is left out here. Only an explicit false hides the rows for signed-in
  // customers, so "Comenzi" appears.
  await showMenu([[...entries[0], row('Comenzi', {loggedUser: true})]]);
  expect(visibleTexts()).toEqual(['Date', 'Comenzi', 'Carduri']);
});

test('the row "Comunicare" gets its name from the backend', async () => {
  communicationMenuName = 'Noutati si oferte';
  await showMenu([[row('Comunicare')]]);
  expect(screen.getByText('Noutati si oferte')).toBeOnTheScreen();
});
