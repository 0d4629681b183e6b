import {ActivityIndicator, StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {useTheme} from '@/theme/useTheme';

/** Takes the touches at once, but is seen only when an answer is slow to come. */
export function LoadingVeil() {
  const {colors, isDark} = useTheme();
  return (
    // iOS lets touches through a view that is faded out entirely, so the frame around it takes them.
    <View testID="Filters/Loading" aria-busy style={styles.frame}>
      <Animated.View
        entering={FadeIn.delay(150).duration(150)}
        style={[
          styles.veil,
          {backgroundColor: isDark ? 'rgba(32, 32, 32, 0.5)' : 'rgba(255, 255, 255, 0.6)'},
        ]}
      >
        <ActivityIndicator size="small" color={colors.primaryColor} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {...StyleSheet.absoluteFill, zIndex: 10},
  veil: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
