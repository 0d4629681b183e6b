import {StyleSheet, TouchableOpacity, View} from 'react-native';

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
      {/* The arrow is cut out of the drawing: this shows through it. */}
      <View style={[styles.arrow, {backgroundColor: colors.bgColor}]} />
      <View>
        <Icons.ScrollToTop fill={isDark ? colors.inactiveGray : '#000'} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({arrow: {...StyleSheet.absoluteFill, margin: 10, borderRadius: 12}});
