import {screen} from '@testing-library/react-native';

import type {Customer} from '@/models/customer';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {getGlobalConfig} from '@/state/globalConfig/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';

import type {OlderPayment} from './usePayment';
import {VMOrderPaymentMethods} from './VMOrderPaymentMethods';

function showMethods(methods: CheckoutPaymentMethod[]) {
  const store = createAppStore();
  const customer = {id: 1, has_promo: [{}]} as unknown as Customer;
  store.dispatch(setUserInformation({customer}));
  store.dispatch(getGlobalConfig({checkoutLabel: {standard: 'Dobanda 19%'}} as never));
  const choice = {methods, payment: {payment_code: 'cash_on_delivery'}} as unknown as OlderPayment;
  renderScreen(() => <VMOrderPaymentMethods choice={choice} />, {name: 'Payment', store});
}

test('the credit is named like all others, with its interest, also for customers with an offer of their own', () => {
  showMethods([{code: 'fintara', title: 'Credit Fintara', options: {}}]);
  screen.getByText('Credit Fintara');
  screen.getByText(/Dobanda 19%/);
});

test.each([
  [15, 1],
  [0, 0],
  [undefined, 0],
])('cash on delivery tells its fee: %s lei', (payment_tax_total, notes) => {
  showMethods([{code: 'cash_on_delivery', title: 'Numerar', additional_data: {payment_tax_total}}]);
  expect(screen.queryAllByText(/taxa de procesare/)).toHaveLength(notes);
});
