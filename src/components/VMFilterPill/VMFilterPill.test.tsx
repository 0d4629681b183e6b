/*
 * Checks that two quick presses on a pill remove its filter only once, and that the spoken name
 * uses the formatted range, not the raw text.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {LightTheme} from '@/testing/LightTheme';

import {VMFilterPill} from './VMFilterPill';

test('removes its value once, however often it is pressed', async () => {
  const remove = jest.fn();
  render(
    <LightTheme>
      <VMFilterPill category="Pret" text="100.5-199.99" onPress={remove} />
    </LightTheme>,
  );
  const pill = screen.getByRole('button', {name: 'Sterge filtrul 100 - 199'});
  fireEvent.press(pill);
  fireEvent.press(pill);
  // `onPress` arrives through the end of the exit animation, not during the press, so pending work
  // must run before the calls are counted.
  await act(async () => undefined);
  expect(remove).toHaveBeenCalledTimes(1);
});
