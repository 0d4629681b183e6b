/*
 * Hands the loaded stores to `storesInfoReducer`, which replaces the whole list.
 */
import type {Store} from '@/models/stores';

import {GET_STORES_SUCCESS} from './types';

export const getStoresSuccess = (payload: Store[]) => ({type: GET_STORES_SUCCESS, payload});
