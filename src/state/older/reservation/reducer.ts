/*
 * Keeps what has been entered for a reservation, and whether to return to it. Each entry action
 * changes its own members through withInfo and leaves the others, so the steps can come in any
 * order.
 */
import type * as actions from './actions';
import * as types from './types';
import type {Reservation, ReservationInfo, UnsentReservationAction} from './types';
import type {ActionOf} from '../../actionOf';

const initialState: Reservation = {
  reservationInfo: {
    customer_email: '',
    customer_firstname: '',
    customer_lastname: '',
    customer_phone: '',
    product_sku: '',
    store_location_id: 0,
  },
  returnToScreen: false,
};

/**
 * Members of the change replace earlier ones even when undefined: choosing a product without a
 * resealed code removes the code of the product chosen before.
 */
const withInfo = (state: Reservation, change: Partial<ReservationInfo>): Reservation => ({
  ...state,
  reservationInfo: {...state.reservationInfo, ...change},
});

export function reserveToStoreReducer(
  state = initialState,
  action: ActionOf<typeof actions> | UnsentReservationAction,
): Reservation {
  switch (action.type) {
    case types.ADD_PRODUCT_SKU:
      return withInfo(state, {product_sku: action.payload, resealed_code: action.resealedCode});
    case types.ADD_STORE_ID:
      return withInfo(state, {store_location_id: action.payload});
    case types.ADD_CUSTOMER_EMAIL:
      return withInfo(state, {customer_email: action.payload});
    case types.ADD_CUSTOMER_INFO: {
      // Picks the three members by name, so that nothing else in the payload gets into the state.
      const {customer_firstname, customer_lastname, customer_phone} = action.payload;
      return withInfo(state, {customer_firstname, customer_lastname, customer_phone});
    }
    case types.ENABLE_RETURN_TO_RESERVATION:
      // Touches only the flag; the data entered so far stays.
      return {...state, returnToScreen: true};
    case types.DISABLE_RETURN_TO_RESERVATION:
      return {...state, returnToScreen: false};
    default:
      return state;
  }
}
