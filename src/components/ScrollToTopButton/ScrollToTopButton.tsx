import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {useTheme} from '@/theme/useTheme';

interface ScrollToTopButtonProps {
  onPress: () => void;
  /** False while it can't be seen. */
  focusable?: boolean;
}

export function ScrollToTopButton({onPress, focusable = true}: ScrollToTopButtonProps) {
  const {colors, isDark, roles} = useTheme();
  return (
    <Touchable
      label="Inapoi sus"
      focusable={focusable}
      testID="ProductsListing/ScrollToTop"
      onPress={onPress}
    >
      {/* The arrow is a hole in the icon, through which this background is visible. */}
      <View style={[styles.arrow, {backgroundColor: roles.page}]} />
      <View>
        <Icons.ScrollToTop fill={isDark ? colors.inactiveGray : '#000'} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({arrow: {...StyleSheet.absoluteFill, margin: 10, borderRadius: 12}});
