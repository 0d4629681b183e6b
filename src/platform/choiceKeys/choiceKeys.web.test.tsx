/*
 * Sends real key events through a rendered page to check the window listeners that the import of
 * index.web puts in place. The first test sends a press and a release of the space bar to one
 * control for each role; the second follows the focus through a group of radio buttons.
 */
import {act} from 'react';
import {AppRegistry, TouchableOpacity, View} from 'react-native';

import './index.web';

Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true});

test.each(['checkbox', 'radio', 'tab'] as const)(
  'the space bar presses a %s and leaves the page alone',
  role => {
    const onPress = jest.fn();
    const rootTag = document.body.appendChild(document.createElement('div'));
    // The role also serves as app name and testID, so that each run registers and finds a control
    // of its own.
    const Control = () => <TouchableOpacity accessibilityRole={role} testID={role} onPress={onPress} />;
    AppRegistry.registerComponent(role, () => Control);
    act(() => AppRegistry.runApplication(role, {rootTag}));

    const control = rootTag.querySelector(`[data-testid=${role}]`);
    const press = new KeyboardEvent('keydown', {key: ' ', bubbles: true, cancelable: true});
    const release = new KeyboardEvent('keyup', {key: ' ', bubbles: true, cancelable: true});
    // Both halves are sent, as passOnAsEnter turns each of them into its Enter counterpart.
    act(() => {
      control?.dispatchEvent(press);
      control?.dispatchEvent(release);
    });
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(press.defaultPrevented).toBe(true);
  },
);

test('the arrow keys lead round the radio buttons of a group that can be pressed, but not with Alt', () => {
  const Groups = () => (
    <View role="main">
      <View role="radiogroup">
        {['card', 'cash', 'transfer'].map(id => (
          <TouchableOpacity key={id} role="radio" id={id} disabled={id === 'cash'} />
        ))}
      </View>
      <TouchableOpacity role="radio" id="other group" />
    </View>
  );
  const rootTag = document.body.appendChild(document.createElement('div'));
  AppRegistry.registerComponent('groups', () => Groups);
  act(() => AppRegistry.runApplication('groups', {rootTag}));
  document.getElementById('card')?.focus();

  // The radio buttons in reach are card (0) and transfer (1). ArrowDown gives 0 + 1 = 1,
  // ArrowRight (1 + 1) % 2 = 0, and ArrowUp -1, which at() counts from the end: transfer.
  const visited = ['ArrowDown', 'ArrowRight', 'ArrowUp'].map(key => {
    document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', {key, bubbles: true}));
    return document.activeElement?.id;
  });
  expect(visited).toEqual(['transfer', 'card', 'transfer']);

  const back = new KeyboardEvent('keydown', {
    key: 'ArrowLeft',
    altKey: true,
    bubbles: true,
    cancelable: true,
  });
  document.activeElement?.dispatchEvent(back);
  expect([document.activeElement?.id, back.defaultPrevented]).toEqual(['transfer', false]);
});
