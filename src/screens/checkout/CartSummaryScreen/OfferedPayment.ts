/*
 * Corrects the payment choice through two effects on the store's cart and selection. One clears
 * the choice when the cart has no payment method. The other compares the choice with the offered
 * methods and, if it is gone, announces a substitute and writes it to both the store and the cart.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useSelector} from 'react-redux';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {createPaymentMethodData} from '@/features/checkout/payment/paymentMethodData';
import {updateCartPaymentMethod} from '@/features/checkout/payment/paymentMethods';
import {t} from '@/i18n';
import {updatePaymentType} from '@/state/cartSelection/actions';
import {getCartInfoState, getCartSelection} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/**
 * Renders nothing. Replaces the selected payment method if it becomes unavailable while the summary is open. The
 * methods from when the screen was opened aren't checked.
 */
export function OfferedPayment() {
  const dispatch = useAppDispatch();
  const addMessage = useAddMessage();
  const {cart, orderStage} = useSelector(getCartInfoState);
  const {filteredPaymentMethods: offered, selectedPaymentMethod: choice} = useSelector(getCartSelection);
  // The state is never set again, so it remains the array of the first render. The comparison
  // below is by reference: a new array counts as changed even with equal contents.
  const [offeredAtFirst] = useState(offered);

  // A missing cart doesn't count as unpaid, so the choice survives it.
  const isUnpaid = cart !== null && !cart.payment_method;
  useEffect(() => {
    if (isUnpaid) {
      dispatch(updatePaymentType(null));
    }
  }, [isUnpaid, dispatch]);

  // An effect event reads the latest cart and choice without making them triggers of the check.
  const checkChoice = useEffectEvent(() => {
    const isNew = offered !== offeredAtFirst && orderStage === null && !isCartEmpty(cart);
    if (!offered?.length || !isNew || offered.some(({code}) => code === choice?.payment_code)) {
      return;
    }
    addMessage(t('basket:checkout:warningMessageChangedPayment'));
    // The list isn't empty here. With 'payu_cc' in second place that one is taken, without it the
    // first.
    const payment = createPaymentMethodData(offered.find(({code}) => code === 'payu_cc') ?? offered[0]);
    dispatch(updatePaymentType(payment));
    void updateCartPaymentMethod(payment);
  });
  // orderStage is a trigger so that a change skipped during an order is checked once the stage is
  // null again.
  useEffect(() => checkChoice(), [offered, orderStage]);

  return null;
}
