import * as types from './types';
import type {GlobalConfig} from './types';

/** Stores the settings of the instalment credit; the selector of the same name reads them. */
export const getGlobalConfig = (payload: GlobalConfig['globalConfig']) => ({
  type: types.GET_GLOBAL_CONFIG_SUCCESS,
  payload,
});
export const setNewNotification = (payload: boolean) => ({type: types.SET_NEW_NOTIFICATION, payload});
export const setContactInfoConfig = (payload: GlobalConfig['contactInfo']) => ({
  type: types.SET_CONTACT_INFO_CONFIG,
  payload,
});
export const setTeleSalesConfig = (payload: GlobalConfig['teleSalesConfig']) => ({
  type: types.SET_TELESALES_CONFIG,
  payload,
});
export const setAdyenConfig = (payload: GlobalConfig['adyenConfig']) => ({
  type: types.SET_ADYEN_CONFIG,
  payload,
});
export const setBuyBackConfig = (payload: GlobalConfig['buyBackConfig']) => ({
  type: types.SET_BUYBACK_CONFIG,
  payload,
});
