/*
 * Checks what the field reports on blur: the parsed text, or undefined for input that is no
 * quantity.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';

import {LightTheme} from '@/testing/LightTheme';

import {QuantityField} from './QuantityField';

/**
 * One mock serves all cases, so the assertions look at its last call only.
 */
const onEnd = jest.fn();
const field = (quantity: number) => (
  <LightTheme>
    <QuantityField quantity={quantity} onEnd={onEnd} />
  </LightTheme>
);
const input = () => screen.getByTestId('Cart/QuantityField');

// Zero is a valid quantity and must stay distinct from undefined.
test.each([
  ['7', 7],
  ['0', 0],
  ['', undefined],
  [' ', undefined],
  ['-1', undefined],
  ['doua', undefined],
])('"%s" is read as %s', (text, quantity) => {
  render(field(2));
  fireEvent.changeText(input(), text);
  fireEvent(input(), 'blur');
  expect(onEnd).toHaveBeenLastCalledWith(quantity);
});

test('the typed number is discarded when the cart’s quantity changes meanwhile', () => {
  const {rerender} = render(field(2));
  fireEvent.changeText(input(), '7');
  // The new quantity 3 replaces the typed 7, so the blur reports 3.
  rerender(field(3));
  fireEvent(input(), 'blur');
  expect(onEnd).toHaveBeenLastCalledWith(3);
});
