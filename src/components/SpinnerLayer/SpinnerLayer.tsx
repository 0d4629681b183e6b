import {ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useTheme} from '@/theme/useTheme';

interface SpinnerLayerProps {
  /** What a screen reader says. */
  label?: string;
  /** What lies below can still be pressed. */
  isPassable?: boolean;
  testID?: string;
  /** The corners of what it covers, for example. */
  style?: StyleProp<ViewStyle>;
}

/** Covers its parent with a translucent layer and a spinner while a change of it is under way. */
export function SpinnerLayer({label = 'Se actualizeaza', isPassable, testID, style}: SpinnerLayerProps) {
  const {colors, roles} = useTheme();
  return (
    <View
      accessible
      aria-busy
      role="progressbar"
      accessibilityLabel={label}
      testID={testID}
      style={[styles.layer, {backgroundColor: roles.overlay}, isPassable && styles.passable, style]}
    >
      <ActivityIndicator aria-hidden size="small" color={colors.primaryColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 1, alignItems: 'center', justifyContent: 'center'},
  passable: {pointerEvents: 'none'},
});
