/*
 * Creates the actions that count the pages showing a product; a closing page dispatches the start
 * action, whose saga dispatches the plain removal.
 */
import * as types from './types';
import type {OfProduct} from '../product/types';

export const addProductObserver = (payload: OfProduct) => ({type: types.ADD_PRODUCT_OBSERVER, payload});
export const removeProductObserverStart = (payload: OfProduct) => ({
  type: types.REMOVE_PRODUCT_OBSERVER_START,
  payload,
});
export const removeProductObserver = (payload: OfProduct) => ({type: types.REMOVE_PRODUCT_OBSERVER, payload});
