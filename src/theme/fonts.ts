/** Each weight is a font family of its own: set `fontFamily`, never `fontWeight`. */
export const fonts = {
  regularFont: 'IBMPlexSans-Regular',
  regularItalic: 'IBMPlexSans-Italic',
  mediumBoldFont: 'IBMPlexSans-SemiBold',
  boldFont: 'IBMPlexSans-Bold',
  mediumFont: 'IBMPlexSans-Medium',
  mediumItalic: 'IBMPlexSans-MediumItalic',
} as const;
