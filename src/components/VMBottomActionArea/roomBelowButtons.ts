import {Platform} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {DEFAULT_SIZE, isIOS} from '@/theme/scaling';

/**
 * What a bar keeps free under its buttons: the room of the home indicator.
 * A browser has none, and the buttons would stand on the window's edge.
 */
export function roomBelowButtons(insets: EdgeInsets | undefined, forFullScreen: boolean) {
  if (Platform.OS === 'web') {
    return Math.max(insets?.bottom ?? 0, DEFAULT_SIZE);
  }
  return forFullScreen && !isIOS ? 0 : (insets?.bottom ?? 0);
}
