import type {Cart} from '@/models/cart';
import type {Seller} from '@/models/catalogue';

import {getCartInfoGroupedBySellerId} from './sellerSections';
import {getVendorIdsFromCart} from '../model/vendorGroups';

const estimated = (estimated_delivery_days: string, carrier = 'Rapid') => ({
  estimated_delivery: {estimated_delivery_days, carrier},
});
const lines = ['A_7', 'B_7', 'C_7', 'D_7', 'E_7', 'F_7'].map(key => [key, {sku: key[0], seller_id: 7}]);
const cart = {
  cart_items: Object.fromEntries(lines),
  bundle_items: {P_1: {id: 3, seller_id: 1, products: []}, Q_7: {id: 4, seller_id: 7, products: []}},
  items_order: [
    {sku: 'A', ...estimated('3-5')},
    {sku: 'B', ...estimated('5', 'Curier')},
    {sku: 'C', ...estimated('2')},
    {sku: 'D', ...estimated('5')},
    {sku: 'A', ...estimated('9')},
    {sku: 'E', estimated_delivery: []},
    {bundle_id: '4', ...estimated('2')},
  ],
} as unknown as Cart;

function sectionsWith(delivery_estimate?: string) {
  const sellers = getVendorIdsFromCart({cart}).map(id => ({id, delivery_estimate}) as Seller);
  return getCartInfoGroupedBySellerId({cart}, sellers).map(({seller, deliveries}) => [
    seller.id,
    ...deliveries.map(({days, entries}) => `${days}: ${entries.map(({key}) => key.split(' ')[1]).join()}`),
  ]);
}

test('deliveries of a seller stand by their days, and what has no estimate takes as long as its seller says', () => {
  expect(sectionsWith()).toEqual([
    [7, '2: C_7,Q_7', '5: B_7,D_7', '3-5: A_7', ': E_7,F_7'],
    [1, ': P_1'],
  ]);
  expect(sectionsWith('3-5')).toEqual([
    [7, '2: C_7,Q_7', '5: B_7,D_7', '3-5: A_7,E_7,F_7'],
    [1, '3-5: P_1'],
  ]);
  expect(getCartInfoGroupedBySellerId({cart: null}, [])).toEqual([]);
});
