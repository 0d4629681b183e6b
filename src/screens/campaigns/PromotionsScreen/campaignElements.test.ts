/*
 * Checks how a campaign's products and categories become the flat list of elements on the page.
 * The first test runs sorting and grouping together and compares the resulting lines; the second
 * builds small category trees and compares a textual form of what `formatHierarchy` returns.
 * Products and categories are partial objects holding little more than the tested fields.
 */
import {promotionsSortingOptions} from '@/constants/sorting';
import type {PromotionCategory, PromotionProduct} from '@/models/promotions';

import {
  formatHierarchy,
  getFilteredCategoryHierarchy,
  groupProducts,
  sortProductsArray,
} from './campaignElements';

/** Narrow products are named by small letters, wide ones by capitals. */
const productsOf = (names: string) =>
  [...names].map(sku => ({sku, display_type: sku === sku.toUpperCase() ? 1 : 0}) as PromotionProduct);

// Narrow products move ahead of wide ones to fill a line: in `aWbc` with two columns, `b` joins
// `a` before `W`. In `aW` nothing is left to fill the gap, so `a` stays alone.
test.each([
  ['aWbc', 2, ['ab', 'W', 'c']],
  ['aW', 2, ['a', 'W']],
  ['aWXb', 2, ['ab', 'W', 'X']],
  ['aWbc', 3, ['abc', 'W']],
  ['aWb', 3, ['ab', 'W']],
  ['abcde', 3, ['abc', 'de']],
])('%s in %i columns makes the lines %p', (names, columns, lines) => {
  // Both functions get the same column count, since the sorting fills lines of the length that the
  // grouping then cuts.
  const grouped = groupProducts(sortProductsArray(productsOf(names), columns), columns);
  expect(grouped.map(line => line.map(({sku}) => sku).join(''))).toEqual(lines);
});

/**
 * Keyed by product id. There is no 99, so that id stands for a product that cannot be found.
 */
const products = {
  1: {sku: 'a', display_type: 0, price: 100, final_price: 90},
  2: {sku: 'b', display_type: 0, price: 900, final_price: 100},
} as unknown as Record<string, PromotionProduct>;

/**
 * The name doubles as the slug, and `more` is spread last so that it can replace any default.
 */
const category = (name: string, more: Partial<PromotionCategory>): PromotionCategory => ({
  id: 1,
  name,
  slug: name,
  ...more,
});

/**
 * Writes each element as a short string, with two columns: titles with their level, lines as
 * joined skus, buttons as their link. Other kinds become an empty string, which explains the last
 * entry in the expected lists.
 */
const written = (shown: PromotionCategory, sorting = 0) =>
  formatHierarchy(getFilteredCategoryHierarchy(shown, products, promotionsSortingOptions[sorting]), 2).map(
    element => {
      switch (element.kind) {
        case 'categoryTitle':
          return `${element.level} ${element.name}`;
        case 'productLine':
          return element.line.map(({sku}) => sku).join('');
        case 'sectionButton':
          return element.link;
        default:
          return '';
      }
    },
  );

test('titles and sections without products are left out, however deep they lie', () => {
  const empty = category('gol', {
    product_ids: [99],
    subcategories: [category('mai gol', {subcategories: []})],
  });
  // `tv` has no products of its own, yet its title is expected because `led` below it has some.
  const tv = category('tv', {
    subcategories: [
      category('led', {product_ids: [1, 99, 2], properties: {view_all_link: '/l', view_all_text: 'x'}}),
    ],
  });
  // `gol` and `mai gol` vanish, and 99 drops out of `led`, leaving `ab`. No `0 oferte` is expected
  // here, where `oferte` has just subcategories, unlike in the next check, where it holds products
  // itself.
  expect(written(category('oferte', {subcategories: [empty, tv]}))).toEqual([
    '1 tv',
    '2 led',
    'ab',
    '/l',
    '',
  ]);
  expect(written(category('oferte', {product_ids: [1, 2]}), 2)).toEqual(['0 oferte', 'ba', '']);
  expect(written(empty)).toEqual([]);
});
