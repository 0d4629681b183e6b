/*
 * Shows one kind of top-up as a radio button whose state belongs entirely to the parent.
 */
import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface RechargeKindRowProps {
  label: string;
  isChosen: boolean;
  /** The product has options of this kind. */
  isOffered: boolean;
  onPress: () => void;
}

/**
 * The whole row is the radio button, not just its circle. A kind without options is faded and
 * can't be pressed, but stays visible. The label is also part of the test ID, so changing the text
 * changes the ID.
 */
export const RechargeKindRow = ({label, isChosen, isOffered, onPress}: RechargeKindRowProps) => (
  <Touchable
    role="radio"
    label={label}
    aria-checked={isChosen}
    disabled={!isOffered}
    testID={`TopUp/${label}`}
    style={[styles.row, !isOffered && styles.faded]}
    onPress={onPress}
  >
    <VMCheckbox isRound size={22} checked={isChosen} />
    <Text variant="body">{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  faded: {opacity: 0.5},
});
