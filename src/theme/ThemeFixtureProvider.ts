/*
 * Builds one theme per mode while the module loads and keeps both in a frozen object keyed by
 * mode. `fixture` sends the semantic colours through `normalizeColors`, which turns names into
 * colour values, and `typography` through `normalizeScale`, which fits the sizes to the window.
 * Both rely on `traverse`, which returns a new record, so the source tables stay as written. The
 * scaling happens only once, so a later change of the window size doesn't reach these values.
 */
import {fonts} from './fonts';
import {moderateScale, pixelScale, verticalScale} from './scaling';

/**
 * A leaf is a string or a number, and everything else is another `Branch`. `traverse` relies on
 * this: it takes each object for a nested record, so arrays and null have no place here.
 */
type Value = string | number | Branch;
interface Branch {
  [key: string]: Value;
}

/**
 * The values are the keys under which `ThemeFixtureProvider` holds its two themes.
 */
export enum ThemeModes {
  Light = 'light',
  Dark = 'dark',
}

/**
 * `normalizeColors` looks names up by their exact spelling, so renaming a key here also means
 * changing the semantic colours that refer to it.
 */
const namedColors: Readonly<Record<string, string>> = {
  white: '#FFFFFF',
  primaryBlack: '#252424',
  primaryYellow: '#FFC348',
  stoneGray: '#F2F2F2',
  lightYellow: '#FFCB05',
  green: '#36BF33',
  silver: '#E5E5E5',
  orange: '#FF7A19',
  darkOrange: '#FF6E05',
  primaryRed: '#BC003B',
  darkRed: '#E20808',
  darkestGray: '#868686',
  darkerGray: '#979797',
  disabledBtnTxtGray: '#9D9FA2',
  darkGray: '#ADADAD',
  lightGray: '#B4B6BB',
  lighterGray: '#D3D1D8',
  disabledBtnGray: '#E8E8E8',
  dividerGray: '#E3E5E8',
  searchGray: '#EAEAEA',
  searchLightGray: '#F7F7F7',
  backgroundGray: '#F6F6F6',
  blue: '#51C1ED',
  oneStarRed: '#FF4105',
  twoStarOrange: '#FF9B05',
  fourStarGreen: '#4CEB48',
  oneyGreen: '#8BBD06',
};

/**
 * The weight is a number here; `normalizeScale` later turns it into a string, such as 700 into
 * '700'.
 */
const textStyle = (fontFamily: string, fontSize: number, lineHeight: number, fontWeight: number) => ({
  fontFamily,
  fontSize,
  lineHeight,
  fontWeight,
  fontStyle: 'normal',
});
/**
 * Takes the same four arguments as `textStyle`. The letter spacing of 0 matches none of the scaled
 * keys, so it passes through `normalizeScale` unchanged.
 */
const headline = (...measures: Parameters<typeof textStyle>) => ({
  ...textStyle(...measures),
  letterSpacing: 0,
});

/** The text sizes of the designs. */
export const typography = {
  Title: headline(fonts.boldFont, 28, 24, 700),
  Headline1: headline(fonts.boldFont, 24, 28, 700),
  Headline2: headline(fonts.boldFont, 20, 24, 700),
  Headline3: headline(fonts.boldFont, 18, 24, 700),
  Headline3Regular: headline(fonts.regularFont, 18, 24, 400),
  Headline4: headline(fonts.boldFont, 16, 21, 700),
  Headline5: textStyle(fonts.regularFont, 16, 32, 500),
  Headline6: textStyle(fonts.boldFont, 14, 32, 700),
  Body1: textStyle(fonts.mediumBoldFont, 14, 18, 600),
  Body2: textStyle(fonts.mediumBoldFont, 14, 18, 600),
  Body3: textStyle(fonts.regularFont, 14, 18, 500),
  Body4: textStyle(fonts.regularFont, 14, 18, 400),
  Small1: textStyle(fonts.boldFont, 13, 17, 700),
  Small2: textStyle(fonts.boldFont, 12, 16, 700),
  Small3: textStyle(fonts.regularFont, 12, 16, 500),
};

export enum ThemeFontFamily {
  IBMPlexSans = 'IBM Plex Sans',
}

/**
 * Each value equals a key of `typography`, so it can be used to look up a text size.
 */
