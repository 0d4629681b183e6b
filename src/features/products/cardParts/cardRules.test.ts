/*
 * Checks the card rules with small hand-made labels and props, without rendering a card. The
 * expected values cover the edges: missing lists, ties, units without a slash and a single
 * variant.
 */
import type {ProductLabel} from '@/models/catalogue';

import {packageUnitOf, sortLabels} from './cardRules';
import {variationInputs} from './productCardInputs';

const label = (title: string, show_on_listing: 0 | 1, priority = 0): ProductLabel => ({
  title,
  show_on_listing,
  priority,
});

// In the third row "b" has the highest priority, 9, but is hidden. That leaves "a" with 1 and "c"
// with 5, so "c" comes first, with two shown and one hidden.
test.each([
  ['no list', null, undefined, 0, 0],
  ['hidden labels alone', [label('a', 0), label('b', 0)], undefined, 0, 2],
  ['the most important of those shown', [label('a', 1, 1), label('b', 0, 9), label('c', 1, 5)], 'c', 2, 1],
  ['the first of equals', [label('a', 1, 3), label('b', 1, 3)], 'a', 2, 0],
])('labels: %s', (_, labels, title, shownCount, hiddenCount) => {
  // Copied before the call, because `sort` works in place.
  const given = labels && [...labels];
  expect(sortLabels(labels)).toEqual({
    firstLabel: title === undefined ? undefined : expect.objectContaining({title}),
    shownCount,
    hiddenCount,
  });
  // Fails if the caller's own array gets reordered.
  expect(labels).toEqual(given);
});

test('only a product that is priced per unit has a unit behind its price', () => {
  const perFactor = {priceUnit: 'lei/m2', sellingPrice: 10, pricePerPackage: true};
  expect(packageUnitOf(perFactor)).toBe('m2');
  expect(packageUnitOf({...perFactor, pricePerPackage: false})).toBeUndefined();
  // Without a slash `split` gives one part, so there is no unit to return.
  expect(packageUnitOf({...perFactor, priceUnit: 'lei'})).toBeUndefined();
});

test('the number of variants is shown from two on', () => {
  expect(variationInputs({variations_info: {size: 1}})).toEqual({
    hasVariationsInfo: false,
    variationInfoText: '',
  });
  expect(variationInputs({variations_info: {size: 3, label: 'culori'}}).variationInfoText).toBe('3 culori');
});
