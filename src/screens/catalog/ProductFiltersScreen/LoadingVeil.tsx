import {ActivityIndicator, StyleSheet} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {useTheme} from '@/theme/useTheme';

/** Takes the touches at once, but is seen only when an answer is slow to come. */
export function LoadingVeil() {
  const {colors, isDark} = useTheme();
  return (
    <Animated.View
      testID="Filters/Loading"
      aria-busy
      entering={FadeIn.delay(150).duration(150)}
      style={[styles.veil, {backgroundColor: isDark ? 'rgba(32, 32, 32, 0.5)' : 'rgba(255, 255, 255, 0.6)'}]}
    >
      <ActivityIndicator size="small" color={colors.primaryColor} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  veil: {...StyleSheet.absoluteFill, zIndex: 10, alignItems: 'center', justifyContent: 'center'},
});
