import {useImperativeHandle, useRef} from 'react';
import {WebView as NativeWebView} from 'react-native-webview';

import type {WebViewProps} from './types';

export type {WebViewHandle, WebViewNavigation, WebViewProps, WebViewSource} from './types';

const ignoreMessage = () => undefined;

export function WebView({
  source,
  injectedScript = '',
  isScrollEnabled = true,
  onLoadStart,
  onLoadEnd,
  onNavigate,
  onMessage = ignoreMessage,
  testID,
  style,
  ref,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({goBack: () => view.current?.goBack()}), []);
  return (
    <NativeWebView
      ref={view}
      source={source}
      originWhitelist={['*']}
      injectedJavaScript={`${injectedScript}\ntrue;`}
      scrollEnabled={isScrollEnabled}
      overScrollMode={isScrollEnabled ? 'always' : 'never'}
      bounces={isScrollEnabled}
      androidLayerType="software"
      setSupportMultipleWindows={false}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onNavigationStateChange={({url, canGoBack}) => onNavigate?.({url, canGoBack})}
      // Without a listener pages have nothing to post to, and some then stop.
      onMessage={({nativeEvent}) => onMessage(nativeEvent.data)}
      testID={testID}
      style={style}
    />
  );
}
