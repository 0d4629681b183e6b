import type {HistoryProduct} from './types';

export const HISTORY_LENGTH = 10;

/** For a product that is already in the list, returns the same list. */
export const addToHistoryUtil = (list: HistoryProduct[], entry: HistoryProduct): HistoryProduct[] =>
  list.some(({sku}) => sku === entry.sku) ? list : [entry, ...list].slice(0, HISTORY_LENGTH);
