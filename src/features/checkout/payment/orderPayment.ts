import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {isSuccessPayment} from '@/features/payment/useAdyen';
import {isUnclear} from '@/features/requests/sendSurely';
import {LONGEST_SILENCE, orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import type {GatewayResult} from '@/models/payments';
import {
  CANCELLED_BY_SHOPPER,
  type CardPaymentForm,
  type CardPaymentResult,
} from '@/platform/cardPayment/types';
import {setAdyenResultData} from '@/state/cart/actions';
import {store} from '@/state/store';

import {confirmOrder, showUnpaidOrder} from '../placeOrder/confirmOrder';
import {isOrderPaid} from '../placeOrder/findOrder';
import type {OrderAnswer, OrderOptions} from '../placeOrder/orderRequest';
import {sendOrder} from '../placeOrder/sendOrder';

/**
 * A payment may have been made although the form was closed, has failed or got no answer, so the shop is asked. Unless it
 * says that the order is paid, the form's own result stays, which may be missing: the shop may still be at work.
 */
async function resultOf({order}: OrderAnswer, {resultCode}: CardPaymentResult): Promise<string | undefined> {
  if (resultCode === 'Refused' || isSuccessPayment({resultCode})) {
    return resultCode;
  }
  return (await isOrderPaid(order.increment_id)) ? 'Authorised' : resultCode;
}

/**
 * Orders the cart and pays it in the card gateway's form. Once the shop has the order, its confirmation
 * always opens, whatever the result of the payment, so that the shopper learns the order's number. Create a
 * new object for each payment. `onClosed` is called when the form has closed without an order.
 */
export function createOrderPayment(onClosed: () => void) {
  let placed: OrderAnswer | undefined;
  let isOver = false;
  let isAnswerAwaited = false;
  /**
   * Set when the form has closed while a response was pending. Used unless that response contains a result
   * of its own.
   */
  let resultOfClosedForm: string | undefined;

  const end = async (result: CardPaymentResult, form?: CardPaymentForm) => {
    if (isOver) {
      return;
    }
    isOver = true;
    const adyenResultCode = placed && (await resultOf(placed, result));
    form?.hide(isSuccessPayment({resultCode: adyenResultCode}));
    if (!placed) {
      onClosed();
    } else if (adyenResultCode) {
      confirmOrder({order: placed.order, adyenResultCode});
    } else {
      showUnpaidOrder(placed.order.increment_id, true);
    }
  };

  /** The payment may need another step, such as the bank's confirmation, which only an open form can show. */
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
    form?.hide(false);
    if (isAnswerAwaited) {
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
      // The checkout says that the order is being looked for, which an open form would cover.
      const onWaiting = () => form.hide(false);
      placed = await sendOrder({...orderOptions, paymentData, onWaiting});
      isAnswerAwaited = false;
      if (!placed) {
        // `sendOrder` has already shown a message, or opened the confirmation of an order that needs no
        // further payment.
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
        .post<{data?: GatewayResult}>(
          '/payment/details',
          {type: 'adyen_cc', ...details},
          {timeout: LONGEST_SILENCE},
        )
        .then(({data}) => data.data)
        .catch(error => (isUnclear(error) ? undefined : {resultCode: 'Error'}));
      isAnswerAwaited = false;
      goOn(result ?? {}, form);
    },

    complete: end,

    fail({errorCode}: {errorCode: string}, form: CardPaymentForm) {
      const isCancelled = errorCode === CANCELLED_BY_SHOPPER;
      if (!isCancelled && !placed && !isAnswerAwaited && !isOver) {
        addMessage('Ne pare rau, a aparut o eroare la procesarea platii.');
      }
      closeWith(isCancelled ? 'Cancelled' : 'Error', form);
    },

    /** Call it when the screen unmounts. */
    leave: () => closeWith('Cancelled'),
  };
}
