import {ActivityIndicator, StyleSheet, View} from 'react-native';

import type {Id} from '@/models/common';
import {useTheme} from '@/theme/useTheme';

import {useIsBusy} from './useIsBusy';

/** Covers a line or a pack, and takes the presses, while a change of it waits for the shop's answer. */
export function BusyLayer({item}: {item: Id}) {
  const {colors, roles} = useTheme();
  return useIsBusy(item) ? (
    <View
      accessible
      role="progressbar"
      accessibilityLabel="Se actualizeaza"
      testID="Cart/Busy"
      style={[styles.layer, {backgroundColor: roles.overlay}]}
    >
      <ActivityIndicator size="small" color={colors.primaryColor} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center'},
});
