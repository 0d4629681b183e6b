import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {CartSelection} from './types';

const initialState: CartSelection = {
  deliveryMethod: {
    type: 'internal',
    address: null,
    store: null,
    plannedShippingDate: null,
    reserveInStoreOptions: null,
    addressLoading: false,
  },
  billingMethod: {type: 'same', address: null},
  filteredPaymentMethods: null,
  allPaymentMethods: null,
  selectedPaymentMethod: {form_data: {}, payment_code: 'payu_cc'},
};

const withDelivery = (state: CartSelection, change: Partial<CartSelection['deliveryMethod']>) => ({
  ...state,
  deliveryMethod: {...state.deliveryMethod, ...change},
});

export function cartSelectionsReducer(state = initialState, action: ActionOf<typeof actions>): CartSelection {
  switch (action.type) {
    case types.UPDATE_DELIVERY_METHOD:
      return withDelivery(state, {type: action.method});
    case types.UPDATE_DELIVERY_ADDRESS:
      return withDelivery(state, {address: action.address});
    case types.UPDATE_DELIVERY_STORE:
      return withDelivery(state, {store: action.store});
    case types.UPDATE_PLANNED_SHIPPING_METHOD:
      return withDelivery(state, {plannedShippingDate: action.plannedShippingDate});
    case types.UPDATE_RESERVE_IN_STORE_OPTIONS:
      return withDelivery(state, {reserveInStoreOptions: action.reserveInStoreOptions});
    case types.UPDATE_LOADING_ADDRESS:
      return withDelivery(state, {addressLoading: action.addressLoading});
    case types.UPDATE_BILLING_ADDRESS:
      return {...state, billingMethod: {...state.billingMethod, address: action.address}};
    case types.UPDATE_BILLING_TYPE:
      return {...state, billingMethod: {...state.billingMethod, type: action.billigType}};
    case types.SET_PAYMENT_METHODS:
      return {...state, filteredPaymentMethods: action.paymentMethods};
    case types.FETCH_PAYMENT_METHODS:
      return {...state, allPaymentMethods: action.paymentMethods};
    case types.UPDATE_PAYMENT_TYPE:
      return {...state, selectedPaymentMethod: action.paymentType};
    case types.RESET_CART_SELECTION:
      return initialState;
    default:
      return state;
  }
}
