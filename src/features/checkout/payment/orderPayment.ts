import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {confirmOrder} from '../placeOrder/confirmOrder';
import type {OrderAnswer, OrderOptions} from '../placeOrder/orderRequest';
import {sendOrder} from '../placeOrder/sendOrder';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {GatewayResult} from '@/models/payments';
import {
  CANCELLED_BY_SHOPPER,
  type CardPaymentForm,
  type CardPaymentResult,
} from '@/platform/cardPayment/types';
import {setAdyenResultData} from '@/state/cart/actions';
import {customerSession} from '@/state/session/customerRequests';
import {store} from '@/state/store';

import {isSuccessPayment} from '@/features/payment/useAdyen';

/**
 * Orders the cart with the card of the gateway's form, and sees to it that the confirmation opens, whatever becomes of
 * the payment: from the moment the shop has the order, the shopper has to learn its number. One payment, one object.
 * `onClosed`: the form has closed, and nothing was ordered.
 */
export function createOrderPayment(onClosed: () => void) {
  const session = customerSession();
  let placed: OrderAnswer | undefined;
  let isOver = false;
  let isAnswerAwaited = false;
  /** The result of a form that has closed while an answer was awaited, unless the answer knows better. */
  let resultOfClosedForm: string | undefined;

  const end = ({resultCode}: CardPaymentResult, form?: CardPaymentForm) => {
    if (isOver) {
      return;
    }
    isOver = true;
    form?.hide(isSuccessPayment({resultCode}));
    if (!placed) {
      onClosed();
    } else if (session === customerSession()) {
      // Whoever hears nothing of the payment must not be told that it went through.
      confirmOrder({order: placed.order, adyenResultCode: resultCode || 'Error'});
    }
  };

  /** The gateway may want something more of the shopper, who needs the form for it. */
  const goOn = (result: Partial<GatewayResult>, form: CardPaymentForm) => {
    if (!result.action) {
      end(result, form);
    } else if (resultOfClosedForm) {
      end({resultCode: resultOfClosedForm}, form);
    } else {
      form.handle(result.action);
    }
  };

  const closeWith = (resultCode: 'Cancelled' | 'Error', form?: CardPaymentForm) => {
    if (isAnswerAwaited) {
      form?.hide(false);
      resultOfClosedForm = resultCode;
    } else {
      end({resultCode}, form);
    }
  };

  return {
    async submit(orderOptions: OrderOptions, paymentData: object, form: CardPaymentForm) {
      if (isAnswerAwaited || placed || isOver) {
        return;
      }
      isAnswerAwaited = true;
      placed = await sendOrder({...orderOptions, paymentData});
      isAnswerAwaited = false;
      if (!placed) {
        // Why, the shopper was told; or the order needs no payment in the form, and its confirmation opens by itself.
        end({}, form);
        return;
      }
      store.dispatch(setAdyenResultData(placed));
      goOn(placed.payment_form_data?.payment_result?.data as GatewayResult, form);
    },

    async addDetails(details: object, form: CardPaymentForm) {
      if (isAnswerAwaited || isOver) {
        return;
      }
      isAnswerAwaited = true;
      const result = await orvikAxiosInstance
        .post<{data?: GatewayResult}>('/payment/details', {type: 'adyen_cc', ...details})
        .then(({data}) => data.data)
        .catch(() => undefined);
      isAnswerAwaited = false;
      goOn(result ?? {resultCode: 'Refused'}, form);
    },

    complete: end,

    fail({errorCode}: {errorCode: string}, form: CardPaymentForm) {
      const isCancelled = errorCode === CANCELLED_BY_SHOPPER;
      if (!isCancelled && !placed && !isAnswerAwaited && !isOver) {
        addMessage('Ne pare rau, a aparut o eroare la procesarea platii.');
      }
      closeWith(isCancelled ? 'Cancelled' : 'Error', form);
    },

    /** The screen has closed, and the form with it. */
    leave: () => closeWith('Cancelled'),
  };
}
