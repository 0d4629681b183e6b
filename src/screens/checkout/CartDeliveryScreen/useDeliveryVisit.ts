import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {keepBillingAddress, presetBillingAddress} from '@/features/checkout/billing/billingAddress';
import {preselectHomeAddress, setDeliveryAddress} from '@/features/checkout/delivery/setDeliveryAddress';
import {getPaymentMethods} from '@/features/checkout/payment/paymentMethods';
import {prefetchStores} from '@/features/stores/useStores';
import {clearCartError} from '@/state/cart/actions';
import {DELIVERY_CHANGED_TO_RESERVATION} from '@/state/cart/deliveryChangedMessage';
import {getCartInfoState, getCartSelection, getKnownAddresses, getStoresInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {eventParams} from '@/tracking/eventParams';
import {trackBeginCheckout} from '@/tracking/tracking';

/**
 * On mount: initialises the choices from the cart, loads missing data, and reports the step to analytics. Returns whether
 * the payment methods, on which the deliveries to stores depend, are still loading.
 */
export function useDeliveryVisit(hasBillingStep: boolean): boolean {
  const dispatch = useAppDispatch();
  const addMessage = useAddMessage();
  const {cart, errorMessage} = useSelector(getCartInfoState);
  const hasStores = useSelector(getStoresInfoState).length > 0;
  const hasPaymentMethods = useSelector(getCartSelection).allPaymentMethods !== null;
  const [isLoadingMethods, setIsLoadingMethods] = useState(!hasPaymentMethods);
  const isReported = useRef(false);

  const begin = useEffectEvent(() => {
    setDeliveryAddress();
    if (hasBillingStep) {
      keepBillingAddress();
    } else {
      presetBillingAddress();
    }
    if (!hasStores) {
      void prefetchStores();
    }
    if (!hasPaymentMethods) {
      void getPaymentMethods().finally(() => setIsLoadingMethods(false));
    }
  });
  useEffect(() => begin(), []);

  // The saved addresses may load after this step has opened.
  const savedAddresses = useSelector(getKnownAddresses);
  const preselect = useEffectEvent(() => {
    preselectHomeAddress();
    if (!hasBillingStep) {
      presetBillingAddress();
    }
  });
  useEffect(() => {
    if (savedAddresses?.length) {
      preselect();
    }
  }, [savedAddresses]);

  useEffect(() => {
    if (!isReported.current && !isCartEmpty(cart)) {
      isReported.current = true;
      trackBeginCheckout({cart: {cart}}, eventParams(null, 'checkout'));
    }
  }, [cart]);

  useEffect(() => {
    if (errorMessage === DELIVERY_CHANGED_TO_RESERVATION) {
      addMessage(errorMessage, 'info');
      // Resets the message, so that it is shown once per occurrence.
      dispatch(clearCartError());
    }
  }, [errorMessage, addMessage, dispatch]);

  return isLoadingMethods;
}
