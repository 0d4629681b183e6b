import {useSelector} from 'react-redux';

import {NOT_FOUND_STATUS_CODE} from '@/constants/constants';
import {useRequest} from '@/features/requests/useRequest';
import {hasStatus} from '@/gateway/hasStatus';
import {updateCartStart} from '@/state/cart/actions';
import {readCart} from '@/state/cart/readCart';
import {getCartInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** The cart from the store. It is requested once; after that each change updates it. */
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
    /** The request has failed, so it is unknown whether there is a cart. An expired one is an empty one. */
    hasFailed: cart === null && !isAsking && error !== null && !hasStatus(error, NOT_FOUND_STATUS_CODE),
    reload,
    refresh: () => void dispatch(updateCartStart()),
  };
}
