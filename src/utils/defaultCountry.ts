import type {Country} from '@/models/content';

/** Home: first in every list of countries, and in place of a missing choice. */
export const defaultCountry: Country = {active: true, code: 'RO', name: 'Romania', phone_prefix: '+40'};
