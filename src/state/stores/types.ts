import type {Region, Store} from '@/models/stores';

export const GET_REGIONS_START = 'GET_REGIONS_START' as const;
export const GET_REGIONS_SUCCESS = 'GET_REGIONS_SUCCESS' as const;
export const GET_STORES_START = 'GET_STORES_START' as const;
export const GET_STORES_SUCCESS = 'GET_STORES_SUCCESS' as const;

export type RegionsAnswer = {regions?: Region[]};

export type RegionsInfo = {regionsInfo: RegionsAnswer | null};
export type StoresInfo = {stores: Store[] | null};
