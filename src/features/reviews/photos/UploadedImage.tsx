/*
 * Shows one review photo in a square frame, optionally pressable to enlarge it and optionally with
 * a button to remove it. Each of the two callbacks decides whether its control is rendered at all.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMImage} from '@/components/VMImage/VMImage';
import {touchArea} from '@/platform/touchArea';
import {leafCorners} from '@/theme/leafCorners';
import {useTheme} from '@/theme/useTheme';

interface UploadedImageProps {
  uri: string;
  /** "2 din 3" */
  place: string;
  side: number;
  /**
   * Cropped photos fill the frame; others are shown whole, inside a border.
   */
  isCropped: boolean;
  onPress?: () => void;
  onRemove?: () => void;
}

export function UploadedImage({uri, place, side, isCropped, onPress, onRemove}: UploadedImageProps) {
  const {colors, roles} = useTheme();
  // The uncropped picture leaves room for the border and the rounded corners. With a side of 100
  // it is 82 wide, which leaves 8 on each side within the 1 wide border.
  const pictureSide = isCropped ? side : side - 18;
  const frame = [
    styles.frame,
    {width: side, height: side},
    !isCropped && {borderWidth: 1, borderColor: roles.divider},
  ];
  // When the photo can be pressed, the surrounding button carries the label, so the image has none
  // of its own.
  const picture = (
    <VMImage
      source={{uri}}
      width={pictureSide}
      resizeMode={isCropped ? 'cover' : 'contain'}
      style={{width: pictureSide, height: pictureSide}}
      accessibilityLabel={onPress ? undefined : `Fotografia ${place}`}
    />
  );

  return (
    <View>
      {onPress ? (
        <Touchable label={`Mareste fotografia ${place}`} style={frame} onPress={onPress}>
          {picture}
        </Touchable>
      ) : (
        <View style={frame}>{picture}</View>
      )}
      {onRemove && (
        <Touchable
          label={`Sterge fotografia ${place}`}
          testID="ReviewPhotos/Remove"
          {...touchArea(8)}
          style={[styles.remove, {backgroundColor: colors.primaryColor}]}
          onPress={onRemove}
        >
          <VMIconFont name="close" size={9} color={colors.white} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The frame clips its content, while the remove button sticks out by 9 at the top right. It must
 * therefore stay a sibling of the frame: inside it, the button would be cut off.
 */
const styles = StyleSheet.create({
  frame: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden', ...leafCorners},
  remove: {
    position: 'absolute',
    top: -9,
    right: -9,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
