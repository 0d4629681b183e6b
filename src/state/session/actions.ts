/*
 * Builds the actions for signing in and out, for starting the session and for changing the
 * customer's record. Four of them carry the same envelope and differ only in their type, so
 * choosing the right one decides who reacts.
 */
import * as types from './types';
import type {CustomerEnvelope} from './types';

export const postLoginStart = (payload: {email: string; password: string}) => ({
  type: types.POST_LOGIN_START,
  payload,
});
export const postLoginSuccess = (payload: CustomerEnvelope) => ({type: types.POST_LOGIN_SUCCESS, payload});
/**
 * Carries no reason, so a reducer can't tell one failure from another.
 */
export const postLoginFail = () => ({type: types.POST_LOGIN_FAIL});
export const handleLoggedData = (payload: CustomerEnvelope) => ({type: types.HANDLE_LOGGED_DATA, payload});

export const initSession = () => ({type: types.INIT_SESSION});
export const initSessionFinish = () => ({type: types.INIT_SESSION_FINISH});

export const logOutUserStart = () => ({type: types.LOG_OUT_START});
export const logOutUserFinish = () => ({type: types.LOG_OUT_FINISH});

export const updateUserInformation = (payload: CustomerEnvelope) => ({
  type: types.UPDATE_USER_INFORMATION,
  payload,
});
/**
 * Its type is named differently: look for `SET_CUSTOMER_DATA` to find what handles it.
 */
export const setUserInformation = (payload: CustomerEnvelope) => ({type: types.SET_CUSTOMER_DATA, payload});
