import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {RadioMark} from '@/components/form/RadioMark';
import {Touchable} from '@/components/Touchable/Touchable';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface ReservationWayRowProps {
  isChecked: boolean;
  note?: string;
  onPress: () => void;
  /** Text. */
  children: ReactNode;
}

/** A radio button for pickup or delivery of a reservation. */
export const ReservationWayRow = ({isChecked, note, onPress, children}: ReservationWayRowProps) => (
  <Touchable
    role="radio"
    aria-checked={isChecked}
    testID="Delivery/Way"
    style={styles.row}
    onPress={isChecked ? undefined : onPress}
  >
    <RadioMark isChecked={isChecked} />
    <View style={styles.texts}>
      <Text variant="body">{children}</Text>
      {note && (
        <Text variant="caption" tone="muted">
          {note}
        </Text>
      )}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  texts: {flex: 1, gap: 2},
});
