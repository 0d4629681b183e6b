import type {Country} from '@/models/content';
import {replaceDiacritics} from '@/utils/text';

const forSearch = (text: string) => replaceDiacritics(text.toLocaleLowerCase());

/** The countries whose name holds the text, whatever its case and diacritics, sorted by name. */
export function findCountries(countries: readonly Country[], searchText: string): Country[] {
  const wanted = forSearch(searchText);
  return countries
    .filter(({name}) => forSearch(name).includes(wanted))
    .sort((one, other) => one.name.localeCompare(other.name));
}
