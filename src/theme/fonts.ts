/** Each face is a family of its own, so text styles name the face and set no font weight. */
export const fonts = {
  regularFont: 'IBMPlexSans-Regular',
  regularItalic: 'IBMPlexSans-Italic',
  mediumBoldFont: 'IBMPlexSans-SemiBold',
  boldFont: 'IBMPlexSans-Bold',
  mediumFont: 'IBMPlexSans-Medium',
  mediumItalic: 'IBMPlexSans-MediumItalic',
} as const;
