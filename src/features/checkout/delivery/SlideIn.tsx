import type {ReactNode} from 'react';
import Animated, {SlideInRight} from 'react-native-reanimated';

interface SlideInProps {
  /** In ms. */
  delay?: number;
  children: ReactNode;
}

/** Slides its children in from the right when it mounts. */
export const SlideIn = ({delay = 0, children}: SlideInProps) => (
  <Animated.View entering={SlideInRight.duration(150).delay(delay)}>{children}</Animated.View>
);
