import type {Country} from '@/models/content';
import {containsText} from '@/utils/text';

/** Finds countries by a part of their name, ignoring case and diacritics, and sorts them by name. */
export function findCountries(countries: readonly Country[], searchText: string): Country[] {
  return countries
    .filter(({name}) => containsText(name, searchText))
    .sort((one, other) => one.name.localeCompare(other.name));
}
