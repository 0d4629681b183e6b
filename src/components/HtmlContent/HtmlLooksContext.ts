/*
 * Hands the text styles, the size switch and the link handler down to nested blocks; without a
 * provider, pressing a link does nothing.
 */
import {createContext} from 'react';
import type {StyleProp, TextStyle} from 'react-native';

export interface HtmlLooks {
  text: StyleProp<TextStyle>;
  link: StyleProp<TextStyle>;
  ignoresSizes: boolean;
  onPressLink: (address: string) => void;
}

export const HtmlLooksContext = createContext<HtmlLooks>({
  text: undefined,
  link: undefined,
  ignoresSizes: false,
  onPressLink: () => undefined,
});
