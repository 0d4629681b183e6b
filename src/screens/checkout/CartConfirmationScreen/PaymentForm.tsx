import {useRef} from 'react';

import {type PaymentOutcome, selfPostingPage} from '@/features/payment/paymentPages';
import {PaymentWebPage} from '@/features/payment/PaymentWebPage';
import type {PaymentFormData} from '@/models/payments';
import {crashReporter} from '@/platform/crashReporter';
import type {WebViewHandle, WebViewNavigation} from '@/platform/webView';
import {readAddress} from '@/utils/webAddresses';

/** In the addresses of the bank that gives the credit. Its application is one page for the shopper. */
const CREDIT_BANK = 'fintara';

interface PaymentFormProps {
  formData: PaymentFormData;
  onLeave: () => void;
  onEnd: (outcome: PaymentOutcome) => void;
}

/** Posts the shopper to a payment service. Back leads through the service's pages before it leads away from them. */
export function PaymentForm({formData, onLeave, onEnd}: PaymentFormProps) {
  const view = useRef<WebViewHandle>(null);
  const address = useRef<string>(undefined);
  const firstAddress = useRef<string>(undefined);
  const canGoBack = useRef(false);

  const follow = ({url, canGoBack: hasPagesBefore}: WebViewNavigation) => {
    address.current = url;
    const host = url && readAddress(url)?.hostname;
    // Before the first page lies the one that posts the form: it would do so again.
    if (host && firstAddress.current && url !== firstAddress.current && !host.includes(CREDIT_BANK)) {
      canGoBack.current = hasPagesBefore;
    }
  };

  return (
    <PaymentWebPage
      ref={view}
      source={{html: selfPostingPage(formData), isOwnDocument: true}}
      onNavigate={follow}
      onLoadEnd={() => {
        if (address.current?.startsWith('http')) {
          firstAddress.current ??= address.current;
        }
      }}
      onBack={() => {
        if (canGoBack.current) {
          canGoBack.current = false;
          view.current?.goBack();
        } else {
          onLeave();
        }
      }}
      onEnd={onEnd}
      onUnreadableMessage={cause =>
        crashReporter.captureException(new Error('PaymentForm invalid JSON from WebView', {cause}))
      }
    />
  );
}
