/*
 * Builds the actions for the suggestions and for the list of searched terms. Both outcomes of a
 * request carry its text as `term`, so that the reducer can record which text was answered.
 */
import * as types from './types';
import type {SearchHistoryTerm, SuggestionsAnswer} from './types';

export const getSearchSuggestionsStart = (term: string) => ({
  type: types.GET_SEARCH_SUGGESTIONS_START,
  payload: term,
});
export const getSearchSuggestionsSuccess = (payload: SuggestionsAnswer, term: string) => ({
  type: types.GET_SEARCH_SUGGESTIONS_SUCCESS,
  payload,
  term,
});
export const getSearchSuggestionsFail = (term: string) => ({type: types.GET_SEARCH_SUGGESTIONS_FAIL, term});
/**
 * Also ends a suggestions request that is still running.
 */
export const clearSearchSuggestions = () => ({type: types.CLEAR_SEARCH_SUGGESTIONS});

export const loadSearchHistory = () => ({type: types.LOAD_SEARCH_HISTORY});
export const addSearchTerm = (term: SearchHistoryTerm) => ({type: types.ADD_SEARCH_TERM, payload: term});
export const removeTerm = (term: SearchHistoryTerm) => ({type: types.REMOVE_SEARCH_TERM, payload: term});
