import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {PictureOverlay} from '@/components/PictureField/PictureOverlay';
import {Picture} from '@/platform/picture';

interface WidePictureProps {
  address: string;
  /** Width by height until the picture has loaded, so that little moves then. */
  expectedRatio?: number;
  /** What the picture shows. Leave it out for a decoration, or inside something that says what it does. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** A picture as wide as its parent and as high as its own proportions ask for. Disappears when it can't be loaded. */
export function WidePicture({address, expectedRatio = 2, accessibilityLabel = '', style}: WidePictureProps) {
  const [loaded, setLoaded] = useState<{address: string; ratio: number}>();
  const ratio = loaded?.address === address ? loaded.ratio : expectedRatio;
  return ratio ? (
    <View style={[styles.frame, {aspectRatio: ratio}, style]}>
      <Picture
        source={{uri: address}}
        transition={150}
        accessibilityLabel={accessibilityLabel}
        onLoad={({width, height}) => setLoaded({address, ratio: width / height || expectedRatio})}
        onError={() => setLoaded({address, ratio: 0})}
        style={styles.picture}
      />
      <PictureOverlay />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  frame: {width: '100%', overflow: 'hidden'},
  picture: {width: '100%', height: '100%'},
});
