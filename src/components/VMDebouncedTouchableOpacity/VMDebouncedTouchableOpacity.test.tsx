/*
 * Checks the timing of VMDebouncedTouchableOpacity with fake timers. The button is rendered only
 * once, because a new render would start a fresh throttle and forget the open window.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';

import {Text} from '@/theme/Text';

import {VMDebouncedTouchableOpacity} from './VMDebouncedTouchableOpacity';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('quick taps after the first one become a single one', () => {
  const onPress = jest.fn();
  const button = (
    <VMDebouncedTouchableOpacity onPress={event => onPress(event)}>
      <Text>Adauga</Text>
    </VMDebouncedTouchableOpacity>
  );
  render(button);
  const tap = (name: string) => fireEvent.press(screen.getByText('Adauga'), name);

  tap('first');
  jest.advanceTimersByTime(100);
  tap('second');
  tap('third');
  expect(onPress.mock.calls).toEqual([['first']]);
  // At 200 ms the first window ends and runs "third", which had replaced "second". That call opens
  // another window, until 400 ms, so "fourth" runs immediately only after the next 200 ms.
  jest.advanceTimersByTime(100);
  expect(onPress.mock.calls).toEqual([['first'], ['third']]);

  jest.advanceTimersByTime(200);
  tap('fourth');
  expect(onPress).toHaveBeenLastCalledWith('fourth');
  jest.advanceTimersByTime(1000);
  expect(onPress).toHaveBeenCalledTimes(3);
});
