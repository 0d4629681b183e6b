import type {Customer} from '@/models/customer';

export const POST_LOGIN_START = 'POST_LOGIN_START' as const;
export const POST_LOGIN_SUCCESS = 'POST_LOGIN_SUCCESS' as const;
export const POST_LOGIN_FAIL = 'POST_LOGIN_FAIL' as const;
export const HANDLE_LOGGED_DATA = 'HANDLE_LOGGED_DATA' as const;
export const INIT_SESSION = 'INIT_SESSION' as const;
export const INIT_SESSION_FINISH = 'INIT_SESSION_FINISH' as const;
export const LOG_OUT_START = 'LOG_OUT_START' as const;
export const LOG_OUT_FINISH = 'LOG_OUT_FINISH' as const;
export const UPDATE_USER_INFORMATION = 'UPDATE_USER_INFORMATION' as const;
export const SET_CUSTOMER_DATA = 'SET_CUSTOMER_DATA' as const;

/** The customer, with the additional fields of the customer endpoint. */
export type CustomerEnvelope = {customer: Customer};

export type AuthInfo = {
  /** A customer is signed in exactly when this is not null. */
  customer_data: CustomerEnvelope | null;
};
