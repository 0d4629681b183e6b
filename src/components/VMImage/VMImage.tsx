import {Image, type ImageContentFit, type ImageProps} from 'expo-image';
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
  // Stays set for as long as the picture is shown: a list that reuses its rows gives it the address as key.
  const [loadFailed, setLoadFailed] = useState(() => isWithoutPicture(source));

  if (!source) {
    return null;
  }
  if (loadFailed) {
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
  const picture: ImageProps = {
    source,
    style,
    contentFit: contentFits[resizeMode],
    transition: FADE_IN,
    testID: testID || undefined,
    onError: () => setLoadFailed(true),
  };
  return touchable ? (
    <Pressable accessibilityRole="imagebutton" accessibilityLabel={label} onPress={() => onPress?.()}>
      <Image {...picture} accessibilityLabel="" />
    </Pressable>
  ) : (
    <Image {...picture} accessibilityLabel={label ?? ''} />
  );
}

const isWithoutPicture = (source: VMImageProps['source']) =>
  typeof source === 'object' && source.uri === NO_PICTURE;

const styles = StyleSheet.create({
  placeholder: {alignItems: 'center', justifyContent: 'center'},
});
