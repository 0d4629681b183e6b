/*
 * Shows a bundled or remote picture across the window and opens a shop page through the navigation
 * object it is given. The path serves three purposes: it yields the spoken label, is the test ID,
 * and is turned into the page's address on a tap.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {bannerLabel} from '@/features/banners/bannerLabel';
import {ScreenRoutes} from '@/navigation/routes';
import {EXTRA_LARGE_SIZE} from '@/theme/scaling';
import {getPageURL} from '@/utils/webAddresses';

interface VMSingleBannerProps {
  /** The picture. */
  name: ImageSourcePropType;
  /** Path of a page of the web shop. */
  url: string;
  /**
   * Typed as the single call made here, so a test or screen can pass any object with a matching
   * navigate.
   */
  navigation: {navigate: (route: typeof ScreenRoutes.StaticPageScreen, params: {url: string}) => void};
  customStyle?: StyleProp<ViewStyle>;
}

/** A picture that opens a page of the web shop. */
export function VMSingleBanner({name, url, navigation, customStyle}: VMSingleBannerProps) {
  const {width: windowWidth} = useWindowDimensions();
  // The picture is twice as wide as it is high: a window of 390 gives 360 by 180. Rotation
  // recalculates both.
  const width = windowWidth - 30;
  return (
    <Touchable
      hasInnerFocusRing
      label={bannerLabel(url)}
      testID={url}
      style={[styles.frame, customStyle]}
      onPress={() => navigation.navigate(ScreenRoutes.StaticPageScreen, {url: getPageURL(url)})}
    >
      <Image source={name} style={{width, height: width / 2}} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: {alignItems: 'center', marginVertical: EXTRA_LARGE_SIZE},
});
