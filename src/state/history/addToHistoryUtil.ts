import type {HistoryProduct} from './types';

export const HISTORY_LENGTH = 10;

/** A product viewed again keeps its place: the list itself comes back. */
export const addToHistoryUtil = (list: HistoryProduct[], entry: HistoryProduct): HistoryProduct[] =>
  list.some(({sku}) => sku === entry.sku) ? list : [entry, ...list].slice(0, HISTORY_LENGTH);
