import {storeOnDevice} from '../storeOnDevice';
import type {HistoryProduct} from './types';

export const HISTORY_LENGTH = 10;

/** A product viewed again keeps its place. */
export function addToHistoryUtil(list: HistoryProduct[], entry: HistoryProduct): HistoryProduct[] {
  if (list.some(({sku}) => sku === entry.sku)) {
    return list;
  }
  const history = [entry, ...list].slice(0, HISTORY_LENGTH);
  storeOnDevice('history', history);
  return history;
}
