import type {SortOrder} from '@/constants/sorting';
import type {FilterGroup, FilterOption, FiltersData, MarkedPromotionFilterGroup} from '@/models/filters';

import {asList, asText} from './lenient';

type Pair = [attribute: string, value: string | number];
type Option = {slug: string; attributeSlug?: string};

/** A chosen option of a group, with the pair that an ordinary group sends for it. */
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

/** The request's filter part for the options that are marked in the groups. */
export const getFiltersDataForSelectedLayeredNavigation = (groups: Groups): FiltersData =>
  encodeGroups(groups, option => option.is_selected);

/** The same for the resealed catalogue, where an option counts only in the group in which it was ticked. */
export const getFiltersDataForSelectedLayeredNavigationNEW = (groups: Groups): FiltersData =>
  encodeGroups(
    groups,
    (option, group) => option.is_selected && option.categoryAttributeCode === group.attribute_code,
  );

/** The same for a campaign's filters. */
export const getFiltersDataForPromotions = (
  groups: readonly MarkedPromotionFilterGroup[] | null | undefined,
): FiltersData =>
  encode(
    asList(groups).flatMap(group =>
      asList(group.options)
        .filter(option => option?.isSelected)
        .map(option => ({groupSlug: group.slug, option, pair: [group.slug, option.slug] as Pair})),
    ),
  );

/** Every marked option, in the order of the groups. */
export const getSelectedFilters = (groups: Groups): FilterOption[] =>
  asList(groups).flatMap(group => asList(group.filters).filter(option => option?.is_selected));

export const computeSelectedFiltersForLayeredNavigation = (groups: Groups): FilterOption[] =>
  getSelectedFilters(groups).filter(option => option.is_selected === true);

/** A link names its filters and its order as pairs: "brand/x_y/price/100-200/order/price/dir/asc". */
const pairsOfPath = (path: string | null | undefined): [attribute: string, value: string][] => {
  const segments = asText(path).replace(/^\/+/, '').split('/');
  return segments.flatMap((attribute, index) =>
    index % 2 === 0 && segments[index + 1] ? [[attribute, segments[index + 1]]] : [],
  );
};

/** A copy of the groups in which exactly the options that the link names are marked. */
export const getSelectedLayeredNavigationForUrl = (groups: Groups, path: string): FilterGroup[] => {
  const segments = new Set(asText(path).split('/'));
  const wanted = new Set(pairsOfPath(path).flatMap(([, values]) => values.split('_')));
  return asList(groups).map(group => ({
    ...group,
    filters: asList(group.filters).map(option => {
      // Links join the bounds of a price range with "-", since "_" stands between their values.
      const valueInLink = group.slug === 'price' ? option.slug.replace('_', '-') : option.slug;
      const isOfNamedAttribute = !option.attributeSlug || segments.has(option.attributeSlug);
      return {...option, is_selected: wanted.has(valueInLink) && isOfNamedAttribute};
    }),
  }));
};

/** The order that a link asks for; null when it names none, or only half of one. */
export const getSortPartFromUrl = (path: string | null | undefined): SortOrder | null => {
  const {order, dir} = Object.fromEntries(pairsOfPath(path));
  return order && dir ? {sort_attribute: order, sort_direction: dir} : null;
};

export const removeSortFromUrl = (path: string): string =>
  pairsOfPath(path)
    .filter(([attribute]) => attribute !== 'order' && attribute !== 'dir')
    .map(pair => pair.join('/'))
    .join('/');

/** Query of the resealed catalogue for the filters of a link. */
export const getFiltersFromUrlPart = (path: string): string => {
  const pairs = pairsOfPath(path);
  const isPrice = ([attribute]: [string, string]) => attribute.includes('price');
  const parts = pairs
    .filter(pair => !isPrice(pair))
    .map(([attribute, values]) => `filter=${attribute}:${values}`);
  const ranges = pairs.find(isPrice)?.[1].split('_') ?? [];
  const lower = ranges[0]?.split('-')[0];
  const upper = ranges.at(-1)?.split('-')[1];
  if (lower && upper) {
    parts.push(priceRange(lower, upper));
  }
  return `?${parts.join('&')}`;
};

/** "99 - 199" of the price option "99.99-199.99". */
export const renderFilterPillPrice = (label: string): string =>
  asText(label)
    .split('-')
    .map(bound => Math.trunc(Number(bound)))
    .join(' - ');

const PRICE_GROUP = 'Pret';

/** Its options are stars, and only one of them may be chosen. */
export const isRatingGroup = (groupLabel: string): boolean =>
  groupLabel.toLocaleLowerCase() === 'rating minim';

/** A filter value as shoppers read it, in the group with this label. */
export const filterText = (groupLabel: string, label: string): string =>
  groupLabel === PRICE_GROUP ? renderFilterPillPrice(label) : label;
