/*
 * Picks one of four views from the typed text and the suggestions state in the store. The order of
 * the checks matters: an answer without results comes first, then the skeleton, and only what is
 * left reaches the scroll view with either suggestions or history. The link to the search
 * conditions belongs to the scroll view, so the two early returns don't show it.
 */
import {StyleSheet, TouchableOpacity, useWindowDimensions} from 'react-native';
import {useSelector} from 'react-redux';

import {VMKeyboardScrollView} from '@/components/VMKeyboardScrollView/VMKeyboardScrollView';
import {SEARCH_MIN_LENGTH} from '@/constants/constants';
import {t} from '@/i18n';
import {getSearchSuggestionsState} from '@/state/selectors';
import {fonts} from '@/theme/fonts';
import {activeOpacity, DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {NoSuggestions} from './NoSuggestions';
import {SearchHistory} from './SearchHistory';
import {Suggestions} from './Suggestions';
import {SuggestionsSkeleton} from './SuggestionsSkeleton';
import {isWithoutResults} from './suggestionTargets';
import {arrowStop} from './useArrowKeys';
import type {SearchTargets} from './useSearchTargets';

interface SearchSuggestionsScreenProps {
  currentSearchTerm: string;
  targets: SearchTargets;
  onPrefill: (text: string) => void;
}

/** Below the search field: the search history, or the suggestions for the typed text. */
export function SearchSuggestionsScreen({
  currentSearchTerm,
  targets,
  onPrefill,
}: SearchSuggestionsScreenProps) {
  const {roles} = useTheme();
  const {height: windowHeight} = useWindowDimensions();
  const {suggestions, firstSearch, answeredTerm} = useSelector(getSearchSuggestionsState);

  // Lists that are missing count as empty too, so without `!firstSearch` this view could appear
  // before there is an answer. The length of the text isn't checked here: a shortened text keeps
  // this view for as long as the store holds no results.
  if (!firstSearch && isWithoutResults(suggestions)) {
    return <NoSuggestions searchedText={currentSearchTerm} />;
  }

  // A text of exactly the minimum length already counts. With a minimum of 3, "tv" shows the
  // history and "led" the suggestions.
  const isSearching = currentSearchTerm.length >= SEARCH_MIN_LENGTH;
  // Once `firstSearch` is false, the skeleton no longer appears: the previous suggestions stay
  // visible while those for a newer text are on their way.
  if (isSearching && firstSearch && answeredTerm !== currentSearchTerm) {
    return <SuggestionsSkeleton />;
  }

  // With "handled", a tap on a row works while the keyboard is open; by default the first tap
  // would only close the keyboard. The bottom padding grows with the window: a height of 800 gives
  // 800 / 10 + 60 = 140.
  return (
    <VMKeyboardScrollView
      enableOnAndroid
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingBottom: windowHeight / 10 + 60}}
    >
      {isSearching ? (
        <Suggestions
          suggestions={suggestions}
          typedText={currentSearchTerm}
          targets={targets}
          onPrefill={onPrefill}
        />
      ) : (
        <SearchHistory onPressTerm={targets.onPressTerm} onPrefill={onPrefill} />
      )}
      <TouchableOpacity
        {...arrowStop}
        accessibilityRole="button"
        testID="Search/Conditions"
        activeOpacity={activeOpacity}
        style={styles.conditions}
        onPress={targets.openSearchConditions}
      >
        <Text style={[styles.conditionsText, {color: roles.text}]}>
          {t('searchSuggestions:searchingInfo')}
        </Text>
      </TouchableOpacity>
    </VMKeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  conditions: {paddingVertical: MEDIUM_SIZE, paddingHorizontal: DEFAULT_SIZE},
  conditionsText: {
    fontFamily: fonts.regularFont,
    fontSize: 12,
    lineHeight: 18,
    textDecorationLine: 'underline',
  },
});
