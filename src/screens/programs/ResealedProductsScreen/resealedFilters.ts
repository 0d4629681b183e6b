import type {FilterGroup, FilterOption} from '@/models/filters';
import type {ResealedOffer} from '@/models/product';
import {foldText} from '@/utils/text';

type StoreOfOffer = ResealedOffer['stock']['store_availability_location'];

// The second code is that of the same group in listings, where the favourite store is marked.
const GROUPS: {code: string; label: string; nameIn: (store: StoreOfOffer) => string}[] = [
  {code: 'region', label: 'Judet', nameIn: store => store.region_name},
  {code: 'stock_stores_ids', label: 'Magazin', nameIn: store => store.name},
];

const slugIn = (code: string, {stock}: ResealedOffer) =>
  foldText(GROUPS.find(group => group.code === code)!.nameIn(stock.store_availability_location));

/** The counties and the stores of the offers, with the number of offers in each. */
export const filterGroupsOf = (offers: readonly ResealedOffer[]): FilterGroup[] =>
  GROUPS.map(({code, label, nameIn}) => {
    const options = new Map<string, FilterOption>();
    for (const offer of offers) {
      const name = nameIn(offer.stock.store_availability_location);
      const slug = foldText(name);
      const count = (options.get(slug)?.count ?? 0) + 1;
      options.set(slug, {
        ...(options.get(slug) ?? {slug, label: name, value: slug, is_selected: false}),
        count,
      });
    }
    return {attribute_code: code, slug: code, label, is_selected: false, filters: [...options.values()]};
  });

/** The offers that match the selected counties and stores. A group without a selection matches all. */
export const filterOffers = (
  offers: readonly ResealedOffer[],
  groups: readonly FilterGroup[],
): ResealedOffer[] =>
  groups.reduce<ResealedOffer[]>(
    (left, {attribute_code, filters}) => {
      const chosen = filters.filter(({is_selected}) => is_selected).map(({slug}) => slug);
      return chosen.length > 0 ? left.filter(offer => chosen.includes(slugIn(attribute_code, offer))) : left;
    },
    [...offers],
  );

/** The options of a group that are still possible with the other group's selection. */
export function possibleOptions(
  offers: readonly ResealedOffer[],
  groups: readonly FilterGroup[],
  {attribute_code, filters}: FilterGroup,
): FilterOption[] {
  const others = groups.filter(group => group.attribute_code !== attribute_code);
  const slugs = filterOffers(offers, others).map(offer => slugIn(attribute_code, offer));
  return filters.filter(({slug}) => slugs.includes(slug));
}
