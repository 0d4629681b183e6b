import {TouchableOpacity, type TouchableOpacityProps} from 'react-native';

import {throttle} from './throttle';

const WINDOW = 200; // ms

/** A touchable that takes a quick double tap for one. */
export function VMDebouncedTouchableOpacity({onPress, ...touchable}: TouchableOpacityProps) {
  // Each drawing starts a window of its own, so a control that was redrawn answers at once.
  'use no memo';
  return <TouchableOpacity {...touchable} onPress={onPress && throttle(onPress, WINDOW)} />;
}