export enum ThemePlatformFont {
  Title = 'Title',
  Headline1 = 'Headline1',
  Headline2 = 'Headline2',
  Headline3 = 'Headline3',
  Headline4 = 'Headline4',
  Headline5 = 'Headline5',
  Headline6 = 'Headline6',
  Headline3Regular = 'Headline3Regular',
  Body1 = 'Body1',
  Body2 = 'Body2',
  Body3 = 'Body3',
  Small1 = 'Small1',
  Small2 = 'Small2',
  Small3 = 'Small3',
}

/**
 * Matches three or six hex digits after a #, or anything inside rgb() or rgba(), in either case.
 * Any other string is looked up as a name, so a hex colour with eight digits would end as
 * `UNKNOWN_COLOR`.
 */
const COLOR_VALUE = /^(#([\da-f]{3}|[\da-f]{6})|rgba?\(.*\))$/i;
const UNKNOWN_COLOR = 'rgba(255, 0, 0, 0.25)';

/** Copies a record and replaces every value, also in nested records. */
export const traverse = (record: Branch, visit: (key: string, value: string | number) => Value): Branch =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key,
      typeof value === 'object' ? traverse(value, visit) : visit(key, value),
    ]),
  );

/** Resolves colour names. An unknown name becomes a translucent red that stands out. */
export const normalizeColors = (record: Branch) =>
  traverse(record, (_key, value) =>
    COLOR_VALUE.test(String(value)) ? value : (namedColors[value] ?? UNKNOWN_COLOR),
  );

/** Scales the sizes of the design to this device. Percentages stay as they are. */
export const normalizeScale = (record: Branch) =>
  traverse(record, (key, value) => {
    // Besides percentages, this lets font families and font styles through before their keys are
    // looked at.
    if (typeof value !== 'number') {
      return value;
    }
    // Only the exact key counts: `borderWidth` or `minWidth` keep their value. By default
    // `moderateScale` goes half of the way, so in a window 756 wide a width of 100 becomes 150,
    // not 200.
    if (key === 'width') {
      return moderateScale(value);
    }
    // Heights follow the window's height, while the other scaled sizes follow its width.
    if (key === 'height') {
      return verticalScale(value);
    }
    // Matches by prefix, so `paddingTop` and `marginHorizontal` are scaled too. In a window 756
    // wide, a font size of 14 doubles to 28 and ends as 27, because `pixelScale` takes one off.
    if (/^(fontSize|lineHeight|padding|margin)/.test(key)) {
      return pixelScale(value);
    }
    // Other numbers, such as `letterSpacing`, stay as they are.
    return key === 'fontWeight' ? String(value) : value;
  });

/**
 * Values are names from `namedColors` or colours written out. 'primaryBlack' resolves to
 * '#252424', while the rgba() shadows pass unchanged.
 */
const lightColors = {
  primaryFontColor: 'primaryBlack',
  secondaryFontColor: 'disabledBtnTxtGray',
  disabledFontColor: 'lightGray',
  primaryBackgroundColor: 'backgroundGray',
  secondaryBackgroundColor: 'white',
  disabledBackgroundColor: 'disabledBtnGray',
  primaryBorderColor: 'stoneGray',
  secondaryBorderColor: 'backgroundGray',
  disabledBorderColor: 'darkGray',
  primaryShadowColor: 'rgba(0, 0, 0, 0.05)',
  secondaryShadowColor: 'rgba(0, 0, 0, 0.02)',
};
/**
 * The spread comes first so that the two backgrounds replace the light ones; all other colours are
 * those of light mode.
 */
const darkColors = {...lightColors, primaryBackgroundColor: 'silver', secondaryBackgroundColor: '#000000'};

/**
 * `fonts` and `colors` come after the spread, so a semantic colour of either name would be
 * overwritten. The freeze covers the top level only, and both modes share the same `namedColors`
 * object.
 */
const fixture = (semanticColors: Branch) =>
  Object.freeze({
    ...normalizeColors(semanticColors),
    fonts: normalizeScale(typography),
    colors: namedColors,
  });

/**
 * The designs' colours and text sizes for light and dark mode, scaled to this device. No screen uses them: those of the
 * app are `useTheme().roles` and `<Text variant>`.
 */
export const ThemeFixtureProvider = Object.freeze({
  [ThemeModes.Light]: fixture(lightColors),
  [ThemeModes.Dark]: fixture(darkColors),
});
