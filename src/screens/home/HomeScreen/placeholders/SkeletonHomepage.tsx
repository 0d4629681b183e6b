/*
 * Fills the banner slider's place while it loads: the container gets its height from the banner
 * ratio, and the skeleton covers it completely.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {BANNER_RATIO} from '@/features/banners/bannerSize';
import {leafCorners} from '@/theme/leafCorners';

/** The placeholder of the banner slider. */
export function SkeletonHomepage() {
  const {width} = useWindowDimensions();
  return (
    <View style={styles.container}>
      <SkeletonContent
        isLoading
        containerStyle={StyleSheet.absoluteFill}
        layout={[{width, height: '100%', borderRadius: 0}]}
      />
    </View>
  );
}

/**
 * The height follows from the width, so the skeleton's height of 100% has something to refer to.
 */
const styles = StyleSheet.create({
  container: {
    width: '100%',
    aspectRatio: BANNER_RATIO,
    overflow: 'hidden',
    ...leafCorners,
  },
});
