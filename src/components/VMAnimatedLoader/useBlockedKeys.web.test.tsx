/*
 * Checks in a DOM that the hook stops Enter from reaching a button beside the layer, and lets it
 * through when no layer is shown.
 */
import {act, useRef} from 'react';
import {AppRegistry, TouchableOpacity, View} from 'react-native';

import {useBlockedKeys} from './useBlockedKeys.web';

Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true});

function Screen({isWaiting, onPress}: {isWaiting: boolean; onPress: () => void}) {
  // The layer and the option share a parent, which is the element where the hook listens.
  const layer = useRef<View>(null);
  useBlockedKeys(layer, isWaiting);
  return (
    <View>
      <TouchableOpacity testID="option" accessibilityRole="radio" onPress={onPress} />
      <View ref={layer} />
    </View>
  );
}
AppRegistry.registerComponent('screen', () => Screen);

// The second case proves that these two events do press the option, so the 0 of the first case
// comes from the hook.
test.each([
  {isWaiting: true, presses: 0},
  {isWaiting: false, presses: 1},
])('Enter presses nothing that a loader covers: $isWaiting', ({isWaiting, presses}) => {
  const onPress = jest.fn();
  const rootTag = document.body.appendChild(document.createElement('div'));
  act(() => AppRegistry.runApplication('screen', {rootTag, initialProps: {isWaiting, onPress}}));
  act(() => {
    for (const type of ['keydown', 'keyup']) {
      const event = new KeyboardEvent(type, {key: 'Enter', bubbles: true, cancelable: true});
      rootTag.querySelector('[data-testid=option]')?.dispatchEvent(event);
    }
  });
  expect(onPress).toHaveBeenCalledTimes(presses);
});
