import {isAxiosError} from 'axios';

import {showFailure} from '@/features/requests/showFailure';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Cart} from '@/models/cart';
import type {Id} from '@/models/common';
import type {OrderRequest, PaymentFormData, PlacedOrder} from '@/models/payments';
import {finishOrder, startOrder, startOrderPayment, updateCartStart} from '@/state/cart/actions';
import {changeCart, LateAnswerError} from '@/state/cart/changeCart';
import {loadingFinish} from '@/state/general/actions';
import {getCartInfoState, getStoresInfoState} from '@/state/selectors';
import {customerSession} from '@/state/session/customerRequests';
import {store} from '@/state/store';
import {trackNewsletterEmailSignUp, trackOrderComplete} from '@/tracking/tracking';

import {isCartEmpty} from '@/features/cart/model/cartContents';
import {checkOrder} from './checkOrder';
import {confirmOrder} from './confirmOrder';
import {eventParams, currentCart, currentChoices} from '@/features/cart/model/currentCart';
import {showOrderMayBePlaced} from './orderMayBePlaced';

/** The client of a store consultant or phone-sales agent. */
export type ConsultantOrderCustomer = {
  sales_consultant_id: Id;
  email?: string | null;
  customer_account_telephone?: string | null;
  customer_id?: Id | null;
};

export type OrderOptions = {
  newsletters?: OrderRequest['newsletters'];
  campaigns?: OrderRequest['campaigns'];
  /** Only when the cart takes the piece on display in a store: whether the customer agrees to that. */
  agreesToLastOnShelf?: boolean;
  consultantCustomer?: ConsultantOrderCustomer | null;
  /** From the card gateway's form. */
  paymentData?: object;
  /** The cart as it was when that form opened. */
  seenCart?: Cart | null;
  /** Only from the older checkout: its steps have told the cart all that the shopper chose. */
  olderCheckout?: {telephone: string | undefined};
};

export type OrderAnswer = {order: PlacedOrder; payment_form_data?: PaymentFormData | null};

/** `payment_result.type` of a payment that goes on inside the app. */
const GOES_ON_IN_APP = 3;
/** The customer sees that the order went through before the screen changes, in ms. */
const CONFIRMATION_DELAY = 1000;

function orderRequest(orderOptions: OrderOptions): [path: string, body: object] {
  const {
    newsletters = [],
    campaigns = [],
    agreesToLastOnShelf,
    consultantCustomer,
    paymentData,
    olderCheckout,
  } = orderOptions;
  if (consultantCustomer) {
    const {sales_consultant_id, email, customer_account_telephone, customer_id} = consultantCustomer;
    return [
      pathOf`v2/checkout/order?sales_consultant_id=${sales_consultant_id}`,
      {
        ...(email && {email}),
        ...(customer_account_telephone && {customer_account_telephone}),
        ...(customer_id && {customer_id}),
      },
    ];
  }
  const body: OrderRequest = {
    ...(olderCheckout && {customer_account_telephone: olderCheckout.telephone}),
    ...((newsletters.length > 0 || olderCheckout) && {newsletters}),
    ...(campaigns.length > 0 && {campaigns}),
    ...(agreesToLastOnShelf !== undefined && {
      reserve_last_product_on_shelf_user_agreement: agreesToLastOnShelf,
    }),
    ...(paymentData && {payment_data: paymentData}),
  };
  return ['v2/checkout/order', body];
}

/** Sent once. Other changes of the cart don't wait for it forever, but the order waits for its own answer. */
async function postOrder(orderOptions: OrderOptions): Promise<OrderAnswer> {
  const [path, body] = orderRequest(orderOptions);
  try {
    const emptiesCart = () => null;
    return await changeCart(() => orvikAxiosInstance.post<OrderAnswer>(path, body), emptiesCart);
  } catch (error) {
    if (error instanceof LateAnswerError) {
      const {data} = await (error as LateAnswerError<OrderAnswer>).answer;
      store.dispatch(updateCartStart({cart: null}));
      return data;
    }
    throw error;
  }
}

const isRefusal = (status = 0) => status >= 400 && status < 500;

function explainFailure(error: unknown) {
  // Only a refusal says that there is no order. After a lost answer or a server's own failure there may be one.
  const isUnclear = isAxiosError(error) && !isRefusal(error.response?.status);
  if (isUnclear && isCartEmpty(currentCart())) {
    showOrderMayBePlaced();
  } else {
    showFailure(error, 'Ne pare rau, a aparut o eroare. Te rugam sa reincerci.');
  }
}

/** Opens the confirmation, unless the payment goes on inside the app: then it is the caller's turn. */
function goOn(answer: OrderAnswer, isConsultant: boolean): OrderAnswer | undefined {
  const session = customerSession();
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
  setTimeout(() => {
    if (session === customerSession()) {
      confirmOrder(confirmation);
    } else {
      store.dispatch(finishOrder());
    }
  }, CONFIRMATION_DELAY);
  return undefined;
}

/**
 * Orders the cart as the customer sees it at this moment, so call it within the press. Another press does nothing until
 * the confirmation stands. There is an answer only when the card gateway's form has to go on: end with `confirmOrder`.
 */
export async function sendOrder(orderOptions: OrderOptions = {}): Promise<OrderAnswer | undefined> {
  if (getCartInfoState(store.getState()).orderStage) {
    return undefined;
  }
  const {seenCart: seen = currentCart()} = orderOptions;
  const [choices, session] = [currentChoices(), customerSession()];
  store.dispatch(startOrder());
  if (!orderOptions.olderCheckout && !(await checkOrder(seen, choices))) {
    store.dispatch(loadingFinish());
    store.dispatch(finishOrder());
    return undefined;
  }
  const answer = await postOrder(orderOptions).catch(explainFailure);
  store.dispatch(updateCartStart());
  if (!answer || session !== customerSession()) {
    store.dispatch(finishOrder());
    return undefined;
  }
  if (orderOptions.newsletters?.length && !orderOptions.consultantCustomer) {
    trackNewsletterEmailSignUp(1, eventParams(null, 'checkout'));
  }
  if (orderOptions.olderCheckout) {
    trackOrderComplete(answer.order);
  } else {
    trackOrderComplete(answer.order, eventParams(null, 'checkout'), getStoresInfoState(store.getState()));
  }
  return goOn(answer, Boolean(orderOptions.consultantCustomer));
}
