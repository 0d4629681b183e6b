/*
 * Draws one square cell of the calendar with the day's number, and gives screen readers the whole
 * date. The parent decides on the look, the selection and whether the day can be pressed.
 */
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {CalendarNames} from './calendarConfigInit';
import type {DayText} from './calendarDays';
import type {DayLook} from './dayLooks';

interface CalendarDayProps {
  day: DayText;
  size: number;
  /**
   * Applied after the theme's colors, so it overrides them. Without it the day looks plain.
   */
  look?: DayLook;
  names: CalendarNames;
  isToday: boolean;
  isSelected: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** For screen readers: "Azi, Marti, 5 Ianuarie 2027" */
function speakDay(day: DayText, names: CalendarNames, isToday: boolean) {
  // Split by hand because `new Date(day)` would read the text as midnight in UTC, which is still
  // the previous day in time zones west of it.
  const [year, month, number] = day.split('-').map(Number);
  const weekday = names.dayNames[new Date(year, month - 1, number).getDay()];
  const date = `${weekday}, ${number} ${names.monthNames[month - 1]} ${year}`;
  return isToday ? `${names.today}, ${date}` : date;
}

export function CalendarDay({
  day,
  size,
  look,
  names,
  isToday,
  isSelected,
  disabled,
  onPress,
}: CalendarDayProps) {
  const {colors, isDark, roles} = useTheme();
  // Today's number is grey in dark mode only, unless `look` brings its own color.
  const numberColor = isToday && isDark ? colors.disabledGray : roles.text;

  return (
    <Touchable
      label={speakDay(day, names, isToday)}
      isPressed={isSelected}
      testID={`Calendar/${day}`}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.cell,
        {width: size, height: size, backgroundColor: isDark ? colors.primaryBlack : roles.page},
        look?.cell,
      ]}
    >
      <Text style={[styles.number, {color: numberColor}, look?.number]}>{Number(day.slice(8))}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  cell: {alignItems: 'center', justifyContent: 'center', borderRadius: 2},
  number: {fontFamily: fonts.regularFont, fontSize: 16, lineHeight: 20},
});
