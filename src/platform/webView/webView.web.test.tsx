import {act} from 'react';
import {AppRegistry} from 'react-native';

import {WebView} from './index.web';
import type {WebViewSource} from './types';

jest.unmock('@/platform/webView');

Object.assign(globalThis, {IS_REACT_ACT_ENVIRONMENT: true});

function rightsOf(source: WebViewSource) {
  const Page = () => <WebView source={source} />;
  AppRegistry.registerComponent('page', () => Page);
  const rootTag = document.body.appendChild(document.createElement('div'));
  act(() => AppRegistry.runApplication('page', {rootTag}));
  return rootTag.querySelector('iframe')!.getAttribute('sandbox')!.split(' ');
}

test("a document from elsewhere doesn't get the shop's origin, and with it the customer's token", () => {
  expect(rightsOf({html: '<p>Descriere</p>'})).not.toContain('allow-same-origin');
  expect(rightsOf({html: '<form></form>', isOwnDocument: true})).toContain('allow-same-origin');
});
