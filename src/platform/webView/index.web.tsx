import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {framedDocument} from './framedDocument';
import type {WebViewProps} from './types';

export type {WebViewHandle, WebViewNavigation, WebViewProps, WebViewSource} from './types';

const ISOLATED = 'allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox';
const WITH_OWN_COOKIES = `${ISOLATED} allow-same-origin`;

type FramedWindow = Window & {ReactNativeWebView?: {postMessage(text: string): void}};

/** The frame's window, if it has the same origin. */
function readablePage(frame: HTMLIFrameElement): FramedWindow | undefined {
  try {
    return frame.contentDocument ? (frame.contentWindow ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

function runScript(page: Window, script: string) {
  const element = page.document.createElement('script');
  element.textContent = script;
  page.document.documentElement.append(element);
  element.remove();
}

export function WebView({
  source,
  injectedScript = '',
  isScrollEnabled = true,
  onLoadStart,
  onLoadEnd,
  onNavigate,
  onMessage,
  testID,
  style,
  ref,
}: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const loads = useRef(0);

  const forgetsPages = useRef(false);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => window.history.back(),
      forgetPages: () => {
        forgetsPages.current = true;
      },
    }),
    [],
  );
  useEffect(() => {
    const {length} = window.history;
    return () => {
      const opened = window.history.length - length;
      if (forgetsPages.current && opened > 0) {
        window.history.go(-opened);
      }
    };
  }, []);

  const receiveMessage = useEffectEvent((event: MessageEvent) => {
    if (event.source === frame.current?.contentWindow && typeof event.data === 'string') {
      onMessage?.(event.data, event.origin === 'null' ? undefined : event.origin);
    }
  });
  useEffect(() => {
    const receive = (event: MessageEvent) => receiveMessage(event);
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const reportLoadStart = useEffectEvent(() => onLoadStart?.());
  const content = 'html' in source ? source.html : source.uri;
  useEffect(() => {
    loads.current = 0;
    reportLoadStart();
  }, [content]);

  const handleLoad = () => {
    const page = frame.current && readablePage(frame.current);
    loads.current += 1;
    if (page) {
      page.ReactNativeWebView ??= {postMessage: text => onMessage?.(text, page.location.href)};
      page.addEventListener('pagehide', () => onLoadStart?.());
      if (injectedScript && !('html' in source && loads.current === 1)) {
        runScript(page, injectedScript);
      }
    }
    onNavigate?.({url: page?.location.href, canGoBack: loads.current > 1});
    onLoadEnd?.();
  };

  const isIsolated = 'html' in source && !source.isOwnDocument;
  return (
    <View testID={testID} style={[styles.view, style]}>
      <iframe
        // The key creates a new frame: changing the address would add an entry to the browser's history.
        key={content}
        ref={frame}
        title="Pagina web"
        sandbox={isIsolated ? ISOLATED : WITH_OWN_COOKIES}
        scrolling={isScrollEnabled ? 'auto' : 'no'}
        style={FRAME_STYLE}
        onLoad={handleLoad}
        {...('html' in source ? {srcDoc: framedDocument(source.html, injectedScript)} : {src: source.uri})}
      />
    </View>
  );
}

const FRAME_STYLE = {flex: 1, width: '100%', border: 'none'} as const;

const styles = StyleSheet.create({view: {flex: 1, overflow: 'hidden'}});
