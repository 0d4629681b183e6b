import type {Cart, CartBundle, CartLine, EstimatedDelivery} from '@/models/cart';
import type {Seller} from '@/models/catalogue';

import {getCartInfoGroupedByVendor, getVendorIdsFromCart} from './vendorGroups';

const line = (sku: string, seller_id: number) => ({sku, seller_id}) as CartLine;
const pack = (id: string | number, seller_id: number, ...skus: string[]) =>
  ({id, seller_id, products: skus.map(sku => line(sku, seller_id))}) as CartBundle;
const estimate = (days: string, carrier: string) =>
  ({estimated_delivery_days: days, carrier}) as EstimatedDelivery;
const sellers = [1, 5, 7].map(id => ({id, name: `S${id}`}) as Seller);

const soon = estimate('1-2', 'Rapid');
const later = estimate('4-5', 'Curier');
const cart = {
  cart_items: {
    A_1: line('A', 1),
    B_5: line('B', 5),
    C_1: line('C', 1),
    D_1: line('D', 1),
    B_1: line('B', 1),
    X_9: line('X', 9),
  },
  bundle_items: {P_7: pack('P', 7, 'E'), Q_1: pack(9, 1, 'F', 'G'), R_7: pack('R', 7, 'H')},
  items_order: [
    {sku: 'A', estimated_delivery: soon},
    {sku: 'B', estimated_delivery: soon},
    {sku: 'C', estimated_delivery: later},
    {sku: 'B', estimated_delivery: later},
    {bundle_id: '9', estimated_delivery: soon},
  ],
  sub_totals: {1: 10},
} as unknown as Cart;

test('sellers, their deliveries and their packs stand in the order of the cart', () => {
  const shown = getCartInfoGroupedByVendor({cart}, sellers).map(({vendorInfo, deliveries}) => [
    vendorInfo.name,
    ...deliveries.map(
      ({estimatedDelivery, cartItems, promoBundle}) =>
        `${promoBundle ? 'pack ' : ''}${estimatedDelivery?.carrier}: ${cartItems.map(({sku}) => sku).join('')}`,
    ),
  ]);
  expect(shown).toEqual([
    ['S1', 'Rapid: A', 'Curier: CB', 'undefined: D', 'pack Rapid: FG'],
    ['S5', 'Curier: B'],
    ['S7', 'pack undefined: E', 'pack undefined: H'],
  ]);
  expect(getVendorIdsFromCart({cart})).toEqual([1, 5, 9, 7]);
  expect(getCartInfoGroupedByVendor({cart: null}, sellers)).toEqual([]);
});

test('a delivery service goes to the deliveries of its carriers, any other to the seller', () => {
  const service = (charge_code: string, seller_id: number, carrier?: string[]) => ({
    charge_code,
    seller_id,
    carrier,
  });
  const shipping_services = [
    service('carry', 1, ['RAPID']),
    service('any', 1, []),
    service('nobody', 1, ['Altul']),
    service('unknown', 9),
    service('single', 5, ['Altul']),
  ];
  const withServices = {...cart, items_order: cart.items_order!.slice(0, 1), shipping_services} as Cart;
  const codes = (services: {charge_code: string}[]) => services.map(({charge_code}) => charge_code).join();
  const shown = getCartInfoGroupedByVendor({cart: withServices}, sellers, true).map(
    ({vendorShippingServices, deliveries}) => [
      codes(vendorShippingServices),
      ...deliveries.map(({deliveryShippingServices}) => codes(deliveryShippingServices)),
    ],
  );
  expect(shown).toEqual([
    ['any', 'carry', '', ''],
    ['single', ''],
    ['', '', ''],
  ]);
});

test('each seller has the amounts of its own part of the cart', () => {
  const amounts = (ofFirst: number, ofFifth: number) => ({1: ofFirst, 5: ofFifth});
  const perSeller = (ofFirst: number, ofFifth: number) => [
    {seller_id: 1, value: ofFirst},
    {seller_id: '5', value: ofFifth},
  ];
  const priced = {
    ...cart,
    sub_totals: amounts(10, 50),
    discount_totals: amounts(-1, -5),
    totals: amounts(9, 45),
    shipping_taxes: perSeller(2, 6),
    payment_method: {additional_data: {payment_tax: perSeller(3, 7)}},
  } as unknown as Cart;
  const shown = getCartInfoGroupedByVendor({cart: priced}, sellers).map(({vendorSubtotal}) => [
    vendorSubtotal.subtotal,
    vendorSubtotal.discountTotals,
    vendorSubtotal.totals,
    vendorSubtotal.paymentTax,
    ...(vendorSubtotal.shippingTaxes ?? []).map(({value}) => value),
  ]);
  expect(shown).toEqual([
    [10, -1, 9, 3, 2],
    [50, -5, 45, 7, 6],
    [undefined, undefined, undefined, undefined],
  ]);
});
