/*
 * Plays typing followed by a step through the real component, in the edition that has the text
 * field.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';

import {LightTheme} from '@/testing/LightTheme';

import {AddToCartQuantity} from './AddToCartQuantity';

// Only the edition flag is replaced. Without it the quantity would be a plain view, and pressing
// it would open no field.
jest.mock('@/config/buildSettings', () => ({
  ...jest.requireActual('@/config/buildSettings'),
  isKeldaEdition: true,
}));

/**
 * Holds the quantity as a parent would, so the typed 7 returns as a prop before plus makes it 8.
 */
function Quantity() {
  const [quantity, setQuantity] = useState(1);
  return <AddToCartQuantity quantity={quantity} disabled={false} updateQuantity={setQuantity} />;
}

test('a step after typing shows the quantity that is added', () => {
  render(<Quantity />, {wrapper: LightTheme});
  fireEvent.press(screen.getByTestId('Product/Quantity'));
  fireEvent.changeText(screen.getByTestId('Product/QuantityField'), '7');
  fireEvent.press(screen.getByTestId('Product/QuantityPlus'));
  screen.getByText('8 buc');
});
