import type {CustomerAddress} from '@/models/customer';
import type {ReturnEligibleItem} from '@/models/orders';

import {
  type BankDetails,
  emptyReturn,
  isReturnOf,
  returnableQuantity,
  returnBody,
  type ReturnValues,
} from './returnBody';

const item: ReturnEligibleItem = {
  id: 7,
  order_id: '2105',
  invoice_id: 31,
  title: 'Televizor',
  sku: 'TV1',
  quantity: 3,
};
const address: CustomerAddress = {
  first_name: 'Ana',
  last_name: 'Pop',
  telephone: '0722123456',
  street: 'Str. Garii 1',
  city: 'Turda',
  region: 'Cluj',
};
const account = {iban: 'RO49AAAA1B31007593840000', bank_account_owner: 'Ana Pop', bank_name: 'Banca Mea'};
const typed: ReturnValues = {
  ...emptyReturn,
  ...account,
  reason: 0,
  refund_method: 2,
  email: 'ana@x.ro',
  address,
};
const asked: BankDetails = {isVisible: true, isRequired: true};

test('a return for money names the account, the address and the open-box unit', () => {
  expect(returnBody({...typed, quantity: 2}, {...item, resealed_code: 'R1'}, asked, undefined)).toEqual({
    refund_type: 2,
    email: 'ana@x.ro',
    reason: 0,
    id: 7,
    item_id: 'TV1',
    qty: 2,
    invoice_id: 31,
    increment_id: '2105',
    name: 'Ana Pop',
    street: 'Str. Garii 1',
    telephone: '0722123456',
    region: 'Cluj',
    city: 'Turda',
    ...account,
    invent_style_id: 'R1',
  });
});

test.each<[string, Partial<ReturnValues>, BankDetails]>([
  ['a gift card is wanted', {refund_method: 3}, asked],
  ['the card that has paid gets the money', {}, {isVisible: false, isRequired: false}],
  ['nothing was typed', {iban: '', bank_account_owner: '', bank_name: ''}, asked],
])('no bank details when %s', (_case, changes, bankDetails) => {
  const body = returnBody({...typed, ...changes}, item, bankDetails, undefined);
  expect(Object.keys(body).filter(key => key in account)).toEqual([]);
});

test('what was returned before can’t be returned again', () => {
  expect([item, {...item, quantity_returned: 2}].map(returnableQuantity)).toEqual([3, 1]);
});

test.each([
  ['TV1', undefined, [true, false, false]],
  ['TV1', 'R1', [true, true, false]],
  ['TV1-R1', 'R1', [false, true, false]],
])('the request for %s (piece %s) is found in the list', (sku, resealed_code, found) => {
  const body = returnBody(typed, {...item, sku, resealed_code}, asked, undefined);
  expect(['TV1', 'TV1-R1', 'TV1-R2'].map(listed => isReturnOf(body, listed))).toEqual(found);
});
