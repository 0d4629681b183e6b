/*
 * Keeps the retailer's stores. Null means not loaded yet, unlike an empty list.
 */
import type {getStoresSuccess} from './actions';
import {GET_STORES_SUCCESS, type StoresInfo} from './types';

export const storesInfoReducer = (
  state: StoresInfo = {stores: null},
  action: ReturnType<typeof getStoresSuccess>,
): StoresInfo => (action.type === GET_STORES_SUCCESS ? {stores: action.payload} : state);
