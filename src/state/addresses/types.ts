import type {Id} from '@/models/common';
import type {CustomerAddress} from '@/models/customer';

export const GET_ADDRESSES_START = 'GET_ADDRESSES_START' as const;
export const GET_ADDRESSES_SUCCESS = 'GET_ADDRESSES_SUCCESS' as const;
export const REMOVE_ADDRESSES = 'DELETE_ADDRESSES' as const;
export const SET_CONSULTANT_MODE_CUSTOMER = 'SET_CONSULTANT_MODE_CUSTOMER' as const;

/** The client that a store consultant or a phone-sales agent acts for. */
export type ConsultantModeCustomer = {
  isGuest: boolean;
  phone: string;
  email: string;
  customerId: Id | null;
  addresses: CustomerAddress[];
};

export type AccountInfo = {
  /** The signed-in customer's addresses; undefined until they have loaded. */
  addresses?: CustomerAddress[];
  consultantModeCustomer?: ConsultantModeCustomer | null;
};
