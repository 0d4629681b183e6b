/*
 * Writes a line for each run of neighbouring days with equal hours, or nothing if the schedule is
 * absent or empty.
 */
import {StyleSheet, View} from 'react-native';

import type {Store} from '@/models/stores';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';

import {groupDays} from './daysSchedule';

/** The opening hours of a week: "Luni - Vineri: 10:00 - 22:00". */
export function VMStoreSchedule({store}: {store: Pick<Store, 'schedule'>}) {
  return store.schedule?.length ? (
    <View>
      {groupDays(store.schedule).map(days => {
        // A group has at least one day. In a group of one, both names hold the same object, so the
        // comparison by reference below picks the single name.
        const [first, last] = [days[0], days[days.length - 1]];
        return (
          <Text key={first.day} variant="body">
            <Text style={styles.days}>
              {first === last ? first.day_name : `${first.day_name} - ${last.day_name}`}:
            </Text>
            {` ${first.opening_hours} - ${first.closing_hours}`}
          </Text>
        );
      })}
    </View>
  ) : null;
}

const styles = StyleSheet.create({days: {fontFamily: fonts.boldFont}});
