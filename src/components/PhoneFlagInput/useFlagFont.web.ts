import {useFonts} from 'expo-font';

const faces = {CountryFlags: require('../../../assets/fonts/TwemojiCountryFlags.ttf')};

/** Windows has no flag emojis, so browsers load a font with them. */
export function useFlagFont(): string | undefined {
  useFonts(faces);
  return 'CountryFlags';
}
