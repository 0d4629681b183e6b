import {createElement, type ComponentType} from 'react';
import {PixelRatio, Platform, type TextProps} from 'react-native';

type ScalingProps = Pick<TextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>;

export const NORMAL_FONT_SCALE_MULTIPLIER = 1;
export const LOWER_BOUND_FONT_SCALE_MULTIPLIER = 1;
export const UPPER_BOUND_FONT_SCALE_MULTIPLIER = Platform.select({ios: 1.1, android: 1.8, default: 1});

/** How far a text may follow the system's font scale. */
export const fontSizeMultiplier = (fontScale: number): number =>
  Math.min(Math.max(fontScale, LOWER_BOUND_FONT_SCALE_MULTIPLIER), UPPER_BOUND_FONT_SCALE_MULTIPLIER);

const withDefaults = <Props extends object>(
  component: ComponentType<Props>,
  defaults: ScalingProps,
): ComponentType<Props> =>
  // The copied members are those that callers read from the component itself, such as TextInput.State.
  Object.assign((props: Props) => createElement(component, {...defaults, ...props}), component);

export const withoutFontScaling = <Props extends object>(component: ComponentType<Props>) =>
  withDefaults(component, {allowFontScaling: false});

/**
 * Bounds how far every text and text field follows the system's font scale, or with `disable` keeps them
 * from following it. To be called before the first screen's module is loaded.
 */
export function restrictFontMultiplierRange(disable = false) {
  if (Platform.OS === 'web') {
    return;
  }
  const defaults: ScalingProps = disable
    ? {allowFontScaling: false}
    : {maxFontSizeMultiplier: fontSizeMultiplier(PixelRatio.getFontScale())};

  // React no longer reads default properties from function components, so the exported ones are replaced.
  const reactNative = require('react-native');
  for (const name of ['Text', 'TextInput']) {
    const component = withDefaults(reactNative[name], defaults);
    Object.defineProperty(reactNative, name, {configurable: true, enumerable: true, get: () => component});
  }
}
