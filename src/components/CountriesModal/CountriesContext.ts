import {createContext} from 'react';

import type {Country} from '@/models/content';

/** The countries that a phone number or an address may belong to; null until they are known. */
export const CountriesContext = createContext<Country[] | null>(null);
