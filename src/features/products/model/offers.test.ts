/*
 * Checks which offer speaks for a product, how seller ids are classed, and which benefits a seller
 * gets.
 */
import type {CatalogProduct, ProductOffer} from '@/models/product';

import {benefitsOfSeller, isInternalOffer, isMarketplaceSeller, mainOfferOf} from './offers';

const offerOf = (id: number) => ({seller: {id, name: `S${id}`}}) as ProductOffer;

// `mainOffer` is an index into `offers`, not a seller id: 1 picks the second offer, whose seller
// is 12. Index 4 finds nothing in a list of one, so the first offer is used.
test.each<[string, Partial<CatalogProduct>, number | undefined]>([
  ['the offer that the product names', {offers: [offerOf(1), offerOf(12)], mainOffer: 1}, 12],
  ['else the first one', {offers: [offerOf(3), offerOf(12)]}, 3],
  ['the first one for a place that no offer has', {offers: [offerOf(1)], mainOffer: 4}, 1],
  ['nobody without offers', {}, undefined],
])('the page speaks for %s', (_, product, id) => expect(mainOfferOf(product)?.seller.id).toBe(id));

// Id 9 is the upper edge: it is neither the shop nor a marketplace seller, and 10 is the first
// with a page.
test('sellers 1 and 3 are the shop, those above 9 have a page', () => {
  const sellers = [1, 2, 3, 9, 10].map(id => ({id, name: ''}));
  expect(sellers.filter(isInternalOffer).map(({id}) => id)).toEqual([1, 3]);
  expect(sellers.filter(isMarketplaceSeller).map(({id}) => id)).toEqual([10]);
});

test('a benefit goes with the sellers that it names, or with all', () => {
  const benefits = [{title: 'toti'}, {title: 'noi', seller_ids: [1]}, {title: 'ei', seller_ids: [25]}];
  expect(benefitsOfSeller(benefits, {id: 25, name: ''}).map(({title}) => title)).toEqual(['toti', 'ei']);
  // With no seller known, a benefit that names sellers can't match, so the unrestricted one
  // remains.
  expect(benefitsOfSeller(benefits, undefined).map(({title}) => title)).toEqual(['toti']);
});
