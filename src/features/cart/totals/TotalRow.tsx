import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface TotalRowProps {
  label: string;
  /** Below the label, in small type. */
  note?: string;
  /** The amount. */
  children: ReactNode;
}

/** Screen readers say the whole row again once its amount has changed. */
const spokenOnChange = {accessibilityLiveRegion: 'polite', 'aria-atomic': true} as const;

/** The last row of a card with costs. */
export function TotalRow({label, note, children}: TotalRowProps) {
  const {roles} = useTheme();
  return (
    <View accessible {...spokenOnChange} style={[styles.row, {borderTopColor: roles.divider}]}>
      <View style={styles.label}>
        <Text variant="heading">{label}</Text>
        {!!note && (
          <Text variant="caption" tone="muted">
            {note}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  label: {flexShrink: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: SMALL_SIZE,
    borderTopWidth: 1,
  },
});
