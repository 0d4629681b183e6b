import type {SearchSuggestions} from '@/models/catalogue';

export const GET_SEARCH_SUGGESTIONS_START = 'GET_SEARCH_SUGGESTIONS_START' as const;
export const GET_SEARCH_SUGGESTIONS_SUCCESS = 'GET_SEARCH_SUGGESTIONS_SUCCESS' as const;
export const GET_SEARCH_SUGGESTIONS_FAIL = 'GET_SEARCH_SUGGESTIONS_FAIL' as const;
export const CLEAR_SEARCH_SUGGESTIONS = 'CLEAR_SEARCH_SUGGESTIONS' as const;
export const LOAD_SEARCH_HISTORY = 'LOAD_SEARCH_HISTORY' as const;
export const ADD_SEARCH_TERM = 'ADD_SEARCH_TERM' as const;
export const REMOVE_SEARCH_TERM = 'REMOVE_SEARCH_TERM' as const;

export type SuggestionsAnswer = {context?: unknown; data?: SearchSuggestions | null};

export type SearchSuggestionsState = {
  context: unknown;
  suggestions: SearchSuggestions;
  /** No response has arrived since the suggestions were cleared. */
  firstSearch: boolean;
  /** The text of the last finished request, successful or not. */
  answeredTerm: string | null;
};

/**
 * The text that was searched; or a name followed by "-sku:" and a sku, or by "-catKey:" or
 * "-resealedCatKey:" and a category key.
 */
export type SearchHistoryTerm = string;

export type SearchHistory = {
  terms: SearchHistoryTerm[]; // newest first
  /** Whether the list stored on the device has been read. */
  fetched: boolean;
};
