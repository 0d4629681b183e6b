import {type Ref, useImperativeHandle, useRef} from 'react';

import {Screen} from '@/components/Screen/Screen';
import {WebPage} from '@/components/WebPage/WebPage';
import type {WebViewHandle, WebViewProps, WebViewSource} from '@/platform/webView';
import {isShopAddress} from '@/utils/webAddresses';

import {ORDER_PAID_PATH, pageOutcome, type PaymentOutcome} from './paymentPages';

const TELL_ADDRESS = 'window.ReactNativeWebView?.postMessage(JSON.stringify({href: location.href}));';

function addressIn(message: string): string | undefined {
  const record: unknown = JSON.parse(message);
  const href = typeof record === 'object' && record !== null && 'href' in record ? record.href : undefined;
  return typeof href === 'string' ? href : undefined;
}

interface PaymentWebPageProps extends Pick<WebViewProps, 'onNavigate' | 'onLoadEnd'> {
  source: WebViewSource;
  /** The shop's page that the payment service redirects to at the end. */
  endPath?: string;
  onBack: () => void;
  /** Called once, when that page opens. */
  onEnd: (outcome: PaymentOutcome) => void;
  /** Called for a message of the shop's page that can't be parsed. */
  onUnreadableMessage?: (error: unknown) => void;
  ref?: Ref<WebViewHandle>;
}

/** Shows the pages of a payment service until it redirects to the shop with the result. */
export function PaymentWebPage({
  source,
  endPath = ORDER_PAID_PATH,
  onBack,
  onEnd,
  onUnreadableMessage,
  onNavigate,
  onLoadEnd,
  ref,
}: PaymentWebPageProps) {
  const hasEnded = useRef(false);
  const view = useRef<WebViewHandle>(null);
  useImperativeHandle(ref, () => view.current!, []);

  const readMessage = (message: string, page: string | undefined) => {
    // Only the shop's own pages are trusted: banks' pages can post messages too.
    if (hasEnded.current || !page || !isShopAddress(page)) {
      return;
    }
    try {
      const outcome = pageOutcome(addressIn(message) ?? '', endPath);
      if (outcome) {
        hasEnded.current = true;
        view.current?.forgetPages();
        onEnd(outcome);
      }
    } catch (error) {
      onUnreadableMessage?.(error);
    }
  };

  return (
    <Screen
      testID="PaymentPage"
      background="surface"
      headerProps={{showSearchIcon: false}}
      onBack={() => {
        onBack();
        return true;
      }}
    >
      <WebPage
        isDrawnBySoftware
        ref={view}
        source={source}
        injectedScript={TELL_ADDRESS}
        testID="PaymentPage/Web"
        onLoadEnd={onLoadEnd}
        onNavigate={onNavigate}
        onMessage={readMessage}
      />
    </Screen>
  );
}
