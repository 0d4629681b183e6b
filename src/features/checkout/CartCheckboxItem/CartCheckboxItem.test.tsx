import {fireEvent, screen} from '@testing-library/react-native';

import type {CheckoutPaymentMethod} from '@/models/payments';
import {updateCartSuccess} from '@/state/cart/actions';
import {getGlobalConfig} from '@/state/globalConfig/actions';
import {postLoginSuccess} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';

import {CartCheckboxItem} from './CartCheckboxItem';

const cash: CheckoutPaymentMethod = {
  code: 'cash_on_delivery',
  title: 'Numerar',
  additional_data: {payment_tax_total: 15},
  options: {warning: {'2': 'Doar pentru persoane fizice.'}},
};
const credit: CheckoutPaymentMethod = {
  code: 'fintara',
  title: 'Credit',
  options: {installments: [{installment_no: 12, installment_value: 3, is_promo: true}]},
};
const settings = {
  promoInterest: '0%',
  standardInterest: '19%',
  checkoutLabel: {promo: 'Dobanda {{promoInterest}}', standard: 'Dobanda {{standardInterest}}'},
};

function show(paymentMethod: CheckoutPaymentMethod, {billed = 1, hasOffer = false} = {}) {
  const store = createAppStore();
  const cart = {token: 'C', total: 30, sub_total: 30, billing_address: {customer_type: billed}};
  store.dispatch(updateCartSuccess({cart: cart as never}));
  store.dispatch(getGlobalConfig(settings as never));
  if (hasOffer) {
    store.dispatch(postLoginSuccess({customer: {id: 1, has_promo: [{}]} as never}));
  }
  const onPress = jest.fn();
  const Card = () => (
    <CartCheckboxItem name={paymentMethod.title} paymentMethod={paymentMethod} onCheckboxPress={onPress} />
  );
  renderScreen(Card, {store});
  fireEvent.press(screen.getByTestId(`Checkout/Option/${paymentMethod.code}`));
  return onPress;
}

test.each([
  ['a person pays a fee', 1, '+ 15 lei taxa de procesare a platii cu numerar', 1],
  ['a company is told why it can’t', 2, 'Doar pentru persoane fizice.', 0],
])('cash on delivery: %s', (_, billed, text, presses) => {
  expect(show(cash, {billed})).toHaveBeenCalledTimes(presses);
  expect(screen.getByText(text)).toBeVisible();
  expect(screen.queryByText('Indisponibila')).toBeNull();
});

test('the credit tells its interest, and chosen customers what the cart costs a month', () => {
  show(credit);
  expect(screen.getByText('Dobanda 0%')).toBeVisible();
  show({...credit, options: {}});
  expect(screen.getByText('Dobanda 19%')).toBeVisible();
  expect(show(credit, {hasOffer: true})).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Total: 30 Lei, rata lunara: 3 Lei, dobanda: 0 Lei.')).toBeVisible();
});
