import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {Country} from '@/models/content';

const ROMANIA: Country = {active: true, code: 'RO', name: 'Romania', phone_prefix: '+40'};

/** The countries that the shop delivers to, home first. */
export async function loadCountries(): Promise<Country[]> {
  const {data} = await orvikAxiosInstance.get<{countries?: Country[]}>('/cms/countries');
  if (!data.countries) {
    throw new Error('The answer holds no countries');
  }
  return [ROMANIA, ...data.countries.filter(country => country.active === true)];
}
