import type {Ref} from 'react';

import {Screen} from '@/components/Screen/Screen';
import {WebPage} from '@/components/WebPage/WebPage';
import {ORDER_PAID_PATH, pageOutcome} from '@/features/payment/paymentPages';
import type {WebViewHandle, WebViewProps, WebViewSource} from '@/platform/webView';
import {isShopAddress} from '@/utils/webAddresses';

export type PaymentOutcome = NonNullable<ReturnType<typeof pageOutcome>>;

const TELL_ADDRESS = 'window.ReactNativeWebView?.postMessage(JSON.stringify({href: location.href}));';

function addressIn(message: string): string | undefined {
  const record: unknown = JSON.parse(message);
  const href = typeof record === 'object' && record !== null && 'href' in record ? record.href : undefined;
  return typeof href === 'string' ? href : undefined;
}

interface PaymentWebPageProps extends Pick<WebViewProps, 'onNavigate' | 'onLoadEnd'> {
  source: WebViewSource;
  onBack: () => void;
  /** The payment service has led back to the shop. */
  onEnd: (outcome: PaymentOutcome) => void;
  /** One of the shop's pages has said something that can't be read. */
  onUnreadableMessage?: (error: unknown) => void;
  ref?: Ref<WebViewHandle>;
}

/** The pages of a payment service, until one of the shop's own says how the payment has ended. */
export function PaymentWebPage({
  source,
  onBack,
  onEnd,
  onUnreadableMessage,
  onNavigate,
  onLoadEnd,
  ref,
}: PaymentWebPageProps) {
  const hear = (message: string, page: string | undefined) => {
    // On the way the shopper sees pages of banks and others, which can say anything.
    if (!page || !isShopAddress(page)) {
      return;
    }
    try {
      const outcome = pageOutcome(addressIn(message) ?? '', ORDER_PAID_PATH);
      if (outcome) {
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
        ref={ref}
        source={source}
        injectedScript={TELL_ADDRESS}
        testID="PaymentPage/Web"
        onLoadEnd={onLoadEnd}
        onNavigate={onNavigate}
        onMessage={hear}
      />
    </Screen>
  );
}
