import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {currentChoices} from '@/features/cart/model/currentCart';
import {asSavedNow} from '@/features/checkout/delivery/asSavedNow';
import {hasPlace} from '@/features/checkout/delivery/cartAddress';
import {setDeliveryAddress} from '@/features/checkout/delivery/setDeliveryAddress';
import {recordedPayment} from '@/features/checkout/payment/paymentChoice';
import {updateBillingAddress, updatePaymentType} from '@/state/cartSelection/actions';
import {getCartInfoState, getKnownAddresses, getStoresInfoState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/**
 * Keeps the displayed addresses and payment method, which are also sent with the order, in sync with the cart. Only
 * while the screen is focused: otherwise the shopper may be changing them in another step.
 */
export function useChoicesOfCart() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const {cart} = useSelector(getCartInfoState);
  const stores = useSelector(getStoresInfoState);
  const savedAddresses = useSelector(getKnownAddresses);

  useEffect(() => {
    if (!isFocused || !cart) {
      return;
    }
    if (hasPlace(cart.billing_address)) {
      dispatch(updateBillingAddress(asSavedNow(cart.billing_address)));
    }
    // Of the same method, the choice has more than the cart, which may not repeat a saved card.
    const {payment_method: ofCart} = cart;
    if (ofCart && ofCart.payment_code !== currentChoices().selectedPaymentMethod?.payment_code) {
      dispatch(updatePaymentType(recordedPayment(ofCart)));
    }
    setDeliveryAddress();
  }, [isFocused, cart, stores, savedAddresses, dispatch]);
}
