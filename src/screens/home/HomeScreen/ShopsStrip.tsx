/*
 * Draws brand banners as a slider of square, pressable tiles. The link picked for a tile decides
 * its label, whether it can be pressed and what the opening hook receives. The tile size comes
 * from the hook for home's sizes, so it depends on the kind of device.
 */
import {StyleSheet} from 'react-native';

import {PictureOverlay} from '@/components/PictureField/PictureOverlay';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMImage} from '@/components/VMImage/VMImage';
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {bannerLabel} from '@/features/banners/bannerLabel';
import {leafCorners} from '@/theme/leafCorners';
import {SMALL_SIZE} from '@/theme/scaling';
import {getBannerUri} from '@/utils/images';

import type {BannerImage} from './bannersRequest';
import {useHomeSizes} from './homeSizes';
import {useOpenSiSBanner} from './useOpenSiSBanner';

/** Banners that open the brands' pages. */
export function ShopsStrip({images}: {images: readonly BannerImage[]}) {
  const {tileWidth} = useHomeSizes();
  const openSiSBanner = useOpenSiSBanner();

  return (
    <VMSlider
      header={false}
      withProgressIndicator
      disableScrollOnMinItems={false}
      data={images}
      keyExtractor={(_, position) => String(position)}
      render={({item: {file_mobile, url_mobile, url}, index}) => {
        // One size, 180 on tablets and 160 elsewhere, serves both the touchable and the picture;
        // "contain" then shows the whole picture even when it isn't square.
        const size = {width: tileWidth, height: tileWidth};
        // `||` also skips an empty `url_mobile`, which `??` would keep. With neither link the tile
        // is still drawn, but disabled.
        const link = url_mobile || url;
        return (
          <Touchable
            label={bannerLabel(link)}
            testID={`ShopBanner/${index + 1}`}
            style={[styles.tile, size]}
            disabled={!link}
            onPress={() => openSiSBanner(link, index)}
          >
            <VMImage source={{uri: getBannerUri(file_mobile ?? '')}} resizeMode="contain" style={size} />
            <PictureOverlay />
          </Touchable>
        );
      }}
    />
  );
}

/**
 * `overflow: 'hidden'` clips the picture to the tile's corners.
 */
const styles = StyleSheet.create({
  tile: {
    marginLeft: SMALL_SIZE,
    overflow: 'hidden',
    ...leafCorners,
  },
});
