import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import type {VectorAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useTheme} from '@/theme/useTheme';

const STARS = [26, 34, 48, 34, 26];

const grow = {
  animationName: {
    from: {transform: [{scale: 0}]},
    '70%': {transform: [{scale: 1.2}]},
    to: {transform: [{scale: 1}]},
  },
  animationDuration: 450,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'backwards',
} as const;

const Growing = ({delay = 0, children}: {delay?: number; children: ReactNode}) => (
  <Animated.View style={[grow, {animationDelay: delay}]}>{children}</Animated.View>
);

/** Five stars that appear one by one. */
export const StarsAnimation: VectorAnimation = ({width, height}) => {
  const {colors} = useTheme();
  return (
    <View aria-hidden style={[styles.row, {width, height}]}>
      {STARS.map((size, position) => (
        <Growing key={position} delay={position * 120}>
          <VMIconFont name="rating" size={size} color={colors.secondaryColor} />
        </Growing>
      ))}
    </View>
  );
};

export const CheckAnimation: VectorAnimation = ({width, height}) => {
  const {colors} = useTheme();
  return (
    <View aria-hidden style={[styles.row, {width, height}]}>
      <Growing>
        <VMIconFont name="checked" size={width * 0.8} color={colors.green} />
      </Growing>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
});
