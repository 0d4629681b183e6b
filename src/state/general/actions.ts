/*
 * Builds the actions for state that concerns the whole app, from maintenance and start-up to
 * search and loading indicators. Most go straight to the general reducer, which derives its action
 * type from the exports of this module. `loadStartUpData` and `checkTakeoverState` have no case
 * there: they are requests to sagas.
 */
import type {PermissionStatus} from '@/platform/permissions/types';

import * as types from './types';
import type {AkamaiBlockedState, MaintenanceState, StartUpState, TakeoverState} from './types';
import {CHECK_PROMOTION_TAKEOVER} from '../promotion/types';

/**
 * Also marks the start-up as not ready, so the app needs another `setStartupState` before it
 * counts as ready again.
 */
export const setMaintenance = (payload: MaintenanceState) => ({type: types.SET_MAINTENANCE, payload});
/**
 * Lifts the maintenance alone and leaves `isReady` as it is.
 */
export const clearMaintenance = () => ({type: types.CLEAR_MAINTENANCE});

/**
 * `afterMaintenance` is handed through the start-up saga to `setStartupState`, where true ends the
 * maintenance.
 */
export const loadStartUpData = (payload: {afterMaintenance: boolean}) => ({
  type: types.LOAD_START_UP_DATA_START,
  payload,
});
export const setStartupState = (payload: StartUpState) => ({type: types.SET_START_UP_STATE, payload});

/**
 * The payload is merged into the present takeover state, so fields that are left out keep their
 * values.
 */
export const setTakeoverState = (payload: TakeoverState) => ({type: types.SET_TAKEOVER_STATE, payload});
/** `payload` is the slug of the campaign that was shown. */
export const markPerformedTakeover = (payload: string) => ({type: types.MARK_PERFORMED_TAKEOVER, payload});
/** `payload` true checks for a campaign even if the last check was a moment ago. */
export const checkTakeoverState = (payload: boolean) => ({type: CHECK_PROMOTION_TAKEOVER, payload});

/**
 * Sets a flag, not a counter: a single `loadingFinish` ends the loading, however many starts came
 * before.
 */
export const loadingStart = () => ({type: types.LOADING_START});
export const loadingFinish = () => ({type: types.LOADING_FINISH});
/**
 * Null ends the loading of the product; the reducer treats an empty string in the same way.
 */
export const setLoadingSku = (loadingSku: string | null) => ({type: types.SET_LOADING_SKU, loadingSku});

export const setFlatMenu = () => ({type: types.SET_FLAT_MENU});
export const unsetFlatMenu = () => ({type: types.UNSET_FLAT_MENU});
export const displayTabNavigator = () => ({type: types.DISPLAY_TAB_NAVIGATOR});
export const hideTabNavigator = () => ({type: types.HIDE_TAB_NAVIGATOR});

export const setProductsViewMode = (payload: boolean) => ({type: types.SET_PRODUCTS_VIEW_MODE, payload});
export const setSearchingModalOn = () => ({type: types.SET_SEARCHING_MODAL_ON});
export const setSearchingModalOff = () => ({type: types.SET_SEARCHING_MODAL_OFF});
export const setSearchingKeyword = (payload: string) => ({type: types.SET_SEARCHING_KEYWORD, payload});

export const setTrackingStatus = (trackingStatus: PermissionStatus) => ({
  type: types.SET_TRRACKING_STATUS,
  payload: {trackingStatus},
});

export const setAkamaiBlocked = (blockedMessage: string, data: AkamaiBlockedState['data']) => ({
  type: types.SET_AKAMAI_BLOCKED,
  payload: {blockedMessage, data},
});
export const clearAkamaiBlocked = () => ({type: types.CLEAR_AKAMAI_BLOCKED});

export const setVisibleReviewAppModal = (showReviewApp: boolean | null) => ({
  type: types.SHOW_REVIEW_APP,
  showReviewApp,
});
export const setOrderId = (orderId: string | null) => ({type: types.SET_ORDER_ID, orderId});
export const setCommunicationMenuName = (communicationMenuName: string) => ({
  type: types.SET_COMMUNICATION_MENU_NAME,
  communicationMenuName,
});
