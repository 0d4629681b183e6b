import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

/** The card of one setting. */
export const SettingsRow = ({children}: {children: ReactNode}) => (
  <View style={[styles.row, {backgroundColor: useTheme().roles.surface}]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {paddingVertical: 5, paddingHorizontal: DEFAULT_SIZE, ...leafCorners},
});
