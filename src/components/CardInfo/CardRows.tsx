/*
 * Stacks label and value pairs vertically with a fixed gap, leaving out the hidden ones and
 * passing the remaining fields on to the row component unchanged.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {SMALL_SIZE} from '@/theme/scaling';

import {CardInfoRow, type CardInfoRowProps} from './CardInfoRow';

export interface CardInfoDetail extends Omit<CardInfoRowProps, 'containerStyle'> {
  label: string;
  /**
   * Taken out before the other fields are spread, so `CardInfoRow` doesn't receive it.
   */
  isHidden?: boolean;
}

interface CardRowsProps {
  details: readonly CardInfoDetail[];
  style?: StyleProp<ViewStyle>;
}

/** Rows of label and value. */
export const CardRows = ({details, style}: CardRowsProps) => (
  <View style={[styles.rows, style]}>
    {details
      .filter(({isHidden}) => !isHidden)
      .map(({isHidden: _isHidden, ...row}, position) => (
        <CardInfoRow key={`${row.label}-${position}`} {...row} />
      ))}
  </View>
);

const styles = StyleSheet.create({rows: {gap: SMALL_SIZE}});
