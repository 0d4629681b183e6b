import {Platform} from 'react-native';
import type {EdgeInsets} from 'react-native-safe-area-context';

import {DEFAULT_SIZE, isIOS} from '@/theme/scaling';

/** Bottom padding of a bar: the safe-area inset, which is 0 in browsers, where the buttons would touch the edge. */
export function bottomBarInset(insets: EdgeInsets | undefined, forFullScreen: boolean) {
  if (Platform.OS === 'web') {
    return Math.max(insets?.bottom ?? 0, DEFAULT_SIZE);
  }
  return forFullScreen && !isIOS ? 0 : (insets?.bottom ?? 0);
}
