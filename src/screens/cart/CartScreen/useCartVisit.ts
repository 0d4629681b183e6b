/*
 * Runs the side effects of a visit to the cart: it loads data on focus, clears the checkout's
 * choices when the cart is empty, and reports a cart with goods as viewed once until reportAgain
 * is called.
 */
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect, useRef} from 'react';
import {useSelector} from 'react-redux';

import {fetchRestoreSaveItems} from '@/features/cart/changes/savedItems';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {getPaymentMethods} from '@/features/checkout/payment/paymentMethods';
import {prefetchStores} from '@/features/stores/useStores';
import type {Cart} from '@/models/cart';
import {getAddressesStart} from '@/state/addresses/actions';
import {resetCartSelection} from '@/state/cartSelection/actions';
import {getAuthInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {eventParams} from '@/tracking/eventParams';
import {trackViewCart} from '@/tracking/tracking';

/** Prefetches the checkout's data whenever the cart screen is focused. */
export function useCartVisit(cart: Cart | null) {
  const dispatch = useAppDispatch();
  const isSignedIn = useSelector(getAuthInfoState) !== null;
  // A ref, because changing it must not cause a render.
  const isReported = useRef(false);

  useFocusEffect(
    useCallback(() => {
      void fetchRestoreSaveItems();
      void prefetchStores();
      if (isSignedIn) {
        dispatch(getAddressesStart());
      }
    }, [dispatch, isSignedIn]),
  );
  // Kept apart from the effect above, so that a new cart object while the screen is focused asks
  // for the payment methods again without repeating the other requests.
  useFocusEffect(
    useCallback(() => {
      if (cart) {
        void getPaymentMethods();
      }
    }, [cart]),
  );
  useEffect(() => {
    if (isCartEmpty(cart)) {
      // Resets the checkout's choices for the next cart.
      dispatch(resetCartSelection());
    } else if (!isReported.current) {
      // Set before tracking, so later changes to the cart are not reported as further views.
      isReported.current = true;
      trackViewCart({cart: {cart}}, eventParams(null, 'checkout'));
    }
  }, [cart, dispatch]);

  return {
    /** The next cart is reported as a new view. */
    reportAgain: () => {
      // This reports nothing by itself; the effect above runs again only when the cart changes.
      isReported.current = false;
    },
  };
}
