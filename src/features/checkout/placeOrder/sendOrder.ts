import {AxiosError, isAxiosError, isCancel} from 'axios';

import {addMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {CART_REDIRECT_STATUSCODE} from '@/constants/constants';
import {isCartEmpty} from '@/features/cart/model/cartContents';
import {currentCart, currentChoices} from '@/features/cart/model/currentCart';
import {showFailure} from '@/features/requests/showFailure';
import {hasFullScreenNotice} from '@/gateway/failureMessage';
import {hasStatus} from '@/gateway/hasStatus';
import {isUnanswered} from '@/gateway/isUnanswered';
import type {Cart} from '@/models/cart';
import {awaitOrder, finishOrder, startOrder, startOrderPayment, updateCartStart} from '@/state/cart/actions';
import {LONGEST_WAIT} from '@/state/cart/changeCart';
import {loadingFinish} from '@/state/general/actions';
import {getCartInfoState, getStoresInfoState} from '@/state/selectors';
import {customerSession} from '@/state/session/customerRequests';
import {store} from '@/state/store';
import {eventParams} from '@/tracking/eventParams';
import {trackNewsletterEmailSignUp, trackOrderComplete} from '@/tracking/tracking';

import {checkOrder, checkOlderOrder} from './checkOrder';
import {confirmOrder} from './confirmOrder';
import {presentCustomerId} from './findOrder';
import {forgetOrder, keepOrder, type KeptOrder, withoutOtherTabs} from './keptOrder';
import {orderOfCart} from './orderOfCart';
import {type OrderAnswer, type OrderOptions, postOrder} from './orderRequest';
import {MAY_BE_PLACED, settleOrder} from './settleOrder';

/** `payment_result.type` of a payment that goes on inside the app. */
const GOES_ON_IN_APP = 3;
/** Delay of the confirmation in ms, so that the shopper sees that the order has been placed. */
const CONFIRMATION_DELAY = 1000;

let isAnswerAwaited = false;

/** Also true after a restart of the app, which replaces the store, but doesn't cancel the request. */
export const isOrderAnswerAwaited = () => isAnswerAwaited;

const orderStage = () => getCartInfoState(store.getState()).orderStage;

/** 4xx, but not the statuses of a request that was processed too slowly, twice or too often. */
const isRefusal = (status = 0) => status >= 400 && status < 500 && ![408, 409, 429].includes(status);

/**
 * Whether the shop has clearly not placed the order. `before`: the cart when the order was sent. Browsers repeat a
 * request by themselves when its connection breaks, and the repetition is refused because the cart is empty.
 */
function wasRefused(error: unknown, before: Cart | null): boolean {
  // A cancelled order was never sent, because the session has ended.
  if (!isAxiosError(error) || isCancel(error)) {
    return true;
  }
  const cart = currentCart();
  const isRepetition = hasStatus(error, CART_REDIRECT_STATUSCODE) && (cart === before || isCartEmpty(cart));
  // Maintenance may begin between the request and its repetition.
  return isRefusal(error.response?.status) && !isRepetition && !hasFullScreenNotice(error);
}

const FAILURE = 'Ne pare rau, a aparut o eroare. Te rugam sa reincerci.';

async function explainFailure(
  error: unknown,
  kept: KeptOrder,
  before: Cart | null,
  onWaiting: OrderOptions['onWaiting'],
) {
  if (wasRefused(error, before)) {
    forgetOrder();
    showFailure(error, FAILURE);
  } else if (!(await settleOrder(kept, {mayBePending: isUnanswered(error), onWaiting}))) {
    if (isAxiosError(error) && error.code === AxiosError.ECONNABORTED) {
      // The request has reached its time limit, but the shop may still be at work.
      addMessage(MAY_BE_PLACED, 'info');
    } else if (isAxiosError(error) && !error.response) {
      addMessage('Comanda nu a fost trimisa, pentru ca s-a intrerupt conexiunea. Te rugam sa reincerci.');
    } else {
      showFailure(error, FAILURE);
    }
  }
}

/** Opens the confirmation, unless the payment goes on inside the app: then the caller does it. */
function goOn(answer: OrderAnswer, isConsultant: boolean): OrderAnswer | undefined {
  const {order, payment_form_data: form_data} = answer;
  const result = form_data?.payment_result;
  if (!isConsultant && result?.type === GOES_ON_IN_APP && result.data) {
    store.dispatch(startOrderPayment());
    return answer;
  }
  const adyenResultCode = result?.data && 'resultCode' in result.data ? result.data.resultCode : null;
  const confirmation = isConsultant
    ? {order, form_data: null, storeConsultantMode: true}
    : {order, form_data, adyenResultCode};
  setTimeout(() => confirmOrder(confirmation), CONFIRMATION_DELAY);
  return undefined;
}

/** Resolves with false if one of the cart's checks takes too long. They then stop changing the cart. */
function inTime(check: (isWanted: () => boolean) => Promise<boolean>): Promise<boolean> {
  const session = customerSession();
  let isLate = false;
  return new Promise(resolve => {
    const startTimer = () =>
      setTimeout(() => {
        isLate = true;
        addMessage('Magazinul raspunde greu, asa ca nu am trimis comanda. Te rugam sa reincerci.');
        resolve(false);
      }, LONGEST_WAIT);
    let timer = startTimer();
    const isWanted = () => {
      if (!isLate) {
        // The checks ask after each answer, so the next request has as much time as this one.
        clearTimeout(timer);
        timer = startTimer();
      }
      return !isLate && session === customerSession();
    };
    void check(isWanted)
      .finally(() => clearTimeout(timer))
      .then(resolve, () => resolve(false));
  });
}

/**
 * Orders the cart as it is shown at this moment, so call it synchronously on press. Further calls are ignored until the
 * confirmation has opened. Resolves with a response only if the card gateway's form must go on: then call `confirmOrder`
 * at its end.
 */
export async function sendOrder(orderOptions: OrderOptions = {}): Promise<OrderAnswer | undefined> {
  if (orderStage()) {
    return undefined;
  }
  const {seenCart: seen = currentCart(), olderCheckout, newsletters, consultantCustomer} = orderOptions;
  const choices = currentChoices();
  store.dispatch(startOrder());
  const isAsShown =
    seen &&
    (await inTime(isWanted =>
      olderCheckout ? checkOlderOrder(seen, isWanted) : checkOrder(seen, choices, isWanted),
    ));
  if (!isAsShown) {
    store.dispatch(loadingFinish());
    store.dispatch(finishOrder());
    return undefined;
  }

  const kept: KeptOrder = {
    customerId: presentCustomerId(),
    order: orderOfCart(seen),
    isForClient: Boolean(consultantCustomer),
    isUnpaid: false,
    sentAt: Date.now(),
  };
  const before = currentCart();
  const patience = setTimeout(() => orderStage() === 'sending' && store.dispatch(awaitOrder()), LONGEST_WAIT);
  isAnswerAwaited = true;
  const answer = await withoutOtherTabs(() => {
    keepOrder(kept);
    return postOrder(orderOptions).catch(error =>
      explainFailure(error, kept, before, orderOptions.onWaiting),
    );
  });
  isAnswerAwaited = false;
  clearTimeout(patience);
  store.dispatch(updateCartStart());
  if (!answer) {
    store.dispatch(finishOrder());
    return undefined;
  }
  keepOrder({
    ...kept,
    order: answer.order,
    isUnpaid: !consultantCustomer && Boolean(answer.payment_form_data),
  });
  if (newsletters?.length && !consultantCustomer) {
    trackNewsletterEmailSignUp(1, eventParams(null, 'checkout'));
  }
  if (olderCheckout) {
    trackOrderComplete(answer.order);
  } else {
    trackOrderComplete(answer.order, eventParams(null, 'checkout'), getStoresInfoState(store.getState()));
  }
  return goOn(answer, Boolean(consultantCustomer));
}
