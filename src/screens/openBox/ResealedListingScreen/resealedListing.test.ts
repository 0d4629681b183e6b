/*
 * Checks the plain functions behind the open-box listing without rendering or requesting anything.
 * The first two tables go from link parameters to a request path and from a category key to the
 * rows of a level; the last test goes from selected filter options to a query and its analytics
 * description.
 */
import type {ResealedCategoryNode} from '@/models/catalogue';
import type {FilterGroup} from '@/models/filters';

import {buildData} from './categoryLevels';
import {allowsOneOption, describeChoice, queryOf} from './ResealedFilters/resealedFilterRules';
import {openingChoice, pagePath} from './resealedListing';

// Runs openingChoice and pagePath together, so reading and encoding are both covered. "/" in a key
// has to become %2F to stay in one path segment, and "&" and "=" in a filter value become %26 and
// %3D so that they can't add parameters. A filter without a type, such as "culoare", adds nothing.
test.each([
  [{}, 1, 'catalog/resealed/category?size=100&page=1'],
  [{categoryKey: 'a/b'}, 1, 'catalog/resealed/category/a%2Fb?size=100&page=1'],
  [
    {
      categoryFilter: 'brand',
      categoryType: 'apple_samsung',
      subCategoryFilter1: 'order',
      subCategoryType1: 'price',
      subCategoryFilter2: 'dir',
      subCategoryType2: 'asc',
    },
    2,
    'catalog/resealed/category?filter=brand:apple_samsung&size=100&page=2&sort=price&dir=asc',
  ],
  [
    {categoryFilter: 'brand', categoryType: 'x&page=9', subCategoryFilter1: 'culoare'},
    1,
    'catalog/resealed/category?filter=brand:x%26page%3D9&size=100&page=1',
  ],
])('a link with %j asks for its page %i', (params, page, path) =>
  expect(pagePath(openingChoice(params), page)).toBe(path),
);

const leaf = (url_key: string): ResealedCategoryNode => ({url_key, name: url_key.toUpperCase()});
const tree: ResealedCategoryNode[] = [
  {...leaf('tv'), subcategories: [{...leaf('led'), subcategories: [leaf('led-4k')]}, leaf('oled')]},
  leaf('gaming'),
];

// A category with subcategories opens its own level, while a leaf such as "oled" shows its
// parent's. "gaming" has neither children nor a parent, so it falls back to the main menu, as an
// unknown key does.
test.each([
  ['', false, 'Produse resigilate', ['', 'tv', 'gaming']],
  ['unknown', false, 'Produse resigilate', ['', 'tv', 'gaming']],
  ['gaming', false, 'Produse resigilate', ['', 'tv', 'gaming']],
  ['tv', false, 'TV', ['tv', 'led', 'oled']],
  ['oled', false, 'TV', ['tv', 'led', 'oled']],
  ['led-4k', false, 'LED', ['led', 'led-4k']],
  ['led', true, 'TV', ['tv', 'led', 'oled']],
  ['tv', true, 'Produse resigilate', ['', 'tv', 'gaming']],
])('category "%s" (up: %s) is shown on the level %s', (key, isUp, label, keys) => {
  const rows = buildData(tree, key, isUp);
  expect(rows[0].listingLabel).toBe(label);
  expect(rows.map(({url_key}) => url_key)).toEqual(keys);
});

const group = (attribute_code: string, slug: string, ...selected: string[]): FilterGroup => ({
  attribute_code,
  slug,
  label: slug,
  is_selected: selected.length > 0,
  filters: ['10_20', 'apple-12', 'da'].map(option => ({
    slug: option,
    value: `v-${option}`,
    label: option,
    count: 1,
    attributeSlug: slug === 'general' ? 'nfc' : undefined,
    is_selected: selected.includes(option),
  })),
});

test('the answer’s selected options make the query, and its description for analytics', () => {
  const groups = [
    group('brand', 'brand-3', 'apple-12'),
    group('general', 'general', 'da'),
    group('color', 'c'),
  ];
  // The "general" group is queried by its option's own attribute, "nfc", and the price option
  // "10_20" is split into min_price and max_price.
  expect(queryOf([...groups, group('price', 'price', '10_20')])).toBe(
    'filter=brand:v-apple-12&filter=nfc:da&min_price=10&max_price=20',
  );
  // Group "c" is described although nothing in it is selected, and "apple-12" is reported as
  // "apple".
  expect(describeChoice(groups, groups[2])).toEqual({
    type: 'filter_apply',
    category: 'c',
    selectedFilters: 'brand-3,general,c',
    allFiltersSelectedCategories: 'brand|general|c',
    allFiltersSelectedValues: 'apple|da',
  });
  expect(['Pret', 'Rating minim', 'Brand'].map(allowsOneOption)).toEqual([true, true, false]);
});
