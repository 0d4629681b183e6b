/*
 * Checks how `repairBody` merges the form, the product and the customer into one request.
 */
import type {Customer, CustomerAddress} from '@/models/customer';

import {repairBody} from './repairBody';

const item = {id: 7, sku: 'TV1', title: 'Televizor', order_id: '2700115', invoice_id: 31, quantity: 1};
const customer: Customer = {
  id: 1,
  first_name: 'Ana',
  last_name: 'Pop',
  email: 'ana@example.com',
  telephone: '0722000000',
};
/**
 * The first name and the phone differ from the customer's, so the expected 'Ion' proves that the
 * name is taken from the address.
 */
const address: CustomerAddress = {
  first_name: 'Ion',
  last_name: 'Pop',
  street: 'Str. Garii 1',
  city: 'Turda',
  region: 'Cluj',
  telephone: '0733111111',
};
const description = 'Nu porneste nici dupa o noapte.';

test.each<[string, CustomerAddress, string | undefined, object]>([
  ['where the product is collected', address, '2027-01-05', {phone: '0733111111', pickup_date: '2027-01-05'}],
  [
    'whom to call when the address has no number',
    {...address, telephone: ''},
    undefined,
    {phone: '0722000000'},
  ],
])('a repair request says %s', (_, chosen, day, expected) => {
  // The round trip through JSON drops keys that are undefined. In the second case no day is given,
  // so `pickup_date` is absent from the compared object.
  const body = repairBody({description, address: chosen, day}, item, customer);
  expect(JSON.parse(JSON.stringify(body))).toEqual({
    address: 'Str. Garii 1',
    city: 'Turda',
    county: 'Cluj',
    first_name: 'Ion',
    last_name: 'Pop',
    email: 'ana@example.com',
    order_id: '2700115',
    service_details: description,
    sku: 'TV1',
    ...expected,
  });
});
