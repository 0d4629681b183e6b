import {IBMPlexSans_400Regular} from '@expo-google-fonts/ibm-plex-sans/400Regular';
import {IBMPlexSans_400Regular_Italic} from '@expo-google-fonts/ibm-plex-sans/400Regular_Italic';
import {IBMPlexSans_500Medium} from '@expo-google-fonts/ibm-plex-sans/500Medium';
import {IBMPlexSans_500Medium_Italic} from '@expo-google-fonts/ibm-plex-sans/500Medium_Italic';
import {IBMPlexSans_600SemiBold} from '@expo-google-fonts/ibm-plex-sans/600SemiBold';
import {IBMPlexSans_700Bold} from '@expo-google-fonts/ibm-plex-sans/700Bold';

import {fonts} from './fonts';

/** What expo-font loads at start. */
export const fontFaces = {
  [fonts.regularFont]: IBMPlexSans_400Regular,
  [fonts.regularItalic]: IBMPlexSans_400Regular_Italic,
  [fonts.mediumFont]: IBMPlexSans_500Medium,
  [fonts.mediumItalic]: IBMPlexSans_500Medium_Italic,
  [fonts.mediumBoldFont]: IBMPlexSans_600SemiBold,
  [fonts.boldFont]: IBMPlexSans_700Bold,
  IcoMoon: require('../../assets/fonts/icomoon.ttf'),
};
