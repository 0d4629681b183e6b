import {render, screen} from '@testing-library/react-native';

import type {Cart} from '@/models/cart';
import {LightTheme} from '@/testing/LightTheme';

import {VMOrderSummaryTaxes} from './VMOrderSummaryTaxes';

test.each([
  ['free transport', {}, 'Costs/FreeDeliveryCost', ['Cost transportGratuit']],
  [
    'each transport and the deposit, even one of 0',
    {
      shipping_taxes: [{name: 'Curier', value: 12.5}],
      sgr_taxes: {total: {name: 'Garantie SGR', total: 0}},
    },
    'Costs/DeliveryCost',
    ['Curier12.50 lei', 'Garantie SGR0.00 lei'],
  ],
  [
    'the payment fee once',
    {payment_method: {additional_data: {payment_tax: [{value: 9.99}], payment_tax_total: 9.99}}},
    'Costs/OtherCost',
    ['Taxa numerar la livrare9,99 lei'],
  ],
  [
    'a chosen day before an estimate',
    {planned_shipping: {delivery_date: '2027-03-05', estimated_delivery: '2-3'}},
    'Delivery/DeliveryEstimate',
    ['Livrare prin5 martie'],
  ],
])('an order shows %s', (_, more, row, texts) => {
  const cart = {token: 'C1', total: 100, sub_total: 100, ...more} as Cart;
  render(<VMOrderSummaryTaxes cart={cart} />, {wrapper: LightTheme});
  const shown = screen.getAllByTestId(`Summary${row}`);
  expect(shown).toHaveLength(texts.length);
  texts.forEach((text, position) => expect(shown[position]).toHaveTextContent(text));
});
