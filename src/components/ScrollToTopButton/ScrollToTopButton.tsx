import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {Icons} from '@/brands/Icons';
import {useTheme} from '@/theme/useTheme';

const TEST_ID = 'ProductsListing/ScrollToTop';

export function ScrollToTopButton({onPress}: {onPress: () => void}) {
  const {colors, isDark} = useTheme();
  return (
    <Touchable label={TEST_ID} testID={TEST_ID} onPress={onPress}>
      {/* The arrow is cut out of the drawing: this shows through it. */}
      <View style={[styles.arrow, {backgroundColor: colors.bgColor}]} />
      <View>
        <Icons.ScrollToTop fill={isDark ? colors.inactiveGray : '#000'} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({arrow: {...StyleSheet.absoluteFill, margin: 10, borderRadius: 12}});
