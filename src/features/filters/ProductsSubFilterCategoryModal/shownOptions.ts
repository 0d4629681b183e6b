import type {FilterOption} from '@/models/filters';

/**
 * Filters the options by the search text. Selected ones come first; without a search text the favourite comes before them.
 * `ordering`: the same options at the time of the last sorting.
 */
export function shownOptions(
  options: readonly FilterOption[],
  searchText: string,
  favoriteLabel?: string,
  ordering = options,
): FilterOption[] {
  const wanted = searchText.toLocaleLowerCase();
  const rankOf = (label: string, position: number) => {
    if (wanted === '' && favoriteLabel !== undefined && label === favoriteLabel) {
      return 0;
    }
    return ordering[position]?.is_selected ? 1 : 2;
  };
  return options
    .map((option, position) => ({option, rank: rankOf(option.label, position)}))
    .filter(({option}) => option.label.toLocaleLowerCase().includes(wanted))
    .sort((first, second) => first.rank - second.rank)
    .map(({option}) => option);
}
