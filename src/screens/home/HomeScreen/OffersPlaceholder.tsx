import {StyleSheet, View} from 'react-native';

import {SkeletonOffers} from '@/components/SkeletonOffers/SkeletonOffers';

/** `SkeletonOffers` has a top margin, which the gap between home's blocks replaces. */
const SKELETON_MARGIN = 27;
/** Includes title and dots. */
const SLIDER_HEIGHT = 381;

/** As high as the slider that will replace it. */
export function OffersPlaceholder() {
  return (
    <View style={styles.container}>
      <SkeletonOffers />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {height: SLIDER_HEIGHT + SKELETON_MARGIN, marginTop: -SKELETON_MARGIN},
});
