import {createContext} from 'react';

import type {Country} from '@/models/content';

/** The countries that can be selected; null until they are loaded. */
export const CountriesContext = createContext<Country[] | null>(null);
