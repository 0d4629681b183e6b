import type {Id} from '@/models/common';
import type {FilterGroup, FilterOption} from '@/models/filters';
import type {ResealedOffer} from '@/models/product';
import {foldText} from '@/utils/text';

type StoreOfOffer = ResealedOffer['stock']['store_availability_location'];

const GROUPS: {code: string; label: string; nameIn: (store: StoreOfOffer) => string}[] = [
  {code: 'region', label: 'Judet', nameIn: store => store.region_name},
  {code: 'store', label: 'Magazin', nameIn: store => store.name},
];

const slugIn = (code: string, {stock}: ResealedOffer) =>
  foldText(GROUPS.find(group => group.code === code)!.nameIn(stock.store_availability_location));

/** The counties and the stores of the offers, with the number of offers in each. The favourite store comes first. */
export const filterGroupsOf = (offers: readonly ResealedOffer[], favoriteStoreId?: Id): FilterGroup[] =>
  GROUPS.map(({code, label, nameIn}) => {
    const options = new Map<string, FilterOption>();
    for (const offer of offers) {
      const store = offer.stock.store_availability_location;
      const name = nameIn(store);
      const slug = foldText(name);
      const count = (options.get(slug)?.count ?? 0) + 1;
      options.set(slug, {
        ...(options.get(slug) ?? {
          slug,
          label: name,
          value: slug,
          is_selected: false,
          isFavoriteStore: code === 'store' && store.id === favoriteStoreId,
        }),
        count,
      });
    }
    const filters = [...options.values()].sort(
      (one, other) => Number(other.isFavoriteStore) - Number(one.isFavoriteStore),
    );
    return {attribute_code: code, slug: code, label, is_selected: false, filters};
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
