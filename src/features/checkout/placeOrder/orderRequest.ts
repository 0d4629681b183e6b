import {AxiosError} from 'axios';

import {isUnanswered} from '@/gateway/isUnanswered';
import {LONGEST_SILENCE, orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {Cart} from '@/models/cart';
import type {Id} from '@/models/common';
import type {OrderRequest, PaymentFormData, PlacedOrder} from '@/models/payments';
import {updateCartStart} from '@/state/cart/actions';
import {changeCart, LateAnswerError} from '@/state/cart/changeCart';
import {store} from '@/state/store';

import {LONGEST_WORK} from './settleOrder';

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
  /** Whether the customer accepts a display unit. Only if the cart contains one. */
  agreesToLastOnShelf?: boolean;
  consultantCustomer?: ConsultantOrderCustomer | null;
  /** From the card gateway's form. */
  paymentData?: object;
  /** Called when the answer was lost and it takes longer to find out about the order. */
  onWaiting?: () => void;
  /** The cart as it was when that form opened. */
  seenCart?: Cart | null;
  /** Only from the older checkout, whose steps have already saved all choices to the cart. */
  olderCheckout?: {telephone: string | undefined};
};

export type OrderAnswer = {order: PlacedOrder; payment_form_data?: PaymentFormData | null};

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

/**
 * A gateway or the connection may give up long before the time limit. That counts as reaching it, because the shop may
 * still be at work on the order.
 */
async function post(path: string, body: object) {
  const sentAt = Date.now();
  try {
    return await orvikAxiosInstance.post<OrderAnswer>(path, body, {timeout: LONGEST_SILENCE});
  } catch (error) {
    if (isUnanswered(error) && Date.now() - sentAt > LONGEST_WORK) {
      throw new AxiosError('The order was given up', AxiosError.ECONNABORTED);
    }
    throw error;
  }
}

/** Sends the order once, and waits longer for the response than other changes of the cart do. */
export async function postOrder(orderOptions: OrderOptions): Promise<OrderAnswer> {
  const [path, body] = orderRequest(orderOptions);
  try {
    const emptiesCart = () => null;
    return await changeCart(() => post(path, body), emptiesCart);
  } catch (error) {
    if (error instanceof LateAnswerError) {
      const {data} = await (error as LateAnswerError<OrderAnswer>).answer;
      store.dispatch(updateCartStart({cart: null}));
      return data;
    }
    throw error;
  }
}
