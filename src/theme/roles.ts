import {isKeldaEdition} from '@/config/buildSettings';

import {darkThemeStyles, themeStyles, type ThemePalette} from './palettes';

/**
 * Colours by what they are for. Components take these from `useTheme()` and never ask whether the app is dark or which
 * edition runs.
 */
function createRoles(colors: ThemePalette, isDark: boolean, isKelda: boolean) {
  return {
    // Backgrounds
    /** Cards, rows and panels, which lie on the screen's background (`colors.bgColor`). */
    surface: isDark ? colors.primaryBlack! : colors.white,
    /** Bottom sheets, and screens without cards. */
    sheet: isDark ? colors.bgColor : colors.white,
    /** Bars along the top and the bottom. */
    bar: isDark ? colors.elevationColor! : colors.white,
    /** Text fields. */
    field: isDark ? colors.inputBackground : colors.white,
    /** Behind rows and other controls while they are pressed (`underlayColor`). */
    pressed: isDark ? colors.inputBackground : colors.bgColor,
    /** Half transparent, over content that waits. */
    overlay: isDark ? 'rgba(32, 32, 32, 0.5)' : 'rgba(255, 255, 255, 0.7)',
    /** Buttons that can't be pressed. */
    disabled: isDark ? colors.disabledGray : colors.lighterGray,

    // Lines
    divider: isDark ? colors.backgroundOnPrimary! : colors.divider,
    fieldBorder: isDark ? colors.inputBackground : colors.borderColor,

    // Texts and icons
    text: colors.textColor,
    /** Secondary texts: details, counts, hints. */
    mutedText: isDark ? colors.disabledGray : colors.subtitleDarker,
    /** Texts that may be overlooked: former prices, small print. */
    faintText: isDark ? colors.inactiveGray : colors.mediumGray,
    /** On `disabled`. */
    disabledText: isDark ? colors.grayOnBlack : colors.disabledText,
    /** On a filled button (`colors.secondaryColor`). */
    textOnButton: colors.textOverSecondary,
    /** Links inside texts. The second edition's dark palette keeps the blue of light pages, too dark to be read. */
    link: isDark && isKelda ? colors.callToAction : colors.link,
    /** Names that open something: a category, a shop, a breadcrumb. */
    linkedName: isKelda ? colors.callToAction : colors.textColor,
    success: isDark ? colors.green : colors.green_1,
    /** Errors, and what is out of stock. */
    error: isDark ? '#FF6467' : colors.primaryColor,

    // Marks
    /** The chosen tab and the thumb of a scroll bar. */
    activeTab: isKelda ? colors.slate_400! : colors.primaryColor,
    /** The dot of the page that is shown. */
    activeDot: isKelda ? colors.secondaryColor : colors.primaryColor,
  };
}

export type ColorRoles = Readonly<ReturnType<typeof createRoles>>;
export type ColorRole = keyof ColorRoles;

export const lightRoles: ColorRoles = createRoles(themeStyles, false, isKeldaEdition);
export const darkRoles: ColorRoles = createRoles(darkThemeStyles, true, isKeldaEdition);
