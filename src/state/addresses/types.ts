import type {CustomerAddress} from '@/models/customer';

export const GET_ADDRESSES_START = 'GET_ADDRESSES_START' as const;
export const GET_ADDRESSES_SUCCESS = 'GET_ADDRESSES_SUCCESS' as const;
export const REMOVE_ADDRESSES = 'DELETE_ADDRESSES' as const;

export type AccountInfo = {addresses?: CustomerAddress[]};
