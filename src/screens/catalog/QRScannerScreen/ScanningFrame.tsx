import {StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {useTheme} from '@/theme/useTheme';

const SIDE = 240;
/** Distance of the frame's bottom edge from the middle of the window; the text is below it. */
const BOTTOM = 70;

const sweep = {
  animationName: {from: {transform: [{translateY: 12}]}, to: {transform: [{translateY: SIDE - 16}]}},
  animationDuration: 1800,
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Shows where to hold the code. The camera also reads codes outside the frame. */
export function ScanningFrame() {
  const {colors} = useTheme();
  const {height: windowHeight} = useWindowDimensions();
  return (
    <View pointerEvents="none" style={[styles.frame, {top: windowHeight / 2 + BOTTOM - SIDE}]}>
      <Animated.View style={[styles.line, {backgroundColor: colors.primaryColor}, sweep]} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIDE,
    height: SIDE,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: 'white',
    // Darkens the camera's image around the frame.
    boxShadow: '0 0 0 2000px rgba(0, 0, 0, 0.45)',
  },
  line: {height: 2, marginHorizontal: 14, borderRadius: 1},
});
