/*
 * Checks the product rules that decide what a product page offers: the main offer, the classes of
 * seller, benefits, the summary of open-box units, and extra services. Each test calls plain
 * functions on small hand-made objects, without a store or rendering.
 */
import type {CatalogProduct, ProductOffer, ResealedOffer, ServiceLinks} from '@/models/product';
import {cheapestFirst, resealedSummary} from '@/screens/product/ProductScreen/resealedOffers';

import {benefitsOfSeller, isInternalOffer, isMarketplaceSeller, mainOfferOf} from './offers';
import {extraServices, fundVoucherOf, ServicesLinks} from './ServicesLinks';

/**
 * Holds nothing but a seller, which is enough because these rules read no other field of an offer.
 * The cast hides the absent ones from the type checker.
 */
const offerOf = (id: number) => ({seller: {id, name: `S${id}`}}) as ProductOffer;

test.each<[string, Partial<CatalogProduct>, number | undefined]>([
  ['the offer that the product names', {offers: [offerOf(1), offerOf(12)], mainOffer: 1}, 12],
  ['else the first one', {offers: [offerOf(3), offerOf(12)]}, 3],
  ['the first one for a place that no offer has', {offers: [offerOf(1)], mainOffer: 4}, 1],
  ['nobody without offers', {}, undefined],
])('the page speaks for %s', (_, product, id) => expect(mainOfferOf(product)?.seller.id).toBe(id));

// Ids 2 and 9 belong to neither group, so "not the shop" must not be taken to mean "marketplace".
test('sellers 1 and 3 are the shop, those above 9 have a page', () => {
  const sellers = [1, 2, 3, 9, 10].map(id => ({id, name: ''}));
  expect(sellers.filter(isInternalOffer).map(({id}) => id)).toEqual([1, 3]);
  expect(sellers.filter(isMarketplaceSeller).map(({id}) => id)).toEqual([10]);
});

test('a benefit goes with the sellers that it names, or with all', () => {
  const benefits = [{title: 'toti'}, {title: 'noi', seller_ids: [1]}, {title: 'ei', seller_ids: [25]}];
  expect(benefitsOfSeller(benefits, {id: 25, name: ''}).map(({title}) => title)).toEqual(['toti', 'ei']);
  expect(benefitsOfSeller(benefits, undefined).map(({title}) => title)).toEqual(['toti']);
});

/**
 * Sorts the units before they are summed up, so the rows below may give prices in any order.
 */
const resealed = (...prices: (number | undefined)[]) =>
  cheapestFirst(prices.map(selling_price => ({price: {selling_price}}) as ResealedOffer));

// Units without a price still count: the fourth row has four units, and its "de la" price is 950,
// the lowest of the three known ones. When no unit has a price, the text names none. The two
// spaces at the end are part of the expected text.
test.each([
  [[], ''],
  [[849.9], 'Un resigilat la 849,9 lei.  '],
  [[undefined], 'Un produs resigilat.  '],
  [[1000, undefined, 950, 999.99], '4 resigilate, de la 950 lei.  '],
  [[undefined, undefined], '2 de produse resigilate.  '],
])('open-box units at %j', (prices, text) => expect(resealedSummary(resealed(...prices))).toBe(text));

test('services keep their order, and the voucher of the environment fund stands apart', () => {
  const service = (sku: string, url_key = sku) => ({sku, name: sku, url_key});
  const services = new ServicesLinks({
    install: [service('MONTAJ')],
    buyback: [service('AFM', 'rabla-afm'), service('PRELUARE')],
    delivery: [service('AFM2', 'rabla-afm')],
  });
  expect(extraServices(services).map(([kind, options]) => [kind, options.map(({sku}) => sku)])).toEqual([
    ['install', ['MONTAJ']],
    ['buyback', ['PRELUARE']],
  ]);
  expect(fundVoucherOf(services)?.sku).toBe('AFM');
  // Both an empty array and an empty object have no entries, so either form of "no links" must
  // give no services.
  const none: ServiceLinks[] = [[], {}];
  expect(none.map(links => extraServices(new ServicesLinks(links)))).toEqual([[], []]);
});
