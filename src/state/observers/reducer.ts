/*
 * Counts the observers of each sku, so that the removal saga can tell when the last one goes. The
 * start action of a removal has no case here; the count falls only with the action that the saga
 * dispatches afterwards.
 */
import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {DataObservers} from './types';

export function dataObserversReducer(
  state: DataObservers = {products: {}},
  action: ActionOf<typeof actions>,
): DataObservers {
  switch (action.type) {
    case types.ADD_PRODUCT_OBSERVER: {
      const {productSKU} = action.payload;
      return {products: {...state.products, [productSKU]: (state.products[productSKU] ?? 0) + 1}};
    }
    case types.REMOVE_PRODUCT_OBSERVER: {
      const {productSKU} = action.payload;
      // The count stops at 0: after two additions, three removals give 1, 0 and 0. The sku keeps
      // its key.
      return {
        products: {...state.products, [productSKU]: Math.max((state.products[productSKU] ?? 0) - 1, 0)},
      };
    }
    default:
      return state;
  }
}
