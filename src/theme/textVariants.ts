import {StyleSheet} from 'react-native';

import {fonts} from './fonts';

/** The text styles of the app. */
export const textVariants = StyleSheet.create({
  /** The largest text of a screen. */
  headline: {fontFamily: fonts.boldFont, fontSize: 22, lineHeight: 28},
  /** Headings of sheets and sections. */
  title: {fontFamily: fonts.boldFont, fontSize: 18, lineHeight: 24},
  /** Headings of cards and groups. */
  heading: {fontFamily: fonts.boldFont, fontSize: 16, lineHeight: 21},
  /** Short texts that stand alone, such as the text of an empty list. */
  lead: {fontFamily: fonts.regularFont, fontSize: 16, lineHeight: 24},
  body: {fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 20},
  /** Buttons, field labels, and emphasis beside `body`. */
  label: {fontFamily: fonts.mediumBoldFont, fontSize: 14, lineHeight: 20},
  caption: {fontFamily: fonts.regularFont, fontSize: 12, lineHeight: 16},
  captionLabel: {fontFamily: fonts.mediumBoldFont, fontSize: 12, lineHeight: 16},
});

export type TextVariant = keyof typeof textVariants;
