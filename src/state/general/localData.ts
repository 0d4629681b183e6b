import {call, put} from 'typed-redux-saga';

import type {CompareEntry} from '@/models/catalogue';
import {deviceStorage} from '@/platform/storage';

import {updateCartSuccess} from '../cart/actions';
import type {AnswerWithCart} from '../cart/types';
import {getCompareProductsStart} from '../compare/actions';
import {getHistoryProductsStart} from '../history/actions';
import {HISTORY_LENGTH} from '../history/addToHistoryUtil';
import type {HistoryProduct} from '../history/types';
import {logFailure} from '../logFailure';
import {setProductsViewMode} from './actions';

/** A value that can't be read counts as absent, so it never keeps the others from being restored. */
async function storedValue(key: string): Promise<unknown> {
  try {
    return JSON.parse((await deviceStorage.getItem(key)) ?? 'null');
  } catch (error) {
    logFailure(`"${key}" could not be restored`, error);
    return null;
  }
}

/** Puts back what earlier runs left on the device. */
export function* loadLocalData() {
  const legacyCart = (yield* call(storedValue, 'cartInfo')) as AnswerWithCart | null;
  if (legacyCart?.cart) {
    yield* put(updateCartSuccess(legacyCart));
  }

  const isGrid = yield* call(storedValue, 'productsViewMode');
  yield* put(setProductsViewMode(isGrid !== false));

  const history = yield* call(storedValue, 'history');
  if (Array.isArray(history)) {
    yield* put(getHistoryProductsStart((history as HistoryProduct[]).slice(0, HISTORY_LENGTH)));
  }

  const compared = yield* call(storedValue, 'compare');
  if (Array.isArray(compared)) {
    yield* put(getCompareProductsStart(compared as CompareEntry[]));
  }
}
