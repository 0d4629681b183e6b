/*
 * Draws a row with an icon, a caption and an arrow that opens the telephone sales screen. It takes
 * no props: colours come from the theme and the target is a fixed route.
 */
import {StyleSheet, TouchableOpacity} from 'react-native';

import {Icons} from '@/brands/Icons';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {fonts} from '@/theme/fonts';
import {activeOpacity, DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

export function TeleSalesRow() {
  // The theme's colours are known only while rendering, so they are added inline to the static
  // styles, which are created once when the module loads.
  const {roles} = useTheme();
  const navigation = useAppNavigation();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={activeOpacity}
      style={[styles.row, {backgroundColor: roles.surface}]}
      onPress={() => navigation.navigate(ScreenRoutes.TeleSalesScreen)}
    >
      <Icons.TeleSales width={20} height={20} />
      <Text style={[styles.text, {color: roles.text}]}>Vanzari telefonice</Text>
      <VMIconFont name="arrow-right" size={20} color={roles.text} />
    </TouchableOpacity>
  );
}

/**
 * `flex: 1` lets the caption take the width that the icons leave, which pushes the arrow to the
 * row's end.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    height: 56,
    paddingHorizontal: DEFAULT_SIZE,
  },
  text: {flex: 1, fontFamily: fonts.mediumBoldFont, fontSize: 14, lineHeight: 20},
});
