/*
 * Lays out the logo, a field that looks like an input, the bell and, if wanted, the scanner button
 * in one row. No text is typed here: the logo, the field and the bell each just navigate to a
 * screen, and the scanner button takes care of itself.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {NotificationsButton, ScannerButton} from './SearchBarButtons';

/** The search bar. Its field only opens the search screen. */
export function VMSearch({withQRButton = true}: {withQRButton?: boolean}) {
  const {colors, isDark, isKelda, roles} = useTheme();
  // The dark logo is used only in dark mode and outside `isKelda`. With `isKelda` the normal logo
  // stays in both modes and gets a fixed size of 56 by 35; otherwise the spread of `false` adds no
  // props.
  const Logo = isDark && !isKelda ? Icons.LogoDark : Icons.Logo;

  return (
    <View style={styles.bar}>
      <Touchable
        label="Pagina principala"
        testID="SearchBar/Logo"
        {...touchArea({top: SMALL_SIZE, bottom: SMALL_SIZE})}
        style={styles.logo}
        onPress={() => navigateTo(ScreenRoutes.Home)}
      >
        <Logo {...(isKelda && {width: 56, height: 35})} />
      </Touchable>
      <Touchable
        testID="SearchBar/Field"
        style={[styles.field, {borderColor: colors.searchBorder, backgroundColor: colors.inputBackground}]}
        onPress={() => navigateTo(ScreenRoutes.SearchScreen)}
      >
        <Text numberOfLines={1} style={[styles.fieldText, {color: roles.placeholder}]}>
          Cauta produsul dorit
        </Text>
        {/* `searchIcon` isn't readable in dark mode. */}
        <VMIconFont name="search" size={24} color={isDark ? roles.placeholder : colors.searchIcon} />
      </Touchable>
      <NotificationsButton onPress={() => navigateTo(ScreenRoutes.NotificationsScreen)} />
      {withQRButton && <ScannerButton />}
    </View>
  );
}

/**
 * The field takes the width that the logo and the buttons leave. Its text may shrink and is
 * limited to one line, so on narrow screens it is shortened instead of pushing the search icon
 * out.
 */
const styles = StyleSheet.create({
  bar: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: DEFAULT_SIZE},
  logo: {paddingLeft: SMALL_SIZE, paddingRight: 8},
  field: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 8,
    paddingRight: 5,
    borderWidth: 1,
    ...leafCorners,
  },
  fieldText: {flexShrink: 1, fontFamily: fonts.regularFont, fontSize: 13},
});
