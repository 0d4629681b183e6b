import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {useTheme} from '@/theme/useTheme';

/** Covers a card while its product is added to the cart or the favourites. It doesn't block the card. */
export function CardLoadingLayer() {
  const {colors, roles} = useTheme();
  return (
    <View style={[styles.layer, {backgroundColor: roles.overlay}]}>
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
  },
});
