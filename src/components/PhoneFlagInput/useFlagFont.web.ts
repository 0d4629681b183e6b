import {useFonts} from 'expo-font';

const faces = {CountryFlags: require('../../../assets/fonts/TwemojiCountryFlags.ttf')};

/** Many computers have no flags among their characters, so a browser gets them once a phone field is shown. */
export function useFlagFont(): string | undefined {
  useFonts(faces);
  return 'CountryFlags';
}
