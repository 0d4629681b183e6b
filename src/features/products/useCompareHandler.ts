import {COMPARE_PRODUCTS_LIMIT} from '@/constants/constants';
import {addProductToCompareStart, deleteCompareProductStart} from '@/state/compare/actions';
import {getCompareProductsState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

/**
 * The toggle behind every compare button. The list is read when a button is pressed, so that a change of
 * it draws no card anew.
 */
export function useCompareHandler(onLimitReached: () => void) {
  const store = useAppStore();
  return (product: {sku: string}) => {
    const listed = getCompareProductsState(store.getState());
    if (listed.some(({sku}) => sku === product.sku)) {
      store.dispatch(deleteCompareProductStart(product));
    } else if (listed.length < COMPARE_PRODUCTS_LIMIT) {
      store.dispatch(addProductToCompareStart(product));
    } else {
      onLimitReached();
    }
  };
}
