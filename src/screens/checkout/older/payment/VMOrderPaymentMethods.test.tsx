import {screen} from '@testing-library/react-native';

import type {Customer} from '@/models/customer';
import type {CheckoutPaymentMethod} from '@/models/payments';
import {getGlobalConfig} from '@/state/globalConfig/actions';
import {setUserInformation} from '@/state/session/actions';
import {createAppStore} from '@/state/store';
import {renderScreen} from '@/testing/renderScreen';

import type {OlderPayment} from './usePayment';
import {VMOrderPaymentMethods} from './VMOrderPaymentMethods';

function showMethods(methods: CheckoutPaymentMethod[], payment: object = {payment_code: 'cash_on_delivery'}) {
  const store = createAppStore();
  const customer = {id: 1, has_promo: [{}]} as unknown as Customer;
  store.dispatch(setUserInformation({customer}));
  store.dispatch(getGlobalConfig({checkoutLabel: {standard: 'Dobanda 19%'}} as never));
  const choice = {methods, payment, choose: jest.fn()} as unknown as OlderPayment;
  renderScreen(() => <VMOrderPaymentMethods choice={choice} />, {name: 'Payment', store});
}

test('the credit is named like all others, with its interest, also for customers with an offer of their own', () => {
  showMethods([{code: 'fintara', title: 'Credit Fintara', options: {}}]);
  screen.getByText('Credit Fintara');
  screen.getByText(/Dobanda 19%/);
});

test('a credit that was chosen before keeps its rate, also where the promotion has the same term', () => {
  const installments = [100, 110].map(installment_value => ({
    installment_no: 12,
    installment_value,
    is_promo: installment_value === 100,
  }));
  showMethods([{code: 'fintara', title: 'Credit Fintara', options: {installments}}], {
    payment_code: 'fintara',
    form_data: {installment_no: 12, installment_value: 110},
  });
  const [promo, standard] = screen.getAllByTestId('Fintara/Rate/12');
  expect(promo).not.toBeChecked();
  expect(standard).toBeChecked();
});

test.each([
  [15, 1],
  [0, 0],
  [undefined, 0],
])('cash on delivery tells its fee: %s lei', (payment_tax_total, notes) => {
  showMethods([{code: 'cash_on_delivery', title: 'Numerar', additional_data: {payment_tax_total}}]);
  expect(screen.queryAllByText(/taxa de procesare/)).toHaveLength(notes);
});
