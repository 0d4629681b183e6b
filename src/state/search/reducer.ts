/*
 * Keeps two independent slices: the suggestions for a search text and the list of earlier
 * searches. The history is read from the device by the load action and written back by each
 * change, so it should be loaded before a term is added: the list in the state replaces the stored
 * one.
 */
import {appStorage} from '@/platform/storage';

import type {ActionOf} from '../actionOf';
import type * as actions from './actions';
import * as types from './types';
import type {SearchHistory, SearchHistoryTerm, SearchSuggestionsState} from './types';

type SearchAction = ActionOf<typeof actions>;

const noSuggestions: SearchSuggestionsState = {
  context: null,
  suggestions: {},
  firstSearch: true,
  answeredTerm: null,
};

export function searchSuggestionsReducer(
  state = noSuggestions,
  action: SearchAction,
): SearchSuggestionsState {
  switch (action.type) {
    case types.GET_SEARCH_SUGGESTIONS_SUCCESS: {
      const {context, data} = action.payload;
      // An answer without data, or with null, gives an empty object, so readers needn't check for
      // null.
      return {context, suggestions: data ?? {}, firstSearch: false, answeredTerm: action.term};
    }
    case types.GET_SEARCH_SUGGESTIONS_FAIL:
      // Drops the suggestions of the previous text, which would not fit the one that failed.
      return {...noSuggestions, answeredTerm: action.term};
    case types.CLEAR_SEARCH_SUGGESTIONS:
      return noSuggestions;
    default:
      return state;
  }
}

const STORAGE_KEY = 'searchHistory';
const KEPT_TERMS = 10;

function storedTerms(): SearchHistoryTerm[] | null {
  try {
    // A missing entry is parsed as null and so takes the same path as stored JSON that isn't a
    // list.
    const terms: unknown = JSON.parse(appStorage.getString(STORAGE_KEY) ?? 'null');
    return Array.isArray(terms) ? terms.filter(term => typeof term === 'string') : null;
  } catch {
    return null;
  }
}

function storeTerms(terms: SearchHistoryTerm[]) {
  if (terms.length) {
    appStorage.set(STORAGE_KEY, JSON.stringify(terms));
  } else {
    // An emptied list leaves no entry behind.
    appStorage.remove(STORAGE_KEY);
  }
  return terms;
}

const noHistory: SearchHistory = {terms: [], fetched: false};

/** Also saves the list on the device, so that both are always the same. */
export function searchHistoryReducer(state = noHistory, action: SearchAction): SearchHistory {
  switch (action.type) {
    case types.LOAD_SEARCH_HISTORY: {
      const terms = storedTerms();
      return terms ? {terms, fetched: true} : state;
    }
    case types.ADD_SEARCH_TERM: {
      const others = state.terms.filter(term => term !== action.payload);
      // Removing the term first prevents duplicates and moves a repeated search to the front:
      // adding "b" to ["a", "b"] gives ["b", "a"]. An eleventh term pushes out the oldest.
      return {...state, terms: storeTerms([action.payload, ...others].slice(0, KEPT_TERMS))};
    }
    case types.REMOVE_SEARCH_TERM:
      // An unknown term returns the same state object and writes nothing.
      return state.terms.includes(action.payload)
        ? {...state, terms: storeTerms(state.terms.filter(term => term !== action.payload))}
        : state;
    default:
      return state;
  }
}
