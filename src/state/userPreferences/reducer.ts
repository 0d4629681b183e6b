/*
 * Keeps the chosen currency, RON from the start. Other actions get the same state object back, so
 * subscribers see no change.
 */
import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import {Currency, SET_CURRENCY} from './types';
import type {UserPreferences} from './types';

export function UserPreferencesReducer(
  state: UserPreferences = {currency: Currency.RON},
  action: ActionOf<typeof actions>,
): UserPreferences {
  return action.type === SET_CURRENCY ? {...state, currency: action.payload} : state;
}
