/*
 * Checks canTakeDonation by changing one part at a time of a cart that can take a donation.
 */
import {GIFT_CARD_SKU} from '@/constants/constants';
import type {Cart} from '@/models/cart';

import {canTakeDonation} from './canTakeDonation';

const line = {id: 1, sku: 'A1', seller_id: 1};
const cart = {
  cart_items: {A1_1: line},
  donation_options: {sku: 'DONATIE', sums: [10, 50]},
} as unknown as Cart;

// Each change replaces a whole top-level field of the cart, so every row expecting false breaks a
// single condition.
test.each<[string, object, boolean]>([
  ['lines', {}, true],
  ['nothing', {cart_items: {}}, false],
  ['a donation already', {donation: {value: 10}}, false],
  ['no suggested sums', {donation_options: {sku: 'DONATIE', sums: []}}, false],
  ['a gift card', {cart_items: {G: {...line, sku: GIFT_CARD_SKU}}}, false],
])('whether a cart with %s can take a donation', (_, change, expected) => {
  expect(canTakeDonation({...cart, ...change})).toBe(expected);
});
