/*
 * Shows a picture, or a placeholder when there is no usable address or loading has failed. The
 * address taken from the source decides between the two, and a load error feeds back into that
 * choice through the state. The picture can be wrapped in a button, which then carries the label
 * for screen readers.
 */
import type {ImageContentFit} from 'expo-image';
import {useState} from 'react';
import {
  type ImageResizeMode,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Picture, type PictureProps} from '@/platform/picture';
import {getImagePath} from '@/utils/images';

const PLACEHOLDER_HEIGHT = 120;
const FADE_IN = 150; // ms
/**
 * The path that stands for a missing file. Comparing with it shows the placeholder at once,
 * without an attempt to load.
 */
const NO_PICTURE = getImagePath(undefined);

/**
 * Translates the resize modes of React Native. The picture component has no tiling, so "repeat"
 * falls back to "none".
 */
const contentFits: Record<ImageResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
};

interface VMImageProps {
  /**
   * A number is a bundled asset.
   */
  source?: {uri?: string} | number;
  style?: StyleProp<ImageStyle>;
  /** Added to `style` for the placeholder of a picture that can't be loaded. */
  placeholderStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  width?: number;
  imageSlider?: boolean;
  touchable?: boolean;
  onPress?: () => void;
  /** Leave it out for a picture beside its name: screen readers skip it. */
  accessibilityLabel?: string;
  testID?: string;
}

export function VMImage({
  source,
  style,
  placeholderStyle,
  resizeMode = 'cover',
  width,
  imageSlider = false,
  touchable = false,
  onPress,
  accessibilityLabel = '',
  testID = '',
}: VMImageProps) {
  // Holds the address and not a flag, so that a failure doesn't outlive a change of source.
  const [failedAddress, setFailedAddress] = useState<string | number>();

  // No source draws nothing at all, while a source with an empty uri goes on to the placeholder.
  if (!source) {
    return null;
  }
  const address = typeof source === 'object' ? source.uri : source;
  // A recycled row gets another address, which may load.
  if (!address || address === NO_PICTURE || address === failedAddress) {
    return (
      <View style={[style, styles.placeholder, placeholderStyle]}>
        <Icons.ProductImagePlaceholder
          width={width}
          height={width && imageSlider ? PLACEHOLDER_HEIGHT : undefined}
        />
      </View>
    );
  }

  // The recycling key makes a reused view drop the old picture when the address changes, instead
  // of showing it until the new one has loaded.
  const picture: Omit<PictureProps, 'accessibilityLabel'> = {
    source,
    style,
    contentFit: contentFits[resizeMode],
    transition: FADE_IN,
    recyclingKey: String(address),
    testID: testID || undefined,
    onError: () => setFailedAddress(address),
  };
  // Inside the button the picture gets an empty label, so that the label isn't read twice.
  return touchable ? (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel || undefined}
      onPress={() => onPress?.()}
    >
      <Picture {...picture} accessibilityLabel="" />
    </Pressable>
  ) : (
    <Picture {...picture} accessibilityLabel={accessibilityLabel} />
  );
}

const styles = StyleSheet.create({
  placeholder: {alignItems: 'center', justifyContent: 'center'},
});
