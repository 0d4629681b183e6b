import {COMPARE_PRODUCTS_LIMIT} from '@/constants/constants';
import {addProductToCompareStart, deleteCompareProductStart} from '@/state/compare/actions';
import {getCompareProductsState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

/** Adds or removes a product to compare. It reads the list only when called, so that changes don't render the caller. */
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
