/*
 * Tests the functions that change the selection together with those that describe the change for
 * tracking. Both parts use the same small groups and compare compact results: joined slugs for a
 * selection, and an array of five fields for an event. The event functions don't change the
 * groups, so the tests pass them a state that stands for the result of a press.
 */
import type {FilterGroup, FilterOption} from '@/models/filters';

import {describeClearedAll, describeClearedGroup, describePress, describeRemoval} from './filterEvents';
import {clearAll, clearGroup, pressOption, removeOption, selectedOptions} from './filterGroups';

/**
 * Number endings in slugs such as "apple-1" are there to show where events keep them and where
 * they drop them.
 */
const option = (slug: string, is_selected = false, attributeSlug?: string): FilterOption => ({
  slug,
  label: slug,
  value: slug,
  count: 1,
  is_selected,
  attributeSlug,
});
/**
 * `is_selected` is derived from the options, so the groups start out consistent. The slug's "-12"
 * has to disappear from the event for a cleared group.
 */
const group = (attribute_code: string, filters: FilterOption[], label = attribute_code): FilterGroup => ({
  attribute_code,
  label,
  slug: `${attribute_code}-12`,
  is_selected: filters.some(({is_selected}) => is_selected),
  filters,
});

const brand = group('brand', [option('apple-1', true), option('nordek-2', true), option('orlexa-3')]);
const colour = group('culoare', [option('negru', true), option('alb')]);
const rating = group('rating', [option('5-stele', true), option('4-stele')], 'Rating minim');
/**
 * Both options have the slug "da", so just `attributeSlug` tells them apart.
 */
const mixed = group('general', [option('da', true, 'resigilate'), option('da', false, 'gratuit')]);
const groups = [brand, colour, rating, mixed];

/**
 * Prefers `attributeSlug`, so that the two "da" options appear as "resigilate" and "gratuit" in
 * the expected strings.
 */
const chosen = (changed: FilterGroup[]) =>
  selectedOptions(changed).map(({slug, attributeSlug}) => attributeSlug ?? slug);

// The options passed in are new objects, mostly with `is_selected` false, so they must be matched
// by their slugs. Pressing "apple-1" still deselects it, because the state in `groups` counts.
test.each([
  [
    'a further option',
    () => pressOption(groups, 'brand', option('orlexa-3')),
    'apple-1 nordek-2 orlexa-3 negru 5-stele resigilate',
  ],
  [
    'a chosen option again',
    () => pressOption(groups, 'brand', option('apple-1')),
    'nordek-2 negru 5-stele resigilate',
  ],
  [
    'another rating, of which there is one at a time',
    () => pressOption(groups, 'rating', option('4-stele')),
    'apple-1 nordek-2 negru 4-stele resigilate',
  ],
  [
    'the chosen rating again',
    () => pressOption(groups, 'rating', option('5-stele')),
    'apple-1 nordek-2 negru resigilate',
  ],
  [
    'one of two attributes whose options share a slug',
    () => pressOption(groups, 'general', option('da', false, 'gratuit')),
    'apple-1 nordek-2 negru 5-stele resigilate gratuit',
  ],
  [
    'a pill',
    () => removeOption(groups, 'general', option('da', true, 'resigilate')),
    'apple-1 nordek-2 negru 5-stele',
  ],
  ['the link of a group', () => clearGroup(groups, 'brand'), 'negru 5-stele resigilate'],
  ['the link of all groups', () => clearAll(groups), ''],
])('pressing %s', (_, press, expected) => {
  expect(chosen(press()).join(' ')).toBe(expected);
  // The shared groups still have their five selected options, which shows that a press returns new
  // groups and leaves its input alone.
  expect(chosen(groups)).toHaveLength(5);
});

test('a group counts as selected while one of its options is', () => {
  // Takes the second group of the result, so this also relies on the order being kept. "negru" was
  // its one selected option, and without it the flag turns false.
  const [, withoutColour] = removeOption(groups, 'culoare', option('negru'));
  expect(withoutColour.is_selected).toBe(false);
  expect(pressOption([withoutColour], 'culoare', option('alb'))[0].is_selected).toBe(true);
});

const two = [brand, colour];

// In `two`, "nordek-2" is selected and "orlexa-3" isn't, so pressing them reads as on and off.
// Turning an option off omits "brand" from the categories although two brands remain, whereas
// removing a pill keeps it.
test.each([
  [
    'an option turned on',
    () => describePress(two, 'brand', option('nordek-2')),
    ['filter_apply', 'brand', 'apple-1,nordek-2', 'brand|culoare', 'apple,nordek|negru'],
  ],
  [
    'an option turned off',
    () => describePress(two, 'brand', option('orlexa-3')),
    ['filter_clear', 'brand', 'orlexa-3', 'culoare', 'apple,nordek|negru'],
  ],
  [
    'a removed pill',
    () => describeRemoval(two, 'brand', option('orlexa-3')),
    ['filter_clear', 'brand', 'orlexa-3', 'brand|culoare', 'apple,nordek|negru'],
  ],
  [
    'a cleared group',
    () => describeClearedGroup(clearGroup(two, 'brand'), brand),
    ['filter_clear', 'brand', 'apple-1,nordek-2', 'culoare', 'negru'],
  ],
  [
    'all cleared',
    () => describeClearedAll(two),
    ['filter_clear', 'brand|culoare', 'apple,nordek|negru', '', ''],
  ],
])('events tell of %s', (_, describe, expected) => {
  const event = describe();
  // The order of these fields has to match the arrays in the table above.
  expect([
    event.type,
    event.category,
    event.selectedFilters,
    event.allFiltersSelectedCategories,
    event.allFiltersSelectedValues,
  ]).toEqual(expected);
});
