import {fonts} from './fonts';

/** Loaded with expo-font when the app starts. */
export const fontFaces = {
  [fonts.regularFont]: require('../../assets/fonts/IBMPlexSans_400Regular.ttf'),
  [fonts.regularItalic]: require('../../assets/fonts/IBMPlexSans_400Regular_Italic.ttf'),
  [fonts.mediumFont]: require('../../assets/fonts/IBMPlexSans_500Medium.ttf'),
  [fonts.mediumItalic]: require('../../assets/fonts/IBMPlexSans_500Medium_Italic.ttf'),
  [fonts.mediumBoldFont]: require('../../assets/fonts/IBMPlexSans_600SemiBold.ttf'),
  [fonts.boldFont]: require('../../assets/fonts/IBMPlexSans_700Bold.ttf'),
  IcoMoon: require('../../assets/fonts/icomoon.ttf'),
};
