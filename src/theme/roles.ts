import {isKeldaEdition} from '@/config/buildSettings';

import {darkThemeStyles, themeStyles, type ThemePalette} from './palettes';

/**
 * Colours by purpose, so that components don't depend on dark mode or the edition. Texts, backgrounds and lines take
 * theirs from here; `colors` is for the brand's own colours and for those of a single component.
 */
function createRoles(colors: ThemePalette, isDark: boolean, isKelda: boolean) {
  return {
    // Backgrounds
    /** Screens with cards. */
    page: colors.bgColor,
    /** Cards, rows and panels, which lie on the page. */
    surface: isDark ? colors.primaryBlack! : colors.white,
    /** Parts of a card that stand out from it. */
    tinted: isDark ? colors.grayOnBlack : '#EEF2FB',
    /** Bottom sheets, and screens without cards. */
    sheet: isDark ? colors.bgColor : colors.white,
    /** Bars along the top and the bottom. */
    bar: isDark ? colors.elevationColor! : colors.white,
    /** Text fields. */
    field: isDark ? colors.inputBackground : colors.white,
    /** Behind rows and other controls while they are pressed (`underlayColor`). */
    pressed: isDark ? colors.inputBackground : colors.bgColor,
    /** Half transparent, over content that is loading. */
    overlay: isDark ? 'rgba(32, 32, 32, 0.4)' : 'rgba(255, 255, 255, 0.7)',
    /** Disabled buttons. */
    disabled: isDark ? colors.disabledGray : colors.lighterGray,
    /** Disabled buttons that are filled with the brand's colour otherwise. */
    disabledPrimary: isDark ? colors.disabledGray : colors.disabledColor,

    // Lines
    /** Visible on every background. */
    divider: isDark ? colors.backgroundOnPrimary! : colors.divider,
    /** Between the parts of a card: fainter in the dark. */
    innerDivider: colors.divider,
    fieldBorder: isDark ? colors.inputBackground : colors.borderColor,

    // Texts and icons
    text: colors.textColor,
    /** Secondary texts: details, counts, hints. */
    mutedText: isDark || isKelda ? colors.disabledGray : colors.subtitleDarker,
    /** Texts of little weight: former prices, small print. */
    faintText: isDark ? colors.inactiveGray : colors.mediumGray,
    /** In empty fields, and the small texts and icons around a search. */
    placeholder: colors.searchInput,
    disabledText: isDark ? colors.grayOnBlack : colors.disabledText,
    disabledPrimaryText: isDark ? colors.grayOnBlack : colors.mediumGray,
    /** On a filled button (`colors.secondaryColor`). */
    textOnButton: colors.textOverSecondary,
    /** Links inside texts. The second edition's dark palette keeps the blue of light pages, too dark to be read. */
    link: isDark && isKelda ? colors.callToAction : colors.link,
    /** Names that open something: a category, a shop, a breadcrumb. */
    linkedName: isKelda ? colors.callToAction : colors.textColor,
    /** In the dark that of the first edition's palette: the second one keeps the green of light pages. */
    success: isDark ? '#57C74D' : colors.green_1,
    /** The brand's red is too dark to be read on a dark screen. */
    error: isDark ? '#FF6467' : colors.primaryColor,
    outOfStock: isDark ? '#FF6467' : colors.outOfStock,

    // Controls
    /** The selected tab and the thumb of a scroll bar. */
    activeTab: isKelda ? colors.slate_400! : colors.primaryColor,
    /** The pagination dot of the current page. */
    activeDot: isKelda ? colors.secondaryColor : colors.primaryColor,
    /** The line by which a bottom sheet is pulled down. */
    sheetHandle: isDark ? '#575757' : colors.divider,
  };
}

type ColorRoles = Readonly<ReturnType<typeof createRoles>>;
export type ColorRole = keyof ColorRoles;

export const lightRoles: ColorRoles = createRoles(themeStyles, false, isKeldaEdition);
export const darkRoles: ColorRoles = createRoles(darkThemeStyles, true, isKeldaEdition);
