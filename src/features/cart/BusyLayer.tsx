import {ActivityIndicator, StyleSheet, View} from 'react-native';

import type {Id} from '@/models/common';
import {useTheme} from '@/theme/useTheme';

import {useIsBusy} from './useIsBusy';

/** An overlay that blocks touches on a line or pack while a change of it is pending. */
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
