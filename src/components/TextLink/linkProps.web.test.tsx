/*
 * Mounts a link in a real DOM root and clicks it, to check that the app's handler runs and the
 * browser's navigation is cancelled.
 */
import {act} from 'react';
import {AppRegistry, TouchableOpacity} from 'react-native';

import {linkProps} from './linkProps';

// Tells React that this environment supports `act`, which otherwise warns.
Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true});

test('a touchable link has an href, but a press is handled by the app and not by the browser', () => {
  const follow = jest.fn();
  const rootTag = document.body.appendChild(document.createElement('div'));
  const Page = () => <TouchableOpacity {...linkProps('/promo', follow)} />;
  AppRegistry.registerComponent('page', () => Page);
  act(() => AppRegistry.runApplication('page', {rootTag}));

  const link = rootTag.querySelector('a');
  expect(link?.getAttribute('href')).toBe('/promo');
  // It must bubble to reach React's listener at the root, and `defaultPrevented` stays false on an
  // event that isn't cancelable.
  const press = new MouseEvent('click', {bubbles: true, cancelable: true});
  act(() => void link?.dispatchEvent(press));
  expect(follow).toHaveBeenCalledTimes(1);
  expect(press.defaultPrevented).toBe(true);
});
