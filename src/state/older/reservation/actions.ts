/*
 * Creates the actions that fill in a reservation step by step and switch the return to it on or
 * off.
 */
import * as types from './types';

/**
 * The resealed code travels beside the payload, not in it, and is undefined for a call with the
 * sku alone.
 */
export const addReservationProductSku = (payload: string, resealedCode?: string) => ({
  type: types.ADD_PRODUCT_SKU,
  payload,
  resealedCode,
});
export const addReservationStoreId = (payload: number) => ({type: types.ADD_STORE_ID, payload});
export const addReservationCustomerEmail = (payload: string) => ({type: types.ADD_CUSTOMER_EMAIL, payload});
export const enableReturnToReservation = () => ({type: types.ENABLE_RETURN_TO_RESERVATION});
export const disableReturnToReservation = () => ({type: types.DISABLE_RETURN_TO_RESERVATION});
