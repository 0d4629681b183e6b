import {fonts} from './fonts';

/** What the first screen is written in. Loaded when the app starts. */
export const fontFaces = {
  [fonts.regularFont]: require('../../assets/fonts/IBMPlexSans_400Regular.ttf'),
  [fonts.mediumFont]: require('../../assets/fonts/IBMPlexSans_500Medium.ttf'),
  [fonts.mediumBoldFont]: require('../../assets/fonts/IBMPlexSans_600SemiBold.ttf'),
  [fonts.boldFont]: require('../../assets/fonts/IBMPlexSans_700Bold.ttf'),
  IcoMoon: require('../../assets/fonts/icomoon.ttf'),
};

/** Few texts need them, none on the first screen. */
export const italicFaces = {
  [fonts.regularItalic]: require('../../assets/fonts/IBMPlexSans_400Regular_Italic.ttf'),
  [fonts.mediumItalic]: require('../../assets/fonts/IBMPlexSans_500Medium_Italic.ttf'),
};
