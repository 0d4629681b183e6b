import type {FilterGroup, FilterOption} from '@/models/filters';

import {
  computeSelectedFiltersForLayeredNavigation,
  getFiltersDataForPromotions,
  getFiltersDataForSelectedLayeredNavigation,
  getFiltersDataForSelectedLayeredNavigationNEW,
  getFiltersFromUrlPart,
  getSelectedLayeredNavigationForUrl,
  getSortPartFromUrl,
  removeSortFromUrl,
  renderFilterPillPrice,
} from './filters';

const option = (slug: string, more: Partial<FilterOption> = {}): FilterOption => ({
  slug,
  value: `v-${slug}`,
  label: slug,
  count: 1,
  is_selected: true,
  ...more,
});
const group = (attribute_code: string, filters: FilterOption[], slug = attribute_code): FilterGroup => ({
  attribute_code,
  slug,
  label: slug,
  is_selected: false,
  filters,
});

describe('the query of the marked options', () => {
  test('gathers the values by attribute and puts the widest price range last', () => {
    const groups = [
      group('price', [option('100_200.00'), option('0_150'), option('900_999', {is_selected: false})]),
      group('brand', [option('x'), option('y')]),
      group(
        'mixed',
        [option('z', {attributeSlug: 'brand'}), option('w', {attributeSlug: 'color'})],
        'general',
      ),
    ];
    expect(getFiltersDataForSelectedLayeredNavigation(groups)).toEqual({
      data: 'filter=brand:v-x_v-y_z&filter=color:w&min_price=0&max_price=200',
      priceFilterLength: 2,
    });
  });

  test('is empty without a marked option', () => {
    const none = {data: '', priceFilterLength: 0};
    expect(getFiltersDataForSelectedLayeredNavigation([])).toEqual(none);
    expect(getFiltersDataForSelectedLayeredNavigation(undefined)).toEqual(none);
    expect(getFiltersDataForPromotions([])).toEqual(none);
  });

  test('counts, in the resealed catalogue, the options ticked in their own group', () => {
    const ticked = (slug: string, categoryAttributeCode?: string) => option(slug, {categoryAttributeCode});
    expect(
      getFiltersDataForSelectedLayeredNavigationNEW([
        group('brand', [ticked('x', 'brand'), ticked('y'), ticked('z', 'color')]),
      ]).data,
    ).toBe('filter=brand:v-x');
  });

  test("names a campaign's options by their slugs", () => {
    const options = [
      {slug: 'x', label: 'X', count: 1, is_selected: true},
      {slug: 'y', label: 'Y', count: 1, is_selected: false},
    ];
    const groups = [{id: 1, label: 'Brand', slug: 'brand', attribute_code: 'brand_code', options}];
    expect(getFiltersDataForPromotions(groups).data).toBe('filter=brand:x');
  });
});

describe('a link to a filtered listing', () => {
  test('marks the options that it names and no others, in a copy', () => {
    const groups = [
      group('brand', [option('x', {is_selected: false}), option('y')]),
      group(
        'mixed',
        [option('x', {attributeSlug: 'color'}), option('x', {attributeSlug: 'brand'})],
        'general',
      ),
      group('price', [option('100_200', {is_selected: false}), option('200_300')]),
    ];
    const marked = getSelectedLayeredNavigationForUrl(groups, 'brand/x_z/price/100-200');
    expect(marked.map(({filters}) => filters.map(({is_selected}) => is_selected))).toEqual([
      [true, false],
      [false, true],
      [true, false],
    ]);
    expect(computeSelectedFiltersForLayeredNavigation(marked)).toHaveLength(3);
    expect(groups[0].filters[1].is_selected).toBe(true);
  });

  test.each([
    ['brand/x_y/order/price/dir/asc', {sort_attribute: 'price', sort_direction: 'asc'}, 'brand/x_y'],
    ['order/price/dir/asc/brand/x', {sort_attribute: 'price', sort_direction: 'asc'}, 'brand/x'],
    ['order/price/dir/desc', {sort_attribute: 'price', sort_direction: 'desc'}, ''],
    ['preorder/da/redir/nu', null, 'preorder/da/redir/nu'],
    ['brand/x/order/price', null, 'brand/x'],
    ['brand/x/color', null, 'brand/x'],
    ['/brand/x/color/', null, 'brand/x'],
    ['', null, ''],
  ])('%s: its order and the rest', (path, sort, rest) => {
    expect(getSortPartFromUrl(path)).toEqual(sort);
    expect(removeSortFromUrl(path)).toBe(rest);
  });

  test.each([
    [
      'brand/x/culoare/negru_alb/price/100-200_300-400',
      '?filter=brand:x&filter=culoare:negru_alb&min_price=100&max_price=400',
    ],
    ['final_price/0-50', '?min_price=0&max_price=50'],
    ['price/10-20/brand/x', '?filter=brand:x&min_price=10&max_price=20'],
    ['price/10/brand/x', '?filter=brand:x'],
  ])('%s as a query of the resealed catalogue', (path, query) =>
    expect(getFiltersFromUrlPart(path)).toBe(query),
  );
});

test('a price pill shows whole lei', () => expect(renderFilterPillPrice('99.99-199.99')).toBe('99 - 199'));
