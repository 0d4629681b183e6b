/*
 * Renders menu sections as cards of rows and decides which rows are visible, what they are called
 * and whether a tap counts. Visibility depends on the entry, the login state and biometrics. Every
 * tap passes through one function that checks focus and a short lock shared by all sections before
 * it calls `onPress`. Hidden rows are still rendered, so indexes and keys don't shift.
 */
import {NavigationContext} from '@react-navigation/native';
import {use, useRef, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import {useBiometrics} from '@/features/session/useBiometrics';
import {getCommunicationMenuName} from '@/state/selectors';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {useTheme} from '@/theme/useTheme';

import type {MenuEntry, MenuSection} from './menu';
import {MenuRow} from './MenuRow';

/**
 * How long further taps are ignored after one that was accepted.
 */
const TAP_LOCK = 300; // ms

/** The backend can rename this row. */
const COMMUNICATION = 'Comunicare';

interface VMMenuItemsProps<Entry extends MenuEntry> {
  children: MenuSection<Entry>[];
  /** Called with the entry and its index in the section. */
  onPress: (entry: Entry, index: number) => void;
  /** False hides the rows that need a signed-in customer. */
  isLoggedUser?: boolean;
  isBoldText?: boolean;
  /** Style of each section's card. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
}

export function VMMenuItems<Entry extends MenuEntry>({
  children: sections,
  onPress,
  isLoggedUser,
  isBoldText = false,
  style,
  containerStyle,
  rowStyle,
}: VMMenuItemsProps<Entry>) {
  const {colors, isDark} = useTheme();
  const {isBiometricsEnabled} = useBiometrics();
  // Read from the context directly because `useNavigation` throws outside a navigator. Here the
  // value is just undefined, and the list then counts as focused.
  const navigation = use(NavigationContext);
  // A ref and not state, because a second tap can come before a new render and must already see
  // the lock.
  const isLocked = useRef(false);

  const communicationName = useSelector(getCommunicationMenuName);
  const [communicationLabel, setCommunicationLabel] = useState(COMMUNICATION);
  // Setting state while rendering makes React render again at once, before the children. The
  // comparison ends the loop, since the two names are equal on the next pass. If the store's name
  // becomes empty later, the last one is kept.
  if (communicationName && communicationName !== communicationLabel) {
    setCommunicationLabel(communicationName);
  }

  // Missing values count as visible: `visible` and `isLoggedUser` hide a row only when they are
  // exactly false.
  const isVisible = ({isBiometric, visible, loggedUser}: MenuEntry) =>
    !(isBiometric && !isBiometricsEnabled) && visible !== false && !(loggedUser && isLoggedUser === false);

  // A tap that is refused doesn't set or prolong the lock.
  const press = (entry: Entry, index: number) => {
    const isFocused = navigation?.isFocused() ?? true;
    if (!isFocused || isLocked.current) {
      return;
    }
    isLocked.current = true;
    setTimeout(() => {
      isLocked.current = false;
    }, TAP_LOCK);
    onPress(entry, index);
  };

  return (
    <View style={[styles.list, containerStyle]}>
      {sections.map(({children: entries}, sectionIndex) => {
        // For a visible, a visible and a hidden row this is 1, so the second row goes without a
        // divider. With no visible row it is -1, and the whole card is hidden.
        const lastVisible = entries.findLastIndex(isVisible);
        return (
          <View
            key={sectionIndex}
            style={[
              styles.card,
              style,
              isDark && {backgroundColor: colors.primaryBlack},
              lastVisible < 0 && styles.empty,
            ]}
          >
            {entries.map((entry, index) => (
              <MenuRow
                key={index}
                entry={entry}
                text={(entry.description === COMMUNICATION ? communicationLabel : entry.description) ?? ''}
                isVisible={isVisible(entry)}
                isLast={index === lastVisible}
                isBold={isBoldText}
                style={rowStyle}
                onPress={() => press(entry, index)}
              />
            ))}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {width: '95%', alignSelf: 'center'},
  card: {
    backgroundColor: themeStyles.white,
    ...leafCorners,
  },
  empty: {display: 'none'},
});
