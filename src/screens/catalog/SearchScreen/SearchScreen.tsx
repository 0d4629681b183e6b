/*
 * Puts the search header and the suggestions below it on one screen and connects the two. The
 * typed text comes from one hook and goes to both the field and the list, and one set of targets
 * serves the search key as well as the rows. The field's ref is held here, because the clear icon
 * and the prefill buttons both have to return the focus to it. On mount the opening is tracked and
 * the search history is requested if the store doesn't have it yet.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {Platform, StyleSheet, TouchableOpacity, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {Screen} from '@/components/Screen/Screen';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {NotificationsButton, ScannerButton} from '@/features/search/VMSearch/SearchBarButtons';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {loadSearchHistory} from '@/state/search/actions';
import {getSearchHistory} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';
import {activeOpacity, DEFAULT_SIZE} from '@/theme/scaling';
import type {TextInput} from '@/theme/TextInput';
import {useTheme} from '@/theme/useTheme';
import {trackSearchOpen} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {SearchField} from './SearchField';
import {SearchSuggestionsScreen} from './SearchSuggestionsScreen';
import {useArrowKeys} from './useArrowKeys';
import {useSearchTargets} from './useSearchTargets';
import {useSearchText} from './useSearchText';

export function SearchScreen() {
  const {roles} = useTheme();
  const insets = useSafeAreaInsets();
  // The back button and Escape go back from this screen, while the notifications button replaces
  // it, so that going back from the notifications doesn't lead to the search again.
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const {commonEventParams} = useFirebaseEvents();
  const {fetched} = useSelector(getSearchHistory);
  const field = useRef<TextInput>(null);
  // Has to enclose both the field and the suggestions: in browsers the arrow keys find their stops
  // by looking inside this view.
  const content = useRef<View>(null);
  useArrowKeys(content);
  const {searchText, onInputChangeText, prefill, clear} = useSearchText();
  const targets = useSearchTargets();

  // An effect event reads the current `fetched` and tracking parameters without making them
  // dependencies. The effect below can therefore keep an empty list; with `fetched` in it, the
  // opening would be tracked a second time when the history arrives.
  const open = useEffectEvent(() => {
    trackSearchOpen('search_overlay_displayed', commonEventParams(undefined, 'searchresults'));
    // A history that is already in the store is used as it is, without another request.
    if (!fetched) {
      dispatch(loadSearchHistory());
    }
  });
  useEffect(() => open(), []);

  // Not `autoFocus`: the browser would focus the field before React handles its events, and lose the first letters.
  useEffect(() => {
    if (Platform.OS === 'web') {
      field.current?.focus();
    }
  }, []);

  // The screen's own header is off and the bar below takes its place. With a top inset of 47 the
  // bar is 97 high, of which 47 is padding, leaving the 50 that the back button fills.
  return (
    <Screen title="Cautare" hidesTabBar background="surface" header={null}>
      <View ref={content} style={styles.content}>
        <View
          style={[
            styles.header,
            {
              height: 50 + insets.top,
              paddingTop: insets.top,
              backgroundColor: roles.bar,
            },
          ]}
        >
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="Inapoi"
            testID="Search/Back"
            activeOpacity={activeOpacity}
            style={styles.back}
            onPress={() => navigation.goBack()}
          >
            <VMIconFont name="arrow-left" size={20} color={roles.text} />
          </TouchableOpacity>
          <SearchField
            ref={field}
            text={searchText}
            onInputChangeText={onInputChangeText}
            onIconPress={() => {
              // The focus returns to the emptied field, so that a new text can be typed at once.
              clear();
              field.current?.focus();
            }}
            onSubmit={targets.submitSearch}
            onEscape={() => navigation.goBack()}
          />
          <NotificationsButton onPress={() => navigation.replace(ScreenRoutes.NotificationsScreen)} />
          <ScannerButton />
        </View>
        <SearchSuggestionsScreen
          currentSearchTerm={searchText}
          targets={targets}
          onPrefill={text => {
            // The term goes in first, then the field takes the focus, so that the user can go on
            // typing after it.
            prefill(text);
            field.current?.focus();
          }}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: DEFAULT_SIZE,
    zIndex: 10,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 2},
    shadowOpacity: 0.08,
    shadowRadius: 4,
    elevation: 4,
  },
  back: {width: 40, height: 50, alignItems: 'center', justifyContent: 'center'},
});
