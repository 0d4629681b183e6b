/*
 * Shows the month's name and year between two arrows. It keeps no state: the parent passes the
 * month and turns the page in the handlers, and the title is a polite live region, so that screen
 * readers can announce the new month.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {CalendarNames} from './calendarConfigInit';
import type {MonthText} from './calendarDays';

interface MonthHeaderProps {
  month: MonthText;
  names: CalendarNames;
  /** Without a handler there is no arrow. */
  onPressLeft?: () => void;
  onPressRight?: () => void;
}

export function MonthHeader({month, names, onPressLeft, onPressRight}: MonthHeaderProps) {
  const {roles} = useTheme();
  // Both parts stay text. For "2027-01" the number is "01", and `Number("01") - 1` gives index 0
  // in `monthNames`.
  const [year, number] = month.split('-');

  // Without a handler an empty box of the same size takes the arrow's place, which keeps the title
  // centered.
  const arrow = (direction: 'left' | 'right', onPress: (() => void) | undefined) =>
    onPress ? (
      <Touchable
        label={direction === 'left' ? 'Luna anterioara' : 'Luna urmatoare'}
        testID={`Calendar/${direction}`}
        onPress={onPress}
        style={styles.arrow}
      >
        <VMIconFont name={`arrow-${direction}`} size={22} color={roles.text} />
      </Touchable>
    ) : (
      <View style={styles.arrow} />
    );

  return (
    <View style={styles.header}>
      {arrow('left', onPressLeft)}
      <Text variant="headline" accessibilityRole="header" accessibilityLiveRegion="polite">
        {`${names.monthNames[Number(number) - 1]} ${year}`}
      </Text>
      {arrow('right', onPressRight)}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingTop: 6},
  arrow: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
});
