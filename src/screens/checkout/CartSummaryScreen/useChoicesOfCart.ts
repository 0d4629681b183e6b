import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {namesPlace} from '@/features/cart/delivery/cartAddress';
import {setDeliveryAddress} from '@/features/cart/delivery/deliveryChoices';
import {recordedPayment} from '@/features/cart/payment/paymentChoice';
import {updateBillingAddress, updatePaymentType} from '@/state/cartSelection/actions';
import {getCartInfoState, getStoresInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/**
 * Keeps the addresses and the payment that this step shows, and sends once more with the order, those of the cart.
 * Beneath another step it leaves them alone: there the shopper is choosing new ones.
 */
export function useChoicesOfCart() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const {cart} = useSelector(getCartInfoState);
  const stores = useSelector(getStoresInfoState);

  useEffect(() => {
    if (!isFocused || !cart) {
      return;
    }
    if (namesPlace(cart.billing_address)) {
      dispatch(updateBillingAddress(cart.billing_address));
    }
    if (cart.payment_method) {
      dispatch(updatePaymentType(recordedPayment(cart.payment_method)));
    }
    setDeliveryAddress();
  }, [isFocused, cart, stores, dispatch]);
}
