/*
 * Loads the categories, or the category of one key, when the matching start action arrives. Both
 * sagas turn the answer into a success action and a thrown error into a log entry and a fail
 * action, so a failed request does not end them with an error.
 */
import {call, put} from 'typed-redux-saga';

import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {
  getCategoriesListFail,
  getCategoriesListSucess,
  getSubCategoriesListFail,
  getSubCategoriesListSucess,
} from './actions';
import type {getSubCategoriesListStart} from './actions';
import {retrieveCategories, retrieveSubCategories} from './requests';
import * as types from './types';

export function* fetchCategories() {
  try {
    const {data} = yield* call(retrieveCategories);
    yield* put(getCategoriesListSucess(data));
  } catch (error) {
    logFailure('The categories could not be read', error);
    yield* put(getCategoriesListFail());
  }
}

export function* fetchSubCategories({payload: key}: ReturnType<typeof getSubCategoriesListStart>) {
  try {
    const {data} = yield* call(retrieveSubCategories, key);
    // An answer without `category` spreads to an empty object and still counts as a success; only
    // a thrown error leads to the fail action.
    yield* put(getSubCategoriesListSucess({...data.category}));
  } catch (error) {
    logFailure('The category could not be read', error);
    yield* put(getSubCategoriesListFail());
  }
}

export const fetchCategoriesStart = watchLatest(types.GET_CATEGORIES_LIST_START, fetchCategories);
export const fetchSubCategoriesStart = watchLatest(types.GET_SUBCATEGORIES_LIST_START, fetchSubCategories);
