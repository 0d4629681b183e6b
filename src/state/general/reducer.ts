/*
 * Holds the app-wide state: start-up, maintenance, campaign takeover, blocking, search and several
 * display settings. Most cases replace a single field. Maintenance and start-up are linked:
 * beginning the one revokes the other, and a start-up that follows maintenance ends it.
 */
import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {GeneralInfo} from './types';

/**
 * `startUpState` begins empty, so `isReady` is undefined, not false, until the first start-up has
 * finished. Code that reads it must treat both alike.
 */
const initialState: GeneralInfo = {
  loading: false,
  isFlatMenu: false,
  productsViewMode: true,
  startUpState: {},
  takeoverState: {},
  maintenanceState: {},
  searchingModalOn: false,
  searchingKeyword: '',
  trackingStatus: 'unavailable',
  displayTabNavigator: true,
  akamaiBlocked: {status: false, message: '', data: []},
  showReviewApp: null,
  orderId: null,
  communicationMenuName: '',
  loadingSku: null,
};

export function generalReducer(state = initialState, action: ActionOf<typeof actions>): GeneralInfo {
  switch (action.type) {
    case types.SET_MAINTENANCE:
      // The start-up state is replaced, not merged, so `showWelcome` and `afterMaintenance` are
      // dropped as well.
      return {...state, maintenanceState: action.payload, startUpState: {isReady: false}};
    case types.CLEAR_MAINTENANCE:
      return {...state, maintenanceState: {isOn: false}};
    case types.SET_START_UP_STATE:
      // An ordinary start-up leaves the maintenance as it is. Otherwise a start-up still running
      // when maintenance is announced would lift it on finishing.
      return {
        ...state,
        startUpState: action.payload,
        maintenanceState: action.payload.afterMaintenance ? {isOn: false} : state.maintenanceState,
      };
    case types.SET_TAKEOVER_STATE:
      // Merged, because a check may report only some of the fields; the slug shown last must
      // survive to be compared with the next campaign.
      return {...state, takeoverState: {...state.takeoverState, ...action.payload}};
    case types.MARK_PERFORMED_TAKEOVER:
      // Sets all three fields, so nothing of the old state is needed. Clearing the pending slug
      // stops the campaign from being shown again, and the time counts as a check: an unforced
      // check right afterwards does not ask the backend.
      return {
        ...state,
        takeoverState: {
          pendingTakeoverSlug: null,
          lastTakeoverSlug: action.payload,
          lastTakeoverCheck: Date.now(),
        },
      };
    case types.LOADING_START:
      return {...state, loading: true};
    case types.LOADING_FINISH:
      return {...state, loading: false};
    case types.SET_LOADING_SKU:
      // An empty string becomes null too, so there is one value for "no product is loading".
      return {...state, loadingSku: action.loadingSku || null};
    case types.SET_FLAT_MENU:
      return {...state, isFlatMenu: true};
    case types.UNSET_FLAT_MENU:
      return {...state, isFlatMenu: false};
    case types.SET_PRODUCTS_VIEW_MODE:
      return {...state, productsViewMode: action.payload};
    case types.SET_SEARCHING_MODAL_ON:
      return {...state, searchingModalOn: true};
    case types.SET_SEARCHING_MODAL_OFF:
      return {...state, searchingModalOn: false};
    case types.SET_SEARCHING_KEYWORD:
      return {...state, searchingKeyword: action.payload};
    case types.SET_TRRACKING_STATUS:
      return {...state, trackingStatus: action.payload.trackingStatus};
    case types.DISPLAY_TAB_NAVIGATOR:
      return {...state, displayTabNavigator: true};
    case types.HIDE_TAB_NAVIGATOR:
      return {...state, displayTabNavigator: false};
    case types.SET_AKAMAI_BLOCKED:
      return {
        ...state,
        akamaiBlocked: {status: true, message: action.payload.blockedMessage, data: action.payload.data},
      };
    case types.CLEAR_AKAMAI_BLOCKED:
      // Goes back to the initial object, which removes the message and data together with the
      // status.
      return {...state, akamaiBlocked: initialState.akamaiBlocked};
    case types.SHOW_REVIEW_APP:
      return {...state, showReviewApp: action.showReviewApp};
    case types.SET_ORDER_ID:
      return {...state, orderId: action.orderId};
    case types.SET_COMMUNICATION_MENU_NAME:
      return {...state, communicationMenuName: action.communicationMenuName};
    default:
      return state;
  }
}
