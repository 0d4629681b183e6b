import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useSelector} from 'react-redux';

import {SEARCH_MIN_LENGTH} from '@/constants/constants';
import {socialSdk} from '@/platform/socialSdk';
import {setSearchingKeyword} from '@/state/general/actions';
import {clearSearchSuggestions, getSearchSuggestionsStart} from '@/state/search/actions';
import {getSearchingKeyword, getSearchSuggestionsState} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

const TYPING_PAUSE = 500; // ms

/** The searched text, which stays in the store when the screen closes, and the requests for its suggestions. */
export function useSearchText() {
  const dispatch = useAppDispatch();
  const searchText = useSelector(getSearchingKeyword);
  const {firstSearch, answeredTerm} = useSelector(getSearchSuggestionsState);
  const isFocused = useIsFocused();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const requestSuggestions = (text: string) => {
    clearTimeout(pause.current);
    if (text.length >= SEARCH_MIN_LENGTH) {
      dispatch(getSearchSuggestionsStart(text));
      socialSdk.logEvent('Searched', {search_string: text});
    }
  };

  // The suggestions in the store are for an earlier text if the screen closed before the last request, or if the search
  // of another tab has changed the text.
  const catchUp = useEffectEvent(() => {
    if (firstSearch || answeredTerm !== searchText) {
      requestSuggestions(searchText);
    }
  });
  useEffect(() => {
    if (isFocused) {
      catchUp();
    }
    return () => clearTimeout(pause.current);
  }, [isFocused]);

  return {
    searchText,
    onInputChangeText(text: string) {
      dispatch(setSearchingKeyword(text));
      clearTimeout(pause.current);
      pause.current = setTimeout(() => requestSuggestions(text), TYPING_PAUSE);
    },
    /** Sets a whole term. Its suggestions are requested without the typing delay. */
    prefill(text: string) {
      dispatch(setSearchingKeyword(text));
      requestSuggestions(text);
    },
    clear() {
      clearTimeout(pause.current);
      dispatch(clearSearchSuggestions());
      dispatch(setSearchingKeyword(''));
    },
  };
}
