/*
 * Checks with a fake clock that the double tap window survives a redraw of the button.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';

import {Touchable} from './Touchable';

afterEach(() => jest.useRealTimers());

test('where asked for, a double tap counts as one tap, also when the first one has redrawn the button', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  const button = (isPressed: boolean) => (
    <Touchable label="Cumpara" isPressed={isPressed} ignoresDoubleTap onPress={() => onPress()} />
  );
  const {rerender} = render(button(false));
  const tap = () => fireEvent.press(screen.getByRole('button', {name: 'Cumpara'}));

  tap();
  rerender(button(true));
  // At 499 ms the second tap is still ignored. It doesn't restart the window, so 1 ms later, at
  // exactly 500, a tap counts again.
  jest.advanceTimersByTime(499);
  tap();
  expect(onPress).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  tap();
  expect(onPress).toHaveBeenCalledTimes(2);
});
