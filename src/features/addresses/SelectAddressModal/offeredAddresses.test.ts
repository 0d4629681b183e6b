import type {CustomerAddress} from '@/models/customer';

import {type AddressUse, offeredAddresses} from './offeredAddresses';

const addresses: CustomerAddress[] = [
  {street: 'person', customer_type: 1, country_code: 'RO'},
  {street: 'company', customer_type: 2, country_code: 'RO'},
  {street: 'person abroad', customer_type: 1, country_code: 'DE'},
  {street: 'company abroad', customer_type: 2, country_code: 'DE'},
];

test.each<[string, AddressUse, 1 | 2, string[]]>([
  ['a delivery', {}, 2, ['person']],
  ['a delivery abroad', {fromAbroad: true}, 2, ['person abroad']],
  ['the invoice of a person', {fromBilling: true}, 1, ['person']],
  ['the invoice of a company', {fromBilling: true}, 2, ['company']],
  ['the invoice of a delivery abroad', {fromBilling: true, fromAbroad: true}, 2, ['person', 'person abroad']],
  ['goods that are collected', {fromMyService: true}, 2, ['person', 'person abroad']],
])('for %s', (_use, use, billedType, expected) => {
  expect(offeredAddresses(addresses, use, billedType).map(({street}) => street)).toEqual(expected);
});
