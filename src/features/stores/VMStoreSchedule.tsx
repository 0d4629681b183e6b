import {StyleSheet, View} from 'react-native';

import type {ScheduleEntry, Store} from '@/models/stores';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';

/** Groups consecutive days with the same hours. */
function groupDays(schedule: readonly ScheduleEntry[]): ScheduleEntry[][] {
  const groups: ScheduleEntry[][] = [];
  for (const entry of schedule) {
    const group = groups.at(-1);
    const hasSameHours =
      group?.[0].opening_hours === entry.opening_hours && group[0].closing_hours === entry.closing_hours;
    if (hasSameHours) {
      group.push(entry);
    } else {
      groups.push([entry]);
    }
  }
  return groups;
}

/** The opening hours of a week: "Luni - Vineri: 10:00 - 22:00". */
export function VMStoreSchedule({store}: {store: Pick<Store, 'schedule'>}) {
  return store.schedule?.length ? (
    <View>
      {groupDays(store.schedule).map(days => {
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
