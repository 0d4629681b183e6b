/*
 * Requests suggestions for a search text and dispatches the outcome together with that text.
 * Clearing the suggestions ends a request that is still open.
 */
import {call, put, race, take} from 'typed-redux-saga';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';

import {logFailure} from '../logFailure';
import {watchLatest} from '../watchLatest';
import {getSearchSuggestionsFail, getSearchSuggestionsSuccess} from './actions';
import type {getSearchSuggestionsStart} from './actions';
import {CLEAR_SEARCH_SUGGESTIONS, GET_SEARCH_SUGGESTIONS_START} from './types';
import type {SuggestionsAnswer} from './types';

const retrieveSearchSuggestions = (term: string) =>
  orvikAxiosInstance.get<SuggestionsAnswer>(pathOf`/suggest?term=${term}&size=5`);

export function* fetchSearchSuggestions({payload: term}: ReturnType<typeof getSearchSuggestionsStart>) {
  try {
    // The effect that loses the race is cancelled. If the clearing wins, `answer` is undefined and
    // nothing is dispatched, so a late response can't refill the list that was just cleared.
    const {answer} = yield* race({
      answer: call(retrieveSearchSuggestions, term),
      cleared: take(CLEAR_SEARCH_SUGGESTIONS),
    });
    if (answer) {
      yield* put(getSearchSuggestionsSuccess(answer.data, term));
    }
  } catch (error) {
    logFailure('The suggestions could not be read', error);
    // Carries the text, so that this request counts as finished too.
    yield* put(getSearchSuggestionsFail(term));
  }
}

export const fetchSearchSuggestionsStart = watchLatest(GET_SEARCH_SUGGESTIONS_START, fetchSearchSuggestions);
