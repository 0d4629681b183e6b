import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Country} from '@/models/content';
import {defaultCountry} from '@/utils/defaultCountry';

/** The countries that the shop delivers to, home first. */
export async function loadCountries(): Promise<Country[]> {
  const {data} = await orvikAxiosInstance.get<{countries: Country[]}>('/cms/countries');
  return [defaultCountry, ...data.countries.filter(country => country.active === true)];
}
