/*
 * Mounts a multiline `TextField` into the DOM of the test page and presses Enter in it, to check
 * that the key leaves the field instead of breaking the line.
 */
import {act} from 'react';
import {AppRegistry} from 'react-native';

import {LightTheme} from '@/testing/LightTheme';

import {TextField} from './TextField';

// Reads the browser's screen size, which doesn't exist in tests.
jest.mock('@/platform/deviceInfo', () => ({deviceInfo: {isTablet: false}}));

// React warns about `act` calls in an environment that doesn't set this flag.
Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true});

const Message = () => (
  <LightTheme>
    <TextField multiline labelText="Mesaj" />
  </LightTheme>
);
AppRegistry.registerComponent('message', () => Message);

test('the return key ends a long text and starts no new line in it', () => {
  jest.useFakeTimers();
  const rootTag = document.body.appendChild(document.createElement('div'));
  act(() => AppRegistry.runApplication('message', {rootTag}));
  const field = rootTag.querySelector('textarea')!;
  act(() => field.focus());

  // `defaultPrevented` can only become true on a cancelable event, and the event must bubble to
  // reach handlers above the textarea.
  const returnKey = new KeyboardEvent('keydown', {key: 'Enter', bubbles: true, cancelable: true});
  act(() => {
    field.dispatchEvent(returnKey);
    jest.runAllTimers();
  });
  expect(returnKey.defaultPrevented).toBe(true);
  expect(document.activeElement).not.toBe(field);
  jest.useRealTimers();
});
