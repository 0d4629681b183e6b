/*
 * Names the actions of the product comparison and types its state. A request travels from a START
 * action through the sagas to a SUCCESS or FAIL action, which the reducer handles.
 */
import type {CompareEntry} from '@/models/catalogue';

export const GET_COMPARE_PRODUCTS_START = 'GET_COMPARE_PRODUCTS_START' as const;
export const GET_COMPARE_PRODUCTS_SUCCESS = 'GET_COMPARE_PRODUCTS_SUCCESS' as const;
export const ADD_PRODUCT_TO_COMPARE_START = 'ADD_PRODUCT_TO_COMPARE_START' as const;
export const ADD_PRODUCT_TO_COMPARE_SUCCESS = 'ADD_PRODUCT_TO_COMPARE_SUCCESS' as const;
export const ADD_PRODUCT_TO_COMPARE_FAIL = 'ADD_PRODUCT_TO_COMPARE_FAIL' as const;
export const DELETE_COMPARE_PRODUCT_START = 'DELETE_COMPARE_PRODUCT_START' as const;
export const DELETE_COMPARE_PRODUCT_SUCCESS = 'DELETE_COMPARE_PRODUCT_SUCCESS' as const;
export const RESET_COMPARE_PRODUCT_ERROR = 'RESET_COMPARE_PRODUCT_ERROR' as const;

export type WithSku = {sku: string};

export type CompareProductsInfo = {
  compareProducts: CompareEntry[]; // in the order in which they were added
  errorMessage: string | null;
  /**
   * Concerns additions only: true from the start action until success or failure. Restoring and
   * deleting leave it alone.
   */
  isLoading: boolean;
};
