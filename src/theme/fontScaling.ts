import {createElement, type ComponentType} from 'react';
import {PixelRatio, Platform, type TextProps} from 'react-native';

type ScalingProps = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>;

export const NORMAL_FONT_SCALE_MULTIPLIER = 1;
export const LOWER_BOUND_FONT_SCALE_MULTIPLIER = 1;
export const UPPER_BOUND_FONT_SCALE_MULTIPLIER = Platform.select({ios: 1.1, android: 1.8, default: 1});

/** Clamps the system's font scale to what the layouts can take. */
export const fontSizeMultiplier = (fontScale: number): number =>
  Math.min(Math.max(fontScale, LOWER_BOUND_FONT_SCALE_MULTIPLIER), UPPER_BOUND_FONT_SCALE_MULTIPLIER);

/** Text props that limit font scaling, or with `disable` turn it off. */
export const restrictFontMultiplierRange = (disable = false): ScalingProps =>
  disable
    ? {allowFontScaling: false}
    : {maxFontSizeMultiplier: fontSizeMultiplier(PixelRatio.getFontScale())};

/** Font scaling is off. A text that sets `allowFontScaling` itself stays within the limits. */
export const textScaling: ScalingProps = {
  ...restrictFontMultiplierRange(),
  ...restrictFontMultiplierRange(true),
};

/** Wraps a text component of a library, which doesn't use the theme's `Text`. */
export function withoutFontScaling<Props extends object>(component: ComponentType<Props>) {
  return function WithoutFontScaling(props: Props) {
    return createElement(component, {...restrictFontMultiplierRange(true), ...props});
  };
}
