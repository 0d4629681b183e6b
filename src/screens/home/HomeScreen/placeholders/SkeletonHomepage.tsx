import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {BANNER_RATIO} from '@/features/banners/VMBannerSlider/bannerSize';
import {leafCorners} from '@/theme/leafCorners';

/** Stands in for the banner slider, at its height. */
export function SkeletonHomepage() {
  const {width} = useWindowDimensions();
  return (
    <View style={styles.frame}>
      <SkeletonContent
        isLoading
        containerStyle={StyleSheet.absoluteFill}
        layout={[{width, height: '100%', borderRadius: 0}]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    aspectRatio: BANNER_RATIO,
    overflow: 'hidden',
    ...leafCorners,
  },
});
