/*
 * Renders one menu row: icons, text, counter and trailing icons in a touchable, with any filter
 * pills below it. What to show and whether the row is visible or last is decided by the parent,
 * which also handles the press. The row itself works out if it can be pressed and how its parts
 * are spaced.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {boldedDigits} from '@/components/labels/boldedDigits';
import {VMDebouncedTouchableOpacity} from '@/components/VMDebouncedTouchableOpacity/VMDebouncedTouchableOpacity';
import {VMFilterPill} from '@/components/VMFilterPill/VMFilterPill';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {activeOpacity, DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {CounterBadge} from './CounterBadge';
import type {MenuEntry} from './menu';
import {MenuIcon} from './MenuIcon';

interface MenuRowProps {
  entry: MenuEntry;
  /** Replaces the entry's `description`. */
  text: string;
  /**
   * Hiding is done with `display: 'none'`, not by leaving the row out.
   */
  isVisible: boolean;
  /**
   * Whether this is the last visible row of its card, which gets no divider. Hidden rows may still
   * follow it.
   */
  isLast: boolean;
  isBold: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Reached only when the entry has an arrow or an info icon, because the touchable is disabled
   * otherwise.
   */
  onPress: () => void;
}

/** Hidden rows stay mounted and keep their state, such as a picture that failed to load. */
export function MenuRow({entry, text, isVisible, isLast, isBold, style, onPress}: MenuRowProps) {
  const {colors, roles} = useTheme();
  const {icon, iconComponent, overrideIconComponent, pills, hasArrow, hasInfoIcon} = entry;
  // The trailing icons are what makes a row a button. An entry with neither gets no button role
  // and ignores taps.
  const isPressable = Boolean(hasArrow || hasInfoIcon);
  const hasPills = pills !== undefined && pills.length > 0;
  // Taken from the entry and not from `text`, so the ID stays the same when the displayed name is
  // replaced.
  const testID = entry.description || 'menuItem';
  // Leaves out `iconName` and `imageUrl` on purpose: their styles bring a right margin of 10. The
  // kinds counted here get their distance from the text's left margin instead, so adding the other
  // two would space them twice.
  const hasDrawing = Boolean(icon || iconComponent || overrideIconComponent);

  // The divider is on the outer view, so it is drawn below the pills and not between them and
  // their row.
  return (
    <View
      style={[
        !isLast && [styles.divided, {borderBottomColor: roles.innerDivider}],
        !isVisible && styles.hidden,
      ]}
    >
      <VMDebouncedTouchableOpacity
        accessibilityRole={isPressable ? 'button' : undefined}
        testID={testID}
        activeOpacity={activeOpacity}
        disabled={!isPressable}
        style={[styles.row, hasPills && styles.abovePills, style]}
        onPress={onPress}
      >
        <View style={[styles.content, hasDrawing && styles.drawingRow]}>
          <MenuIcon entry={entry} />
          <Text
            style={[
              styles.text,
              {color: roles.text, fontFamily: isBold ? fonts.boldFont : fonts.regularFont},
              hasDrawing && styles.besideIcon,
            ]}
          >
            {entry.withBoldedDigits ? boldedDigits(text) : text}
          </Text>
          <CounterBadge counter={entry.counter} />
        </View>
        {hasArrow && (
          <VMIconFont name="arrow-right" size={20} color={colors.callToAction} style={styles.trailing} />
        )}
        {hasInfoIcon && <VMIconFont name="info" size={20} color={roles.text} style={styles.trailing} />}
      </VMDebouncedTouchableOpacity>
      {/* Not inside the row, because buttons can't be nested. */}
      {hasPills && (
        <View style={styles.pills}>
          {pills.map(pill => (
            <View key={`${pill.category}/${pill.text}`} style={styles.pill}>
              <VMFilterPill {...pill} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hidden: {display: 'none'},
  row: {flexDirection: 'row', alignItems: 'center', padding: DEFAULT_SIZE},
  divided: {borderBottomWidth: 1},
  abovePills: {paddingBottom: 0},
  content: {flex: 1, flexDirection: 'row', alignItems: 'center'},
  // As high as a row with a glyph.
  drawingRow: {minHeight: 25},
  text: {flex: 1, fontSize: 14, lineHeight: 18},
  besideIcon: {marginLeft: DEFAULT_SIZE},
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: DEFAULT_SIZE,
    paddingBottom: DEFAULT_SIZE,
  },
  pill: {marginTop: 10, marginRight: 5},
  trailing: {top: 1},
});
