import {TouchableOpacity} from 'react-native';

import {Icons} from '@/brands/Icons';
import {activeOpacity} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

const TEST_ID = 'ProductsListing/ScrollToTop';

export function ScrollToTopButton({onPress}: {onPress: () => void}) {
  const {colors, isDark} = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={TEST_ID}
      testID={TEST_ID}
      activeOpacity={activeOpacity}
      onPress={onPress}
    >
      <Icons.ScrollToTop fill={isDark ? colors.inactiveGray : '#000'} />
    </TouchableOpacity>
  );
}
