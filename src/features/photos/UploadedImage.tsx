/*
 * Shows one photo in a square frame, with an optional button over its corner that removes it. The
 * parent decides what is possible: with onPress the frame becomes a button, without it a plain
 * view, and without onRemove there is no corner button. The only state is whether the picture is
 * still loading, which ends on success and on failure alike.
 */
import {useState} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {Picture} from '@/platform/picture';
import {touchArea} from '@/platform/touchArea';
import {leafCorners} from '@/theme/leafCorners';
import {useTheme} from '@/theme/useTheme';

interface UploadedImageProps {
  uri: string;
  /** "2 din 3" */
  place: string;
  side: number;
  isCropped: boolean;
  onPress?: () => void;
  onRemove?: () => void;
}

export function UploadedImage({uri, place, side, isCropped, onPress, onRemove}: UploadedImageProps) {
  const {colors, roles} = useTheme();
  // Small photos are local files, which need no loading indicator.
  const [isLoading, setIsLoading] = useState(!isCropped);
  // An uncropped picture stands inside its bordered frame with 9 free on each side: a side of 78
  // leaves 60 for the picture. A cropped one fills the frame, so 48 stays 48.
  const pictureSide = isCropped ? side : side - 18;
  const frame = [
    styles.frame,
    {width: side, height: side},
    !isCropped && {borderWidth: 1, borderColor: roles.divider},
  ];
  // Shared by both kinds of frame. Its own label is empty when the frame is a button, whose label
  // already names the photo. onError has to end the loading too, or the spinner would turn forever
  // over a broken picture.
  const picture = (
    <>
      <Picture
        source={{uri}}
        contentFit={isCropped ? 'cover' : 'contain'}
        style={{width: pictureSide, height: pictureSide}}
        accessibilityLabel={onPress ? '' : `Fotografia ${place}`}
        onLoad={() => setIsLoading(false)}
        onError={() => setIsLoading(false)}
      />
      {isLoading && (
        <ActivityIndicator
          accessibilityLabel="Se incarca"
          color={colors.primaryColor}
          style={styles.spinner}
        />
      )}
    </>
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
          testID="Photos/Remove"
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

const styles = StyleSheet.create({
  frame: {alignItems: 'center', justifyContent: 'center', overflow: 'hidden', ...leafCorners},
  spinner: {position: 'absolute'},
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
