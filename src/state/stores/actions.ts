import type {Store} from '@/models/stores';

import * as types from './types';
import type {RegionsAnswer} from './types';

export const getRegionsStart = () => ({type: types.GET_REGIONS_START});
export const getRegionsSuccess = (payload: RegionsAnswer) => ({type: types.GET_REGIONS_SUCCESS, payload});
export const getStoresStart = () => ({type: types.GET_STORES_START});
export const getStoresSuccess = (payload: Store[]) => ({type: types.GET_STORES_SUCCESS, payload});
