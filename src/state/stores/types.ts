/*
 * The action and state of the stores, null until they are loaded.
 */
import type {Store} from '@/models/stores';

export const GET_STORES_SUCCESS = 'GET_STORES_SUCCESS' as const;

export type StoresInfo = {stores: Store[] | null};
