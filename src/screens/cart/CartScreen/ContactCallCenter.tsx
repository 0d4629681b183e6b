/*
 * Shows a card with the call centre's phone number, when there is one, and three rows of opening
 * hours. The texts come from useCallCenter, and pressing the number hands a tel: address to
 * openAddress.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {Touchable} from '@/components/Touchable/Touchable';
import {useCallCenter} from '@/features/contact/useCallCenter';
import {openAddress} from '@/platform/links';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

/** The call centre's number and hours. */
export function ContactCallCenter() {
  // A missing or empty contactPhone leaves out the link, while the heading and the three schedule
  // rows are still drawn.
  const {contactPhone, scheduleWorkDays, scheduleSaturday, scheduleSunday} = useCallCenter();
  return (
    <CardFrame style={styles.card}>
      <View style={styles.row}>
        <Text variant="heading" style={styles.label}>
          Contact call center
        </Text>
        {!!contactPhone && (
          <Touchable
            role="link"
            testID="Cart/Call"
            style={styles.phone}
            onPress={() => void openAddress(`tel:${contactPhone}`)}
          >
            <Text variant="label" tone="primary">
              {contactPhone}
            </Text>
          </Touchable>
        )}
      </View>
      {[scheduleWorkDays, scheduleSaturday, scheduleSunday].map((line = '', position) => {
        // The separator is a colon followed by a space, so the colon within a time does not split:
        // "Luni: 08:00 - 20:00" gives "Luni" and "08:00 - 20:00". An undefined line counts as '',
        // which leaves both texts of its row blank.
        const [days, hours] = line.split(': ');
        return (
          <View key={position} accessible style={styles.row}>
            <Text variant="body" style={styles.label}>
              {days}
            </Text>
            <Text variant="body">{hours}</Text>
          </View>
        );
      })}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: 6, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: SMALL_SIZE},
  label: {flexShrink: 1},
  phone: {minHeight: 40, justifyContent: 'center'},
});
