/*
 * Shows one month as whole weeks and handles turning the page and pressing a day. The shown month
 * is state of this component, while the selected day belongs to the parent, which hears of a press
 * through `onDayPress` and answers with `selectedDay`. Days and months are texts such as
 * "2027-01-05" and "2027-01", so they can be compared with `===`.
 */
import {type Ref, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {calendarConfigInit} from './calendarConfigInit';
import {CalendarDay} from './CalendarDay';
import {
  addMonths,
  type DayMarking,
  type DayText,
  formatDate,
  getMarkedDays,
  getWeeks,
  monthOf,
} from './calendarDays';
import {MonthHeader} from './MonthHeader';

/**
 * Indexes into `dayNamesShort`, which begins with Sunday; therefore 0 comes last.
 */
const WEEK_FROM_MONDAY = [1, 2, 3, 4, 5, 6, 0];

interface CustomCalendarProps {
  ref?: Ref<View>;
  /** The days that can be selected. */
  availableDays?: readonly DayText[] | null;
  selectedDay?: DayText | null;
  /** The calendar shows the month of this day, also when it changes later. */
  current?: DayText;
  disableArrowLeft?: boolean;
  disableArrowRight?: boolean;
  /** Pressing a day of an adjacent month doesn't switch to that month. */
  disableMonthChange?: boolean;
  /**
   * Replaces the computed looks entirely instead of adding to them. It has no influence on which
   * days can be pressed.
   */
  markedDates?: DayMarking;
  onDayPress?: (day: DayText) => void;
  /** Called with the first day of the month that an arrow leads to. */
  onMonthChange?: (day: DayText) => void;
}

/** Shows one month, in which only the available days can be selected. */
export function CustomCalendar({
  ref,
  availableDays,
  selectedDay,
  current,
  disableArrowLeft = false,
  disableArrowRight = false,
  disableMonthChange = false,
  markedDates,
  onDayPress,
  onMonthChange,
}: CustomCalendarProps) {
  const {roles} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const [names] = useState(calendarConfigInit);
  const [today] = useState(() => formatDate(new Date()));
  const [shownMonth, setShownMonth] = useState(monthOf(current ?? today));
  // The value of `current` that was last followed. Only a change of the prop moves the calendar,
  // so a month reached with the arrows survives other renders.
  const [followedDay, setFollowedDay] = useState(current);
  if (current !== followedDay) {
    // Done while rendering, so the old month isn't painted first. `onMonthChange` isn't called for
    // this move.
    setFollowedDay(current);
    setShownMonth(monthOf(current ?? today));
  }

  const width = windowWidth - 40;
  // Leaves 42 points for the row to spread around its cells. In a window 390 wide, the calendar is
  // 350 and a cell (350 - 42) / 7 = 44, with 6 between neighbours.
  const daySize = (width - 42) / 7;
  const marking = markedDates ?? getMarkedDays(availableDays, selectedDay);

  const turnTo = (month: string) => {
    setShownMonth(month);
    onMonthChange?.(`${month}-01`);
  };

  const pressDay = (day: DayText) => {
    // The page turns before the day is reported. With "2026-12" shown, pressing "2027-01-02" calls
    // `onMonthChange` with "2027-01-01" and then `onDayPress` with "2027-01-02".
    if (monthOf(day) !== shownMonth && !disableMonthChange) {
      turnTo(monthOf(day));
    }
    onDayPress?.(day);
  };

  return (
    <View ref={ref} style={[styles.calendar, {width, backgroundColor: roles.surface}]}>
      <MonthHeader
        month={shownMonth}
        names={names}
        onPressLeft={disableArrowLeft ? undefined : () => turnTo(addMonths(shownMonth, -1))}
        onPressRight={disableArrowRight ? undefined : () => turnTo(addMonths(shownMonth, 1))}
      />
      <View aria-hidden style={[styles.week, styles.weekDays]}>
        {WEEK_FROM_MONDAY.map(weekday => (
          <Text key={weekday} style={[styles.weekDay, {width: daySize, color: roles.text}]}>
            {names.dayNamesShort[weekday]}
          </Text>
        ))}
      </View>
      {getWeeks(shownMonth).map(week => (
        <View key={week[0]} style={[styles.week, styles.daysOfWeek]}>
          {week.map(day => (
            <CalendarDay
              key={day}
              day={day}
              size={daySize}
              look={marking[day]}
              names={names}
              isToday={day === today}
              isSelected={day === selectedDay}
              // Days of adjacent months can always be pressed: they switch to their month.
              disabled={!!availableDays && monthOf(day) === shownMonth && !availableDays.includes(day)}
              onPress={() => pressDay(day)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: {
    marginLeft: MEDIUM_SIZE,
    marginBottom: DEFAULT_SIZE,
    paddingBottom: 10,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  week: {flexDirection: 'row', justifyContent: 'space-around'},
  weekDays: {marginVertical: MEDIUM_SIZE},
  weekDay: {fontFamily: fonts.mediumFont, fontSize: 16, lineHeight: 20, textAlign: 'center'},
  daysOfWeek: {marginBottom: 3},
});
