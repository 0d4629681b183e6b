import type {Cart} from '@/models/cart';
import {getAuthInfoState, getCartInfoState, getCartSelection} from '@/state/selectors';
import {store} from '@/state/store';
import {buildCommonEventParams} from '@/tracking/commonEventParams';

// For async functions: the cart may change while they wait, so they read it from the store again each time.

export const currentCart = (): Cart | null => getCartInfoState(store.getState()).cart;

/** What the customer has chosen in the checkout. */
export const currentChoices = () => getCartSelection(store.getState());

export const eventParams = (location: string | null, contentGroup: string) =>
  buildCommonEventParams(getAuthInfoState(store.getState()) !== null, location, contentGroup);
