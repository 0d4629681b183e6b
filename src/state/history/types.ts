import type {StockStatus} from '@/models/catalogue';

export const GET_HISTORY_PRODUCTS_START = 'GET_HISTORY_PRODUCTS_START' as const;
export const GET_HISTORY_PRODUCTS_SUCCESS = 'GET_HISTORY_PRODUCTS_SUCCESS' as const;
export const ADD_TO_HISTORY_START = 'ADD_TO_HISTORY_START' as const;
export const ADD_TO_HISTORY_SUCCESS = 'ADD_TOT_HISTORY_SUCCESS' as const;

/** A recently viewed product, as the device keeps it. */
export type HistoryProduct = {
  name: string;
  sku: string;
  image: string; // full address on the content network
  stockStatus?: StockStatus;
  basePrice?: number;
  finalPrice?: number;
  url?: string; // url_key of the product
  family?: string; // name of its category
  pickup_is_in_stock?: 0 | 1;
  rating_number?: number;
  rating_value?: number;
  type_id?: string;
};

export type HistoryList = {history: HistoryProduct[]}; // newest first
