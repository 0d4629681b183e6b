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
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

const PLACEHOLDER_HEIGHT = 120;
const FADE_IN = 150; // ms
const NO_PICTURE = getImagePath(undefined);

const contentFits: Record<ImageResizeMode, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
};

export interface VMImageProps {
  source?: {uri?: string} | number;
  style?: StyleProp<ImageStyle>;
  /** Merged over `style` for the box that stands in for a picture that can't be loaded. */
  placeholderStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  width?: number;
  imageSlider?: boolean;
  touchable?: boolean;
  onPress?: () => void;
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
  const [failedAddress, setFailedAddress] = useState<string | number>();

  if (!source) {
    return null;
  }
  const address = typeof source === 'object' ? source.uri : source;
  // A list draws the next row's picture in the same place: only the address that failed stays without one.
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

  const label = getTestIdAccessibilityLabel(accessibilityLabel);
  const picture: Omit<PictureProps, 'accessibilityLabel'> = {
    source,
    style,
    contentFit: contentFits[resizeMode],
    transition: FADE_IN,
    recyclingKey: String(address),
    testID: testID || undefined,
    onError: () => setFailedAddress(address),
  };
  return touchable ? (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={() => onPress?.()}>
      <Picture {...picture} accessibilityLabel="" />
    </Pressable>
  ) : (
    <Picture {...picture} accessibilityLabel={label ?? ''} />
  );
}

const styles = StyleSheet.create({
  placeholder: {alignItems: 'center', justifyContent: 'center'},
});
