import type {Cart, CartLine} from '@/models/cart';
import type {Html, Id} from '@/models/common';
import type {PaymentFormData, PlacedOrder} from '@/models/payments';

export const UPDATE_CART_START = 'UPDATE_CART_START' as const;
export const UPDATE_CART_SUCCESS = 'UPDATE_CART_SUCCESS' as const;
export const CLEAR_CART_START = 'CLEAR_CART_START' as const;
export const SET_CART_ERROR = 'SET_CART_ERROR' as const;
export const CLEAR_CART_ERROR = 'CLEAR_CART_ERROR' as const;
export const START_LOADING_UPDATE_CART = 'START_LOADING_UPDATE_CART' as const;
export const GET_SAVE_FOR_LATER_PRODUCTS = 'GET_SAVE_FOR_LATER_PRODUCTS' as const;
export const SET_CART_COUNT = 'SET_CART_COUNT' as const;
export const GET_CART_COUNT_CALL = 'GET_CART_COUNT_CALL' as const;
export const SET_CART_LOADING = 'SET_CART_LOADING' as const;

export const START_ORDER = 'START_ORDER' as const;
export const START_ORDER_PAYMENT = 'START_ORDER_PAYMENT' as const;
export const FINISH_ORDER = 'FINISH_ORDER' as const;
export const SET_ADYEN_RESULT_DATA = 'SET_ADYEN_RESULT_DATA' as const;

export const GET_DONATION_START = 'GET_DONATION_START' as const;
export const GET_DONATION_SUCCESS = 'GET_DONATION_SUCCESS' as const;
export const GET_DONATION_FAIL = 'GET_DONATION_FAIL' as const;

export const UPDATE_CART_DELIVERY = 'UPDATE_CART_DELIVERY' as const;
export const UPDATE_CART_BILLING = 'UPDATE_CART_BILLING' as const;

/** Saved-for-later items, as the gateway answers them. */
export type SavedItemsAnswer = {data?: {items?: CartLine[]}};

export type DonationInfo = {blocks: {identifier: string; content: Html}[]};

/** A change of a line or pack begins or has ended. `sku` is the line's sku or the pack's id. */
export type CartItemLoading = {loading: boolean; sku: Id};

/** What the card gateway's form ended with. */
export type AdyenResultData = {order: PlacedOrder; payment_form_data?: PaymentFormData | null};

export type CartInfo = {
  cart: Cart | null;
  saveForLaterProducts: SavedItemsAnswer | null;
  errorMessage: string | null;
  donationInfo: DonationInfo | null;
  /** Lines and packs that wait for the answer to a change of theirs, once for each change. */
  cartItemLoading: Id[];
  /** Shown on the cart tab until a cart is loaded. */
  cartCount: number;
  loadingCart: boolean;
  /**
   * An order is under way from the press until its confirmation stands, and no other one is sent meanwhile. "paying":
   * the shop has it, and the card gateway's form goes on.
   */
  orderStage: 'sending' | 'paying' | null;
  /** Of the last order; the confirmation reads it. */
  adyenResultData: AdyenResultData | null;
};

/** An answer of the gateway that holds the cart, or a cart wrapped like one. */
export type AnswerWithCart = {cart?: Cart | null};
