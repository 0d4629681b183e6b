/**
 * The action and state of the preferences, with RON as the one currency.
 */
export const SET_CURRENCY = 'SET_CURRENCY' as const;

export enum Currency {
  RON = 'RON',
}

export type UserPreferences = {currency: Currency};
