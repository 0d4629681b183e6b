/*
 * Shows a brand page's top banners in one of three forms, chosen by their number: an empty space,
 * a plain banner or a slider with dots.
 */
import {StyleSheet, View} from 'react-native';

import {VMSlider} from '@/components/VMSlider/VMSlider';
import {SiSBanner} from '@/features/brandPages/SiSBanner';
import type {ShopInShopBanner} from '@/models/promotions';
import {MEDIUM_SIZE} from '@/theme/scaling';

/** Several banners can be swiped. */
export function TopBanners({banners}: {banners: readonly ShopInShopBanner[]}) {
  // The space keeps the next section from touching the top of the page.
  if (banners.length === 0) {
    return <View style={styles.space} />;
  }
  // A lone banner needs neither dots nor slide margins. In the slider the index serves as key,
  // which holds as long as the banners keep their order.
  return banners.length === 1 ? (
    <SiSBanner banner={banners[0]} />
  ) : (
    <VMSlider
      header={false}
      noPadding
      withProgressIndicator
      disableScrollOnMinItems={false}
      progressIndicatorStyle={styles.dots}
      data={banners}
      keyExtractor={(_, index) => String(index)}
      render={({item, index}) => (
        <SiSBanner banner={item} customStyle={[styles.slide, index === 0 && styles.firstSlide]} />
      )}
    />
  );
}

/**
 * Every slide has its gap on the right. The first one also gets a gap on the left, so that the row
 * doesn't start at the screen's edge.
 */
const styles = StyleSheet.create({
  space: {height: MEDIUM_SIZE},
  slide: {marginRight: MEDIUM_SIZE},
  firstSlide: {marginLeft: MEDIUM_SIZE},
  // Over the pictures. The half-transparent background makes them visible on every picture.
  dots: {
    position: 'absolute',
    bottom: 30,
    alignSelf: 'center',
    paddingHorizontal: 3,
    borderRadius: 9,
    backgroundColor: 'rgba(255, 255, 255, 0.75)',
  },
});
