import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {VMImage} from '@/components/VMImage/VMImage';
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';
import {getBannerUri} from '@/utils/images';
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

import type {BannerImage} from './bannersRequest';
import {useHomeSizes} from './homeSizes';
import {useOpenShopBanner} from './useOpenShopBanner';

/** Ways into the brands' own pages. */
export function ShopsStrip({images}: {images: readonly BannerImage[]}) {
  const {isDark} = useTheme();
  const {tileWidth} = useHomeSizes();
  const openShopBanner = useOpenShopBanner();

  return (
    <VMSlider
      header={false}
      withProgressIndicator
      disableScrollOnMinItems={false}
      data={images}
      keyExtractor={(_, position) => String(position)}
      render={({item: {file_mobile, url_mobile, url}, index}) => {
        const testID = `ShopBanner/${index + 1}`;
        const size = {width: tileWidth, height: tileWidth};
        return (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={getTestIdAccessibilityLabel(testID)}
            testID={testID}
            activeOpacity={activeOpacity}
            style={[styles.tile, size]}
            onPress={() => openShopBanner(url_mobile || url, index)}
          >
            <VMImage source={{uri: getBannerUri(file_mobile ?? '')}} resizeMode="contain" style={size} />
            {isDark && <View style={sharedStyles.darkModeVeil} />}
          </TouchableOpacity>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  tile: {
    marginLeft: SMALL_SIZE,
    overflow: 'hidden',
    ...leafCorners,
  },
});
