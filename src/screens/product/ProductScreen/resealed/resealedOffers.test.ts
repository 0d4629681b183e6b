/*
 * Checks the summary text for several lists of open-box prices, sorting each list with
 * cheapestFirst before resealedSummary reads it.
 */
import type {ResealedOffer} from '@/models/product';

import {cheapestFirst, resealedSummary} from './resealedOffers';

/**
 * The cast allows offers that hold just a price, the one field both functions read.
 */
const resealed = (...prices: (number | undefined)[]) =>
  cheapestFirst(prices.map(selling_price => ({price: {selling_price}}) as ResealedOffer));

test.each([
  [[], ''],
  [[849.9], 'Un resigilat la 849,9 lei.  '],
  [[undefined], 'Un produs resigilat.  '],
  [[1000, undefined, 950, 999.99], '4 resigilate, de la 950 lei.  '],
  [[undefined, undefined], '2 de produse resigilate.  '],
])('open-box units at %j', (prices, text) => expect(resealedSummary(resealed(...prices))).toBe(text));
