import type {FilterOption} from '@/models/filters';

/** The options that hold the search text, chosen ones first; while nothing is searched, a favourite before them. */
export function shownOptions(
  options: readonly FilterOption[],
  searchText: string,
  favoriteLabel?: string,
): FilterOption[] {
  const wanted = searchText.toLocaleLowerCase();
  const rank = (option: FilterOption) => {
    if (wanted === '' && favoriteLabel !== undefined && option.label === favoriteLabel) {
      return 0;
    }
    return option.is_selected ? 1 : 2;
  };
  return options
    .filter(({label}) => label.toLocaleLowerCase().includes(wanted))
    .sort((first, second) => rank(first) - rank(second));
}
