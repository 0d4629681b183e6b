import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef} from 'react';
import {useSelector} from 'react-redux';

import {isCartEmpty} from '@/features/cart/model/cartContents';
import {getPaymentMethods} from '@/features/cart/payment/paymentMethods';
import {eventParams} from '@/features/cart/model/presentCart';
import {fetchRestoreSaveItems} from '@/features/cart/changes/savedItems';
import type {Cart} from '@/models/cart';
import {getAddressesStart} from '@/state/addresses/actions';
import {resetCartSelection} from '@/state/cartSelection/actions';
import {getAuthInfoState} from '@/state/selectors';
import {getStoresStart} from '@/state/stores/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {trackViewCart} from '@/tracking/tracking';

/** What the checkout will need is asked for whenever the shopper looks at the cart. */
export function useCartVisit(cart: Cart | null) {
  const dispatch = useAppDispatch();
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  const isReported = useRef(false);

  useFocusEffect(
    useCallback(() => {
      void fetchRestoreSaveItems();
      dispatch(getStoresStart());
      if (isSignedIn) {
        dispatch(getAddressesStart());
      }
    }, [dispatch, isSignedIn]),
  );
  useFocusEffect(
    useCallback(() => {
      if (cart) {
        void getPaymentMethods();
      }
    }, [cart]),
  );
  useEffect(() => {
    if (isCartEmpty(cart)) {
      // The next cart goes through a checkout of its own.
      dispatch(resetCartSelection());
    } else if (!isReported.current) {
      isReported.current = true;
      trackViewCart({cart: {cart}}, eventParams(null, 'checkout'));
    }
  }, [cart, dispatch]);

  return {
    /** The cart that comes next counts as seen anew. */
    reportAgain: () => {
      isReported.current = false;
    },
  };
}
