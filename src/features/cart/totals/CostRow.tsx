import {StyleSheet, View} from 'react-native';

import type {Num} from '@/models/common';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text, type TextTone} from '@/theme/Text';
import {formatPriceText} from '@/utils/prices';

interface CostRowProps {
  label: string;
  /** In lei; with `isText`, a text that is shown as it is. */
  amount: Num | undefined;
  isText?: boolean;
  tone?: TextTone;
  testID?: string;
}

/** One charge: what for, and how much. */
export const CostRow = ({label, amount, isText = false, tone, testID}: CostRowProps) => (
  <View accessible testID={testID} style={styles.row}>
    <Text variant="body" style={styles.label}>
      {label}
    </Text>
    <Text variant="label" tone={tone}>
      {isText ? amount : formatPriceText(amount)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'space-between', gap: SMALL_SIZE},
  label: {flex: 1},
});
