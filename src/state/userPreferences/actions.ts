/*
 * Creates the action that replaces the currency in the store.
 */
import {SET_CURRENCY} from './types';
import type {Currency} from './types';

export const setUserPreferencesCurrency = (payload: Currency) => ({type: SET_CURRENCY, payload});
