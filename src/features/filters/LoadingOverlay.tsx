import {ActivityIndicator, StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {useTheme} from '@/theme/useTheme';

/** Blocks presses at once. The spinner fades in only when the answer takes longer. */
export function LoadingOverlay() {
  const {colors, isDark} = useTheme();
  return (
    // iOS ignores touches on a view with opacity 0, so the outer view blocks them.
    <View testID="Filters/Loading" aria-busy style={styles.container}>
      <Animated.View
        entering={FadeIn.delay(150).duration(150)}
        style={[
          styles.overlay,
          {backgroundColor: isDark ? 'rgba(32, 32, 32, 0.5)' : 'rgba(255, 255, 255, 0.6)'},
        ]}
      >
        <ActivityIndicator accessibilityLabel="Se actualizeaza" size="small" color={colors.primaryColor} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {...StyleSheet.absoluteFill, zIndex: 10},
  overlay: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
