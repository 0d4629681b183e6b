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

export const cssAnimation = ({from, to, duration, easing, isEndless = false}: CssAnimation): ViewStyle =>
  StyleSheet.create({
    animation: {
      animationKeyframes: {from: inCss(from), to: inCss(to)},
      animationDuration: `${duration}ms`,
      animationTimingFunction: easing,
      animationIterationCount: isEndless ? 'infinite' : 1,
    } as object,
  }).animation;
