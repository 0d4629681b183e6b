/*
 * Brings back what the device has kept: a cart from an older version, the listing mode, the viewed
 * products and the compared ones. The values are read one after another and sent to the store as
 * actions, after being checked and normalised. The start-up saga forks this one, so an error that
 * escaped here would cancel the start-up.
 */
import {call, put} from 'typed-redux-saga';

import {comparedEntry} from '@/gateway/answers/catalogue';
import {id, listOf, recordOf, text} from '@/gateway/answers/forms';
import {takeLegacyCart} from '@/gateway/storedTokens';
import {deviceStorage} from '@/platform/storage';

import {updateCartSuccess} from '../cart/actions';
import type {AnswerWithCart} from '../cart/types';
import {getCompareProductsStart} from '../compare/actions';
import {getHistoryProductsStart} from '../history/actions';
import {HISTORY_LENGTH} from '../history/addToHistoryUtil';
import type {HistoryProduct} from '../history/types';
import {logFailure} from '../logFailure';
import {setProductsViewMode} from './actions';

/** Unreadable values are treated as missing, so that the others are still restored. */
async function storedValue(key: string): Promise<unknown> {
  try {
    // `getItem` gives null for a missing key, and parsing 'null' gives null again, so a missing
    // value takes the same path as a stored null.
    return JSON.parse((await deviceStorage.getItem(key)) ?? 'null');
  } catch (error) {
    logFailure(`"${key}" could not be restored`, error);
    return null;
  }
}

// Normalised again, because an older version of the app may have stored the raw responses.
const viewedProducts = listOf(recordOf<HistoryProduct>({sku: id, name: text, image: text}));
/**
 * Entries without a usable sku are dropped and a missing image becomes an empty string.
 */
const comparedProducts = listOf(comparedEntry);

/** Restores the values stored on the device. */
export function* loadLocalData() {
  const legacyCart = (yield* call(takeLegacyCart)) as AnswerWithCart | undefined;
  if (legacyCart?.cart) {
    yield* put(updateCartSuccess(legacyCart));
  }

  const isGrid = yield* call(storedValue, 'productsViewMode');
  // Only a stored false turns the grid off; a missing or unreadable value is null and leaves it
  // on.
  yield* put(setProductsViewMode(isGrid !== false));

  const history = viewedProducts(yield* call(storedValue, 'history'));
  if (history.length > 0) {
    // Cuts a longer stored list to its first entries, so that the history keeps to its limit.
    yield* put(getHistoryProductsStart(history.slice(0, HISTORY_LENGTH)));
  }

  const compared = comparedProducts(yield* call(storedValue, 'compare'));
  if (compared.length > 0) {
    yield* put(getCompareProductsStart(compared));
  }
}
