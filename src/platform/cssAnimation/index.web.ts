import {StyleSheet, type ViewStyle} from 'react-native';

import type {CssAnimation} from './types';

/** A browser animates every view by its style. */
export {View as CssAnimatedView} from 'react-native';

/** React Native for Web writes keyframes as they stand, and CSS knows no lists of transforms. */
const inCss = ({transform, ...style}: ViewStyle) => ({
  ...style,
  ...(Array.isArray(transform) && {
    transform: transform
      .flatMap(step => Object.entries(step).map(([name, value]) => `${name}(${value})`))
      .join(' '),
  }),
});

export const cssAnimation = ({
  from,
  steps = {},
  to,
  duration,
  easing,
  isEndless = false,
  keepsEnd = false,
}: CssAnimation): ViewStyle =>
  StyleSheet.create({
    animation: {
      animationKeyframes: Object.fromEntries(
        Object.entries({from, ...steps, to}).map(([name, style]) => [name, inCss(style)]),
      ),
      animationDuration: `${duration}ms`,
      animationTimingFunction: easing,
      animationIterationCount: isEndless ? 'infinite' : 1,
      animationFillMode: keepsEnd ? 'forwards' : 'none',
    } as object,
  }).animation;
