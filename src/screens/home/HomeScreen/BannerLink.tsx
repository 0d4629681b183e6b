import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {Picture, type PictureProps} from '@/platform/picture';
import {activeOpacity, DEFAULT_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

import {useHomeSizes} from './homeSizes';

interface BannerLinkProps {
  picture: PictureProps['source'];
  testID: string;
  onPress: () => void;
}

/** A wide picture between the page's lists. */
export function BannerLink({picture, testID, onPress}: BannerLinkProps) {
  const {isDark} = useTheme();
  const {banner, bannerPicture} = useHomeSizes();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={getTestIdAccessibilityLabel(testID)}
      testID={testID}
      activeOpacity={activeOpacity}
      style={[styles.frame, banner]}
      onPress={onPress}
    >
      <View style={[styles.picture, bannerPicture]}>
        <Picture source={picture} contentFit="contain" accessibilityLabel="" style={bannerPicture} />
        {isDark && <View style={sharedStyles.darkModeVeil} />}
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  frame: {marginHorizontal: DEFAULT_SIZE, alignItems: 'center', justifyContent: 'center'},
  picture: {
    overflow: 'hidden',
    borderRadius: 8,
    borderTopRightRadius: 28,
    borderBottomLeftRadius: 28,
  },
});
