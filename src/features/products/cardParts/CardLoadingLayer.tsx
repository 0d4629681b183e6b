import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {useTheme} from '@/theme/useTheme';

/** Covers a card while its product goes into the cart or the favourites. Presses go through to the card. */
export function CardLoadingLayer() {
  const {colors, isDark} = useTheme();
  return (
    <View style={[styles.layer, isDark && styles.darkLayer]}>
      <ActivityIndicator size="small" color={colors.primaryColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  darkLayer: {backgroundColor: 'rgba(52, 52, 52, 0.4)'},
});
