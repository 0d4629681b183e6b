import {useImperativeHandle, useRef} from 'react';
import {WebView as NativeWebView} from 'react-native-webview';

import {openAddress} from '@/platform/links';

import type {WebViewProps} from './types';

export type {WebViewHandle, WebViewNavigation, WebViewProps, WebViewSource} from './types';

const ignoreMessage = () => undefined;

const PAGE_ADDRESS = /^(https?|about|blob|data):/i;

/** Phone numbers, e-mail addresses and the like are for other apps; the view would show an error. */
function loadsHere({url}: {url: string}): boolean {
  const isPage = PAGE_ADDRESS.test(url);
  if (!isPage) {
    void openAddress(url);
  }
  return isPage;
}

export function WebView({
  source,
  injectedScript = '',
  isScrollEnabled = true,
  isDrawnBySoftware = false,
  onLoadStart,
  onLoadEnd,
  renderFailure,
  onNavigate,
  onMessage = ignoreMessage,
  testID,
  style,
  ref,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({goBack: () => view.current?.goBack(), forgetPages: () => undefined}), []);
  return (
    <NativeWebView
      ref={view}
      source={source}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={loadsHere}
      injectedJavaScript={`${injectedScript}\ntrue;`}
      scrollEnabled={isScrollEnabled}
      overScrollMode={isScrollEnabled ? 'always' : 'never'}
      bounces={isScrollEnabled}
      androidLayerType={isDrawnBySoftware ? 'software' : 'none'}
      setSupportMultipleWindows={false}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      renderError={renderFailure && (() => renderFailure(() => view.current?.reload()))}
      onNavigationStateChange={({url, canGoBack}) => onNavigate?.({url, canGoBack})}
      // Always set: without a listener `postMessage` doesn't exist, and some pages would fail.
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data, nativeEvent.url)}
      testID={testID}
      style={style}
    />
  );
}
