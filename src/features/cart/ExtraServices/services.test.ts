/*
 * Checks the pure functions behind the choice of services: which offers a line shows and in what
 * order, and how a selection reacts to toggling. Nothing is rendered, and both tests reduce the
 * results to SKUs, so order and membership are what is compared.
 */
import type {CartServiceOffer} from '@/models/cart';

import {chooseableServices, offerPrice} from './offeredServices';
import {nothingSelected, selectedOffers, toggleOption, toggleService} from './serviceSelection';

const offer = (sku: string, price = 1, url_key?: string): CartServiceOffer => ({
  sku,
  name: sku,
  price,
  url_key,
});
/**
 * A price of 0 would sort it first, so its absence from the result shows filtering and not
 * sorting.
 */
const voucher = offer('V', 0, 'rabla-afm');

test('services are offered cheapest first; the voucher of the environment fund is offered elsewhere', () => {
  const skus = (offers: Parameters<typeof chooseableServices>[0]) =>
    chooseableServices(offers).map(([category, list]) => [category, list.map(({sku}) => sku)]);
  // A and C both cost 30 and keep their given order: 30, 5, 30 becomes B, A, C.
  expect(
    skus({install: [offer('A', 30), offer('B', 5), offer('C', 30)], buyback: [voucher, offer('D')]}),
  ).toEqual([
    ['install', ['B', 'A', 'C']],
    ['buyback', ['D']],
  ]);
  // A category left without offers disappears instead of staying with an empty list.
  expect(skus({buyback: [voucher]})).toEqual([]);
  expect(offerPrice(offer('A', 129))).toBe('129.00 lei');
});

test('one service of a category at most, and options only with the services that they were chosen for', () => {
  const skus = (selection: typeof nothingSelected) => selectedOffers(selection).map(({sku}) => sku);
  let selection = toggleService(nothingSelected, 'install', offer('A'));
  selection = toggleOption(selection, 'install', offer('A+'));
  selection = toggleOption(selection, 'install', offer('A++'));
  // A++ has taken the place of A+, so a category keeps one option beside its service.
  expect(skus(selection)).toEqual(['A', 'A++']);
  expect(skus(toggleOption(selection, 'install', offer('A++')))).toEqual(['A']);
  expect(skus(toggleService(selection, 'extra_warranty', offer('W')))).toEqual(['A', 'W']);
  // Replacing A by B, or switching A off as below, also drops A++.
  expect(skus(toggleService(selection, 'install', offer('B')))).toEqual(['B']);
  expect(skus(toggleService(selection, 'install', offer('A')))).toEqual([]);
});
