/*
 * Keeps two separate values: the day that decides which month the calendar shows, and the day
 * chosen so far. Presses and arrows in the calendar change them, but the caller hears of a choice
 * only when the primary button is pressed. The available days limit both what can be chosen and
 * how far the arrows go.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {
  type DayText,
  formatDate,
  getMonthsFromDates,
  monthOf,
} from '@/components/CustomCalendar/calendarDays';
import {CustomCalendar} from '@/components/CustomCalendar/CustomCalendar';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface SelectDateProps {
  availableDays?: readonly DayText[] | null;
  /** The initial selection. */
  selectedDay?: DayText | null;
  /**
   * Called on saving, not on each press, and before `onClose`.
   */
  selectDate?: (day: DayText) => void;
  onClose?: () => void;
  insets?: EdgeInsets;
}

/** Content of a sheet for selecting one of the available days. */
export function SelectDate({availableDays, selectedDay, selectDate, onClose, insets}: SelectDateProps) {
  const {roles} = useTheme();
  // The prop is read on the first render only; a later change of it does not move the selection.
  const [chosenDay, setChosenDay] = useState(selectedDay ?? undefined);
  // The calendar opens on the current month, even when the initial selection lies in another one.
  const [current, setCurrent] = useState(() => formatDate(new Date()));

  // Sorted so that the first and last entries are the limits at which the arrows are disabled.
  const months = getMonthsFromDates(availableDays).sort();
  const shownMonth = monthOf(current);

  // A day outside the shown month turns the page if its month has available days, and choosing it
  // takes another press. With December shown and 2027-01-02 available, the first press shows
  // January and the second chooses the day.
  const pressDay = (day: DayText) => {
    if (monthOf(day) !== shownMonth && months.includes(monthOf(day))) {
      setCurrent(day);
    } else if (availableDays?.includes(day)) {
      // Pressing the chosen day again clears it, which disables the primary button.
      setChosenDay(day === chosenDay ? undefined : day);
    }
  };

  const save = () => {
    if (chosenDay) {
      selectDate?.(chosenDay);
    }
    onClose?.();
  };

  return (
    <View style={[styles.content, {backgroundColor: roles.sheet}]}>
      <ScrollView bounces={false}>
        <Text accessibilityRole="header" style={[styles.title, {color: roles.text}]}>
          Alege data
        </Text>
        <CustomCalendar
          availableDays={availableDays ?? []}
          selectedDay={chosenDay}
          current={current}
          disableMonthChange
          disableArrowLeft={shownMonth === months[0]}
          disableArrowRight={shownMonth === months[months.length - 1]}
          onDayPress={pressDay}
          onMonthChange={setCurrent}
        />
        <View style={styles.spacer} />
      </ScrollView>
      <VMBottomActionArea
        isFlat
        isFromModal
        insets={insets}
        primaryButton={t('myAccount:information:saveButton')}
        isPrimaryButtonDisabled={!chosenDay}
        onPressPrimaryButton={save}
        secondaryButton={t('myAccount:information:changePassword:buttons:cancel')}
        onPressSecondaryButton={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // On a small screen the calendar scrolls, and the buttons stay visible.
  content: {flexShrink: 1},
  title: {
    marginVertical: MEDIUM_SIZE,
    fontFamily: fonts.mediumBoldFont,
    fontSize: 16,
    lineHeight: 20,
    textAlign: 'center',
  },
  spacer: {height: MEDIUM_SIZE},
});
