import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface TotalRowProps {
  label: string;
  /** The amount. */
  children: ReactNode;
}

/** The last row of a card with costs. */
export function TotalRow({label, children}: TotalRowProps) {
  const {roles} = useTheme();
  return (
    <View accessible style={[styles.row, {borderTopColor: roles.divider}]}>
      <Text variant="heading">{label}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: SMALL_SIZE,
    borderTopWidth: 1,
  },
});
