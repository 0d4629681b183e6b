/*
 * Shows a brand's banner as a wide picture that acts as a link. The same address gives the screen
 * reader its label and the tap its target.
 */
import {type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {WidePicture} from '@/components/WidePicture/WidePicture';
import {bannerLabel} from '@/features/banners/bannerLabel';
import type {ShopInShopBanner} from '@/models/promotions';
import {BORDER_RADIUS, MEDIUM_SIZE} from '@/theme/scaling';
import {getBannerUri} from '@/utils/images';

import {openBrandLink} from './openBrandLink';

interface SiSBannerProps {
  banner: ShopInShopBanner;
  /** Replaces the margins. */
  customStyle?: StyleProp<ViewStyle>;
}

/** A banner of a brand's page. */
export function SiSBanner({banner: {images, url}, customStyle}: SiSBannerProps) {
  const {width: windowWidth} = useWindowDimensions();
  // The custom style comes last, so it can override the width as well as the margins. The mobile
  // picture is used on tablets too.
  return (
    <Touchable
      activeOpacity={1}
      role="link"
      label={bannerLabel(url)}
      testID="Brand/Banner"
      style={[styles.banner, {width: windowWidth - 2 * MEDIUM_SIZE}, customStyle]}
      onPress={() => openBrandLink(url)}
    >
      <WidePicture address={getBannerUri(images.mobile)} style={styles.picture} />
    </Touchable>
  );
}

/**
 * The banner is narrower than the window by two margins, so centring it leaves one on each side.
 */
const styles = StyleSheet.create({
  banner: {alignSelf: 'center', marginVertical: MEDIUM_SIZE},
  picture: {borderRadius: BORDER_RADIUS},
});
