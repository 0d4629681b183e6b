import {act} from 'react';
import {AppRegistry, TouchableOpacity} from 'react-native';

import './index.web';

Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true});

test.each(['checkbox', 'radio', 'tab'] as const)(
  'the space bar presses a %s and leaves the page alone',
  role => {
    const onPress = jest.fn();
    const rootTag = document.body.appendChild(document.createElement('div'));
    const Control = () => <TouchableOpacity accessibilityRole={role} testID={role} onPress={onPress} />;
    AppRegistry.registerComponent(role, () => Control);
    act(() => AppRegistry.runApplication(role, {rootTag}));

    const control = rootTag.querySelector(`[data-testid=${role}]`);
    const press = new KeyboardEvent('keydown', {key: ' ', bubbles: true, cancelable: true});
    const release = new KeyboardEvent('keyup', {key: ' ', bubbles: true, cancelable: true});
    act(() => {
      control?.dispatchEvent(press);
      control?.dispatchEvent(release);
    });
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(press.defaultPrevented).toBe(true);
  },
);
