/*
 * Draws the top bar: a logo that leads home, a field-like button that leads to the search screen,
 * a notification button and an optional scanner button. Navigation goes through `navigateTo`,
 * while the scanner is started by `openScanner`, which gets the message function from the
 * provider. The Redux store decides whether the notification icon carries a dot, so the component
 * must be rendered inside both the store's and the message provider's context.
 */
import {StyleSheet, Text, TouchableOpacity, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {useGeneralMessage} from '@/state/generalMessage/GeneralMessageProvider';
import {newNotification} from '@/state/selectors';
import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {activeOpacity, BORDER_RADIUS, DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

import {openScanner} from './openScanner';

/**
 * Each value is used as the `testID`; for the buttons built with `buttonNamed` it is also the key
 * from which the spoken label is looked up. Changing a value therefore affects tests and may
 * affect the label.
 */
enum SearchBarTestIds {
  Logo = 'SearchBar/Logo',
  Field = 'SearchBar/Field',
  Notifications = 'SearchBar/Notifications',
  Scanner = 'SearchBar/Scanner',
}

/** The way to the search screen; nothing is typed here. */
export function VMSearch({withQRButton = true}: {withQRButton?: boolean}) {
  const {colors, isDark, isKelda} = useTheme();
  const {addMessage} = useGeneralMessage();
  // Turns the dot on the notification icon on and off.
  const hasNews = useSelector(newNotification);
  // The dark logo is used only in dark mode without `isKelda`. With `isKelda` the normal logo
  // serves both modes and gets an explicit size of 56 by 35 below.
  const Logo = isDark && !isKelda ? Icons.LogoDark : Icons.Logo;

  // The field is a button and not an input, so the keyboard doesn't open here. Its spoken name
  // comes from its visible text, which is why it doesn't use `buttonNamed`. The dot's border takes
  // a light or dark colour to set it off from the icon.
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        {...buttonNamed(SearchBarTestIds.Logo)}
        style={styles.logo}
        onPress={() => navigateTo(ScreenRoutes.Home)}
      >
        <Logo {...(isKelda && {width: 56, height: 35})} />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        testID={SearchBarTestIds.Field}
        activeOpacity={activeOpacity}
        style={[
          styles.field,
          {borderColor: colors.searchBorder, backgroundColor: isDark ? colors.inputBackground : '#F7F7F7'},
        ]}
        onPress={() => navigateTo(ScreenRoutes.SearchScreen)}
      >
        <Text numberOfLines={1} style={[styles.fieldText, {color: colors.searchInput}]}>
          Cauta produsul dorit
        </Text>
        <VMIconFont name="search" size={24} color={colors.searchIcon} />
      </TouchableOpacity>
      <TouchableOpacity
        {...buttonNamed(SearchBarTestIds.Notifications)}
        style={styles.button}
        onPress={() => navigateTo(ScreenRoutes.NotificationsScreen)}
      >
        <VMIconFont name="notification" size={24} color={colors.primaryColor} />
        {hasNews && (
          <View
            testID="SearchBar/NewNotification"
            style={[
              styles.dot,
              {
                backgroundColor: colors.secondaryColor,
                borderColor: isDark ? colors.primaryBlack : themeStyles.white,
              },
            ]}
          />
        )}
      </TouchableOpacity>
      {withQRButton && (
        <TouchableOpacity
          {...buttonNamed(SearchBarTestIds.Scanner)}
          style={styles.button}
          onPress={() => openScanner(addMessage)}
        >
          <Icons.BarcodeScanner fill={colors.primaryColor} />
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * Props shared by the icon-only buttons, which have no text for a screen reader to read. It is
 * spread first, so that props written after it at a button can override it.
 */
const buttonNamed = (testID: SearchBarTestIds) => ({
  accessibilityRole: 'button' as const,
  accessibilityLabel: getTestIdAccessibilityLabel(testID),
  testID,
  activeOpacity,
  // Taller than wide: neighbours stand close.
  hitSlop: {top: SMALL_SIZE, bottom: SMALL_SIZE, left: 7, right: 7},
});

/**
 * The field takes the width that the logo and buttons leave, and its text shrinks so that the
 * search icon stays visible. Buttons are spaced by margin, not padding, so the dot's -2 offsets
 * count from the icon's own corner.
 */
const styles = StyleSheet.create({
  bar: {flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: DEFAULT_SIZE},
  logo: {paddingHorizontal: SMALL_SIZE},
  field: {
    flex: 1,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SMALL_SIZE,
    borderWidth: 1,
    borderTopRightRadius: BORDER_RADIUS,
    borderBottomLeftRadius: BORDER_RADIUS,
  },
  fieldText: {flexShrink: 1, fontFamily: fonts.regularFont, fontSize: 14},
  button: {marginLeft: DEFAULT_SIZE},
  dot: {position: 'absolute', top: -2, right: -2, width: 10, height: 10, borderRadius: 5, borderWidth: 1},
});
