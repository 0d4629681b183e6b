import {useSelector} from 'react-redux';

import {useRequest} from '@/features/requests/useRequest';
import {updateCartStart} from '@/state/cart/actions';
import {readCart} from '@/state/cart/readCart';
import {getCartInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** The cart, which is asked for when the app doesn't have it yet. After that each change brings the new one. */
export function useLoadedCart() {
  const dispatch = useAppDispatch();
  const {cart, loadingCart} = useSelector(getCartInfoState);
  const {isLoading, isReloading, error, reload} = useRequest(
    ['cart'],
    async () => {
      await readCart();
      return true;
    },
    {isEnabled: cart === null},
  );
  const isAsking = isLoading || isReloading;
  return {
    cart,
    isLoading: loadingCart || (cart === null && isAsking),
    /** There may be a cart, but nobody knows. */
    hasFailed: cart === null && !isAsking && error !== null,
    reload,
    refresh: () => void dispatch(updateCartStart()),
  };
}
