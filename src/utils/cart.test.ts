import type {Cart, CartBundle, CartLine} from '@/models/cart';
import type {CustomerAddress} from '@/models/customer';

import {getCartItemsCount, getReserveLastOnShelf, isSameAddress, isSameRecord} from './cart';

const line = (more: Partial<CartLine> = {}) => ({quantity: 1, ...more}) as CartLine;
const pack = (more: Partial<CartBundle> = {}) =>
  ({quantity: 5, products: [], ...more}) as unknown as CartBundle;
const holding = (cart: Partial<Cart>) => ({cart: cart as Cart});

test('services count as pieces at every depth, promo packs by their products', () => {
  const installation = {quantity: 1, child_items: [{quantity: 3}]};
  const lines = {a: line({quantity: 2, child_items: [installation] as CartLine['child_items']}), b: line()};
  expect(getCartItemsCount(holding({cart_items: lines}))).toBe(7);
  expect(
    getCartItemsCount(holding({cart_items: lines, bundle_items: {p: pack({products: [line(), line()]})}})),
  ).toBe(9);
  expect(getCartItemsCount(holding({}))).toBe(0);
  expect(getCartItemsCount(undefined)).toBe(0);
});

test.each([
  ['no cart', undefined, false],
  ['available lines', holding({cart_items: {a: line()}}), false],
  ['a line', holding({cart_items: {a: line({is_reserve_last_on_shelf: 1})}}), true],
  ['a pack', holding({bundle_items: {p: pack({is_reserve_last_on_shelf: true})}}), true],
])('%s: the last piece on display', (_, cartInfo, expected) => {
  expect(getReserveLastOnShelf(cartInfo)).toBe(expected);
});

test('the postal code and an absent field make no other address, the phone number does', () => {
  const address = {street: 'Str. Mare 1', city: 'Iasi', telephone: '0722123456', zip_code: '700001'};
  expect(isSameAddress(address, {...address, zip_code: '700002'})).toBe(true);
  expect(isSameAddress(address, {...address, telephone: '0733123456'})).toBe(false);
  expect(isSameAddress(address, {...address, region: null} as unknown as CustomerAddress)).toBe(true);
});

test('a company at its owner’s home is another record, a field that only one side has makes none', () => {
  const home: CustomerAddress = {street: 'Str. Mare 1', city: 'Iasi', customer_type: 1};
  const company: CustomerAddress = {...home, customer_type: 2, company: 'Alfa SRL', company_fiscal_code: '1'};
  expect(isSameRecord(home, company)).toBe(false);
  expect(isSameRecord(company, {...company, company_fiscal_code: '2'})).toBe(false);
  expect(isSameRecord(company, {...company, zip_code: '000000'})).toBe(true);
});
