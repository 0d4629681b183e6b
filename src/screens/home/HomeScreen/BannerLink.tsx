/*
 * Draws a pressable banner picture with rounded corners, sized by the shared home sizes. The
 * campaign banner and the resealed products banner of the home page are both made with it.
 */
import {StyleSheet, View} from 'react-native';

import {PictureOverlay} from '@/components/PictureField/PictureOverlay';
import {Touchable} from '@/components/Touchable/Touchable';
import {Picture, type PictureProps} from '@/platform/picture';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {useHomeSizes} from './homeSizes';

interface BannerLinkProps {
  picture: PictureProps['source'];
  /** For screen readers: what the banner opens. */
  label: string;
  testID: string;
  onPress: () => void;
}

/** A banner between the lists. */
export function BannerLink({picture, label, testID, onPress}: BannerLinkProps) {
  const {banner, bannerPicture} = useHomeSizes();
  return (
    <Touchable label={label} testID={testID} style={[styles.container, banner]} onPress={onPress}>
      <View style={[styles.picture, bannerPicture]}>
        <Picture source={picture} contentFit="contain" accessibilityLabel="" style={bannerPicture} />
        <PictureOverlay />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: {marginHorizontal: DEFAULT_SIZE, alignItems: 'center', justifyContent: 'center'},
  picture: {
    overflow: 'hidden',
    borderRadius: 8,
    borderTopRightRadius: 28,
    borderBottomLeftRadius: 28,
  },
});
