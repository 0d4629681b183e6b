import {useEffect, useEffectEvent, useState} from 'react';

import {useAddMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import {openCart} from '@/navigation/navigate';
import type {CardPaymentSession} from '@/platform/cardPayment';

import {sessionIn} from './paymentSession';

type Answer = {
  is_valid?: boolean;
  payment?: {additional_data?: {payment_form_data?: {redirect_url?: string}}};
};

type UnpaidOrder =
  {status: 'loading' | 'failed' | 'notFound'} | {status: 'payable'; session: CardPaymentSession};

async function askFor(orderKey: string): Promise<UnpaidOrder> {
  const {data} = await orvikAxiosInstance.get<Answer>(pathOf`oms/orders/payAgain/${orderKey}`);
  const address = data.is_valid && data.payment?.additional_data?.payment_form_data?.redirect_url;
  const session = address ? sessionIn(address) : undefined;
  return session ? {status: 'payable', session} : {status: 'notFound'};
}

/** Requests a payment session for the order. Not cached, because each response contains a new session. */
export function useUnpaidOrder(orderKey: string | undefined) {
  const addMessage = useAddMessage();
  const [order, setOrder] = useState<UnpaidOrder>({status: 'loading'});
  const [attempt, setAttempt] = useState(1);

  const fail = useEffectEvent(() => {
    setOrder({status: 'failed'});
    addMessage('Ceva nu a functionat. Te rugam sa reincerci', 'error', 'Inapoi in cos', openCart);
  });
  useEffect(() => {
    if (!orderKey) {
      return;
    }
    let isShown = true;
    askFor(orderKey).then(
      answer => isShown && setOrder(answer),
      () => isShown && fail(),
    );
    return () => {
      isShown = false;
    };
  }, [orderKey, attempt]);

  const reload = () => {
    setOrder({status: 'loading'});
    setAttempt(attempt + 1);
  };
  return {order, reload};
}
