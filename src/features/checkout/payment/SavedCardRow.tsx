/*
 * Draws a saved card as a radio row, with the options that belong to it underneath. The parent
 * holds the choice: a press only calls back, and the mark and background follow when `isChosen`
 * changes.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {RadioMark} from '@/components/form/RadioMark';
import {Touchable} from '@/components/Touchable/Touchable';
import type {SavedPaymentCard} from '@/models/payments';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface SavedCardRowProps {
  card: SavedPaymentCard;
  isChosen: boolean;
  onPress: () => void;
  /** Options of this card, such as instalments. */
  children?: ReactNode;
}

/**
 * `children` stay outside the touchable, so using them doesn't press the row. They are shown
 * whether or not the card is chosen.
 */
export function SavedCardRow({card, isChosen, onPress, children}: SavedCardRowProps) {
  const {roles} = useTheme();
  return (
    <View style={isChosen && {backgroundColor: roles.page}}>
      <Touchable
        role="radio"
        aria-checked={isChosen}
        testID={`Payment/Card/${card.id}`}
        style={styles.row}
        onPress={onPress}
      >
        <RadioMark isChecked={isChosen} />
        <Text variant="body">{card.cc_mask}</Text>
      </Touchable>
      {children}
    </View>
  );
}

/**
 * The height is a minimum, so large text can make the row grow.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    minHeight: 48,
    paddingHorizontal: DEFAULT_SIZE,
  },
});
