import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';

import type {OrderWishes} from '@/features/cart/order/sendOrder';
import {CardPayment} from '@/platform/cardPayment';
import {getCartInfoState} from '@/state/selectors';
import {toBani} from '@/utils/prices';

import {CardForm} from './CardForm/CardForm';
import {createOrderPayment} from './orderPayment';
import {PAYING_SETTINGS, useAdyen} from './useAdyen';

interface OrderCardPaymentProps {
  /** From `useGatewayMethods`. */
  paymentMethods: object;
  wishes: OrderWishes;
  /** The form has closed, and nothing was ordered. */
  onClosed: () => void;
}

/**
 * The card gateway's form for the order that is about to be sent: it opens when it mounts, sends the order with the
 * card, and ends with the confirmation. Unmount it when it calls `onClosed`.
 */
export function OrderCardPayment({paymentMethods, wishes, onClosed}: OrderCardPaymentProps) {
  const {sdkConfig} = useAdyen();
  const {cart} = useSelector(getCartInfoState);
  /** The form keeps the amount that it opened with, so that is what the shopper agrees to. */
  const [seenCart] = useState(cart);
  const value = toBani(seenCart?.total);
  const [payment] = useState(() => createOrderPayment(onClosed));
  useEffect(() => payment.leave, [payment]);

  return (
    <CardPayment
      settings={{...sdkConfig, ...PAYING_SETTINGS, ...(value > 0 && {amount: {currency: 'RON', value}})}}
      source={{paymentMethods}}
      onSubmit={(paymentData, form) => void payment.submit({...wishes, seenCart}, paymentData, form)}
      onAdditionalDetails={(details, form) => void payment.addDetails(details, form)}
      onComplete={payment.complete}
      onError={payment.fail}
      BrowserForm={CardForm}
    />
  );
}
