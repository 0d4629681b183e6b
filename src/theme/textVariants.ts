import {StyleSheet} from 'react-native';

import {fonts} from './fonts';

/** The sizes that most texts have. */
export const textVariants = StyleSheet.create({
  /** The one large text of a page. */
  headline: {fontFamily: fonts.boldFont, fontSize: 22, lineHeight: 28},
  /** Names a screen, a sheet or a section. */
  title: {fontFamily: fonts.boldFont, fontSize: 18, lineHeight: 24},
  /** Names a card or a group. */
  heading: {fontFamily: fonts.boldFont, fontSize: 16, lineHeight: 21},
  /** A few sentences that stand alone, such as the text of an empty list. */
  lead: {fontFamily: fonts.regularFont, fontSize: 16, lineHeight: 24},
  body: {fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 20},
  /** Buttons, the names of fields, and what stands out in a body. */
  label: {fontFamily: fonts.mediumBoldFont, fontSize: 14, lineHeight: 20},
  caption: {fontFamily: fonts.regularFont, fontSize: 12, lineHeight: 16},
  captionLabel: {fontFamily: fonts.mediumBoldFont, fontSize: 12, lineHeight: 16},
});

export type TextVariant = keyof typeof textVariants;
