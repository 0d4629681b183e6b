import type {PermissionStatus} from '@/platform/permissions/types';

export const SET_MAINTENANCE = 'SET_MAINTENANCE' as const;
export const CLEAR_MAINTENANCE = 'CLEAR_MAINTENANCE' as const;
export const LOAD_START_UP_DATA_START = 'LOAD_START_UP_DATA_START' as const;
export const SET_START_UP_STATE = 'SET_START_UP_STATE' as const;
export const SET_TAKEOVER_STATE = 'SET_TAKEOVER_STATE' as const;
export const MARK_PERFORMED_TAKEOVER = 'MARK_PERFORMED_TAKEOVER' as const;
export const LOADING_START = 'LOADING_START' as const;
export const LOADING_FINISH = 'LOADING_FINISH' as const;
export const SET_LOADING_SKU = 'SET_LOADING_SKU' as const;
export const SET_FLAT_MENU = 'SET_FLAT_MENU' as const;
export const UNSET_FLAT_MENU = 'UNSET_FLAT_MENU' as const;
export const SET_PRODUCTS_VIEW_MODE = 'SET_PORDUCTS_VIEW_MODE' as const;
export const SET_SEARCHING_MODAL_ON = 'SET_SEARCHING_MODAL_ON' as const;
export const SET_SEARCHING_MODAL_OFF = 'SET_SEARCHING_MODAL_OFF' as const;
export const SET_SEARCHING_KEYWORD = 'SET_SEARCHING_KEYWORD' as const;
export const SET_TRRACKING_STATUS = 'SET_TRACKING_STATUS' as const;
export const DISPLAY_TAB_NAVIGATOR = 'DISPLAY_TAB_NAVIGATOR' as const;
export const HIDE_TAB_NAVIGATOR = 'HIDE_TAB_NAVIGATOR' as const;
export const SET_AKAMAI_BLOCKED = 'SET_AKAMAI_BLOCKED' as const;
export const CLEAR_AKAMAI_BLOCKED = 'CLEAR_AKAMAI_BLOCKED' as const;
export const SHOW_REVIEW_APP = 'SHOW_REVIEW_APP' as const;
export const SET_ORDER_ID = 'SET_ORDER_ID' as const;
export const SET_COMMUNICATION_MENU_NAME = 'SET_COMMUNICATION_MENU_NAME' as const;

/** True until the initial checks have finished; nothing is rendered before. */
export type StartUpState = {isReady?: boolean; showWelcome?: boolean; afterMaintenance?: boolean};

export type MaintenanceState = {
  isOn?: boolean;
  message?: string;
  endsAt?: string;
  /** The app is closed until a campaign starts, not for maintenance. */
  isCampaign?: boolean;
  theme?: string;
};

export type AkamaiBlockedState = {
  status: boolean;
  message: string;
  data: {name: string; value: string}[];
};

export type TakeoverState = {
  lastTakeoverCheck?: number; // ms since the epoch
  /** Campaign that the home screen still has to show full screen. */
  pendingTakeoverSlug?: string | null;
  lastTakeoverSlug?: string;
};

export type GeneralInfo = {
  loading: boolean;
  isFlatMenu: boolean;
  /** Listings show a grid; false shows them one below the other. */
  productsViewMode: boolean;
  startUpState: StartUpState;
  takeoverState: TakeoverState;
  maintenanceState: MaintenanceState;
  searchingModalOn: boolean;
  searchingKeyword: string;
  /** Answer of the system to the request for app tracking. */
  trackingStatus: PermissionStatus;
  displayTabNavigator: boolean;
  akamaiBlocked: AkamaiBlockedState;
  /** null: not decided yet; false: this customer has rated the app already. */
  showReviewApp: boolean | null;
  orderId: string | null;
  communicationMenuName: string;
  loadingSku: string | null;
};
