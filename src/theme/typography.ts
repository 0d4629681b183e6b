/*
 * Holds the text sizes of the designs as plain data, unscaled and with numeric weights.
 * `ThemeFixtureProvider.ts` builds from a table of its own with the same entries, so a change here
 * doesn't reach its themes.
 */
import {fonts} from './fonts';

/**
 * The arguments are positional and three of them are numbers, so the compiler won't notice a swap:
 * the order is size, line height, weight.
 */
const textStyle = (fontFamily: string, fontSize: number, lineHeight: number, fontWeight: number) => ({
  fontFamily,
  fontSize,
  lineHeight,
  fontWeight,
  fontStyle: 'normal',
});
/**
 * Borrows the parameter list of `textStyle`, so both keep the same signature.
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
 * Each value equals a key of `typography`; rename them together.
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
