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

/** The searched text, which outlives the screen, and the suggestions that are asked for while it is typed. */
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

  // Search was left before its text had been asked for, or another tab's search changed the text: what the store
  // holds is for an earlier one.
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
    /** Puts a whole term into the box, for which nobody has to wait. */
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
