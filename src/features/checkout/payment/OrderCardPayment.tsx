import {useEffect, useState} from 'react';
import {useSelector} from 'react-redux';

import {CardForm} from '@/features/payment/CardForm/CardForm';
import {PAYING_SETTINGS, useAdyen} from '@/features/payment/useAdyen';
import {CardPayment} from '@/platform/cardPayment';
import {getCartInfoState} from '@/state/selectors';
import {toBani} from '@/utils/prices';

import {createOrderPayment} from './orderPayment';
import type {OrderOptions} from '../placeOrder/orderRequest';

interface OrderCardPaymentProps {
  /** From `useGatewayMethods`. */
  paymentMethods: object;
  orderOptions: OrderOptions;
  /** Called when the form was closed without an order. */
  onClosed: () => void;
}

/**
 * The card gateway's form for a new order. It opens on mount, sends the order with the card, and then opens the
 * confirmation. Unmount it when it calls `onClosed`.
 */
export function OrderCardPayment({paymentMethods, orderOptions, onClosed}: OrderCardPaymentProps) {
  const {sdkConfig} = useAdyen();
  const {cart} = useSelector(getCartInfoState);
  /** The form shows the amount from when it was opened, so the order must cost exactly that. */
  const [seenCart] = useState(cart);
  const value = toBani(seenCart?.total);
  const [payment] = useState(() => createOrderPayment(onClosed));
  useEffect(() => payment.leave, [payment]);

  return (
    <CardPayment
      settings={{...sdkConfig, ...PAYING_SETTINGS, ...(value > 0 && {amount: {currency: 'RON', value}})}}
      source={{paymentMethods}}
      onSubmit={(paymentData, form) => void payment.submit({...orderOptions, seenCart}, paymentData, form)}
      onAdditionalDetails={(details, form) => void payment.addDetails(details, form)}
      onComplete={payment.complete}
      onError={payment.fail}
      BrowserForm={CardForm}
    />
  );
}
