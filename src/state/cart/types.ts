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
export const AWAIT_ORDER = 'AWAIT_ORDER' as const;
export const START_ORDER_PAYMENT = 'START_ORDER_PAYMENT' as const;
export const FINISH_ORDER = 'FINISH_ORDER' as const;
export const SET_ADYEN_RESULT_DATA = 'SET_ADYEN_RESULT_DATA' as const;

export const GET_DONATION_START = 'GET_DONATION_START' as const;
export const GET_DONATION_SUCCESS = 'GET_DONATION_SUCCESS' as const;
export const GET_DONATION_FAIL = 'GET_DONATION_FAIL' as const;

export const UPDATE_CART_DELIVERY = 'UPDATE_CART_DELIVERY' as const;
export const UPDATE_CART_BILLING = 'UPDATE_CART_BILLING' as const;

/** The response with the items that were saved for later. */
export type SavedItemsAnswer = {data?: {items?: CartLine[]}};

export type DonationInfo = {blocks: {identifier: string; content: Html}[]};

/** Marks a line or pack as busy or as ready. `sku` is the line's sku or the pack's id. */
export type CartItemLoading = {loading: boolean; sku: Id};

/** Result of the card gateway's form. */
export type AdyenResultData = {order: PlacedOrder; payment_form_data?: PaymentFormData | null};

export type CartInfo = {
  cart: Cart | null;
  saveForLaterProducts: SavedItemsAnswer | null;
  errorMessage: string | null;
  donationInfo: DonationInfo | null;
  /** Lines and packs with pending changes, one entry per change. */
  cartItemLoading: Id[];
  /** Shown on the cart tab until a cart is loaded. */
  cartCount: number;
  loadingCart: boolean;
  /**
   * Set from the press on the order button until the confirmation has opened; blocks further orders. "unclear": there
   * was no response, and the shop is being asked whether it has the order. "paying": the order has been placed, and the
   * card gateway's form is still open.
   */
  orderStage: 'sending' | 'unclear' | 'paying' | null;
  /** The last order, for the confirmation. */
  adyenResultData: AdyenResultData | null;
};

/** A response that contains the cart, or an object of the same shape. */
export type AnswerWithCart = {cart?: Cart | null};
