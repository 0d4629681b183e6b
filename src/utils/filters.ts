import type {SortOrder} from '@/constants/sorting';
import type {FilterGroup, FilterOption, FiltersData} from '@/models/filters';
import type {PromotionFilterGroup} from '@/models/promotions';

import {asList, asText} from './lenient';

type Pair = [attribute: string, value: string | number];
type Option = {slug: string; attributeSlug?: string};

/** A selected option, with the query pair that it has in ordinary groups. */
type Choice = {groupSlug: string; option: Option; pair: Pair};

const priceRange = (lower: number | string, upper: number | string) =>
  `min_price=${lower}&max_price=${upper}`;

const encode = (choices: Choice[]): FiltersData => {
  const valuesByAttribute = new Map<string, Pair[1][]>();
  const priceRanges: number[][] = [];
  for (const {groupSlug, option, pair} of choices) {
    if (groupSlug === 'price') {
      priceRanges.push(option.slug.split('_').map(Number));
      continue;
    }
    const [attribute, value]: Pair =
      groupSlug === 'general' ? [option.attributeSlug ?? '', option.slug] : pair;
    valuesByAttribute.set(attribute, [...(valuesByAttribute.get(attribute) ?? []), value]);
  }
  const parts = [...valuesByAttribute].map(
    ([attribute, values]) => `filter=${attribute}:${values.join('_')}`,
  );
  if (priceRanges.length > 0) {
    const lower = Math.min(...priceRanges.map(([from]) => from));
    const upper = Math.max(...priceRanges.map(([, to]) => to));
    parts.push(priceRange(lower, upper));
  }
  return {data: parts.join('&'), priceFilterLength: priceRanges.length};
};

type Groups = readonly FilterGroup[] | null | undefined;

const encodeGroups = (
  groups: Groups,
  counts: (option: FilterOption, group: FilterGroup) => boolean,
): FiltersData =>
  encode(
    asList(groups).flatMap(group =>
      asList(group.filters)
        .filter(option => option && counts(option, group))
        .map(option => ({groupSlug: group.slug, option, pair: [group.attribute_code, option.value] as Pair})),
    ),
  );

/** The query parameters for the selected options. */
export const getFiltersDataForSelectedLayeredNavigation = (groups: Groups): FiltersData =>
  encodeGroups(groups, option => option.is_selected);

/** The same for the open-box catalogue, where an option can be in several groups and counts only in one. */
export const getFiltersDataForSelectedLayeredNavigationNEW = (groups: Groups): FiltersData =>
  encodeGroups(
    groups,
    (option, group) => option.is_selected && option.categoryAttributeCode === group.attribute_code,
  );

/** The same for the filters of a campaign. */
export const getFiltersDataForPromotions = (
  groups: readonly PromotionFilterGroup[] | null | undefined,
): FiltersData =>
  encode(
    asList(groups).flatMap(group =>
      asList(group.options)
        .filter(option => option?.is_selected)
        .map(option => ({groupSlug: group.slug, option, pair: [group.slug, option.slug] as Pair})),
    ),
  );

/** All selected options, in the order of the groups. */
export const getSelectedFilters = (groups: Groups): FilterOption[] =>
  asList(groups).flatMap(group => asList(group.filters).filter(option => option?.is_selected));

export const computeSelectedFiltersForLayeredNavigation = (groups: Groups): FilterOption[] =>
  getSelectedFilters(groups).filter(option => option.is_selected === true);

/** Links contain filters and sorting as pairs: "brand/x_y/price/100-200/order/price/dir/asc". */
const pairsOfPath = (path: string | null | undefined): [attribute: string, value: string][] => {
  const segments = asText(path).replace(/^\/+/, '').split('/');
  return segments.flatMap((attribute, index) =>
    index % 2 === 0 && segments[index + 1] ? [[attribute, segments[index + 1]]] : [],
  );
};

/** Copies the groups and selects exactly the options of the link. */
export const getSelectedLayeredNavigationForUrl = (groups: Groups, path: string): FilterGroup[] => {
  const segments = new Set(asText(path).split('/'));
  const wanted = new Set(pairsOfPath(path).flatMap(([, values]) => values.split('_')));
  return asList(groups).map(group => ({
    ...group,
    filters: asList(group.filters).map(option => {
      // In links, price ranges have "-" between the bounds, because "_" separates values.
      const valueInLink = group.slug === 'price' ? option.slug.replace('_', '-') : option.slug;
      const isOfNamedAttribute = !option.attributeSlug || segments.has(option.attributeSlug);
      return {...option, is_selected: wanted.has(valueInLink) && isOfNamedAttribute};
    }),
  }));
};

/** The sorting in a link; null when it is missing or incomplete. */
export const getSortPartFromUrl = (path: string | null | undefined): SortOrder | null => {
  const {order, dir} = Object.fromEntries(pairsOfPath(path));
  return order && dir ? {sort_attribute: order, sort_direction: dir} : null;
};

export const removeSortFromUrl = (path: string): string =>
  pairsOfPath(path)
    .filter(([attribute]) => attribute !== 'order' && attribute !== 'dir')
    .map(pair => pair.join('/'))
    .join('/');

/** The open-box catalogue's query parameters for the filters of a link. */
export const getFiltersFromUrlPart = (path: string): string => {
  const pairs = pairsOfPath(path);
  const isPrice = ([attribute]: [string, string]) => attribute.includes('price');
  const parts = pairs
    .filter(pair => !isPrice(pair))
    .map(pair => pair.map(encodeURIComponent))
    .map(([attribute, values]) => `filter=${attribute}:${values}`);
  const ranges = pairs.find(isPrice)?.[1].split('_') ?? [];
  const lower = ranges[0]?.split('-')[0];
  const upper = ranges.at(-1)?.split('-')[1];
  if (lower && upper) {
    parts.push(priceRange(lower, upper));
  }
  return `?${parts.join('&')}`;
};

/** Formats the price range "99.99-199.99" as "99 - 199". */
export const renderFilterPillPrice = (label: string): string =>
  asText(label)
    .split('-')
    .map(bound => Math.trunc(Number(bound)))
    .join(' - ');

const PRICE_GROUP = 'Pret';

/** The options of this group are stars, and only one can be selected. */
export const isRatingGroup = (groupLabel: string): boolean =>
  groupLabel.toLocaleLowerCase() === 'rating minim';

/** The text of an option, depending on its group. */
export const filterText = (groupLabel: string, label: string): string =>
  groupLabel === PRICE_GROUP ? renderFilterPillPrice(label) : label;
