import {TouchableOpacity, type TouchableOpacityProps} from 'react-native';

import {throttle} from './throttle';

const WINDOW = 200; // ms

/** A touchable that calls `onPress` at most once in 200 ms. */
export function VMDebouncedTouchableOpacity({onPress, ...touchable}: TouchableOpacityProps) {
  // Each render creates a new throttle on purpose: a button that has changed must react immediately.
  'use no memo';
  return <TouchableOpacity {...touchable} onPress={onPress && throttle(onPress, WINDOW)} />;
}
