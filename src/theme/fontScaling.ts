import {createElement, type ComponentType} from 'react';
import {PixelRatio, Platform, type TextProps} from 'react-native';

type ScalingProps = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>;

export const NORMAL_FONT_SCALE_MULTIPLIER = 1;
export const LOWER_BOUND_FONT_SCALE_MULTIPLIER = 1;
export const UPPER_BOUND_FONT_SCALE_MULTIPLIER = Platform.select({ios: 1.1, android: 1.8, default: 1});

/** How far a text may follow the system's font scale. */
export const fontSizeMultiplier = (fontScale: number): number =>
  Math.min(Math.max(fontScale, LOWER_BOUND_FONT_SCALE_MULTIPLIER), UPPER_BOUND_FONT_SCALE_MULTIPLIER);

/** What bounds how far a text follows the system's font scale, or with `disable` keeps it from following. */
export const restrictFontMultiplierRange = (disable = false): ScalingProps =>
  disable
    ? {allowFontScaling: false}
    : {maxFontSizeMultiplier: fontSizeMultiplier(PixelRatio.getFontScale())};

/** Texts keep their size; one that turns scaling on again stays within the bounds. */
export const textScaling: ScalingProps = {
  ...restrictFontMultiplierRange(),
  ...restrictFontMultiplierRange(true),
};

/** For texts that a library draws. */
export function withoutFontScaling<Props extends object>(component: ComponentType<Props>) {
  return function WithoutFontScaling(props: Props) {
    return createElement(component, {...restrictFontMultiplierRange(true), ...props});
  };
}
