import type {Country} from '@/models/content';
import {replaceDiacritics} from '@/utils/text';

const forSearch = (text: string) => replaceDiacritics(text.toLocaleLowerCase());

/** Finds countries by a part of their name, ignoring case and diacritics, and sorts them by name. */
export function findCountries(countries: readonly Country[], searchText: string): Country[] {
  const wanted = forSearch(searchText);
  return countries
    .filter(({name}) => forSearch(name).includes(wanted))
    .sort((one, other) => one.name.localeCompare(other.name));
}
