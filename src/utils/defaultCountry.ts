import type {Country} from '@/models/content';

/** The selected country when the customer hasn't selected one. */
export const defaultCountry: Country = {active: true, code: 'RO', name: 'Romania', phone_prefix: '+40'};
