import type {Cart} from '@/models/cart';
import {getCartInfoState, getCartSelection} from '@/state/selectors';
import {store} from '@/state/store';

// For async functions: the cart may change while they wait, so they read it from the store again each time.

export const currentCart = (): Cart | null => getCartInfoState(store.getState()).cart;

/** What the customer has chosen in the checkout. */
export const currentChoices = () => getCartSelection(store.getState());
