import {type RefObject, useRef} from 'react';

import {type PaymentOutcome, selfPostingPage} from '@/features/payment/paymentPages';
import {PaymentWebPage} from '@/features/payment/PaymentWebPage';
import type {PaymentFormData} from '@/models/payments';
import {crashReporter} from '@/platform/crashReporter';
import type {WebViewHandle, WebViewNavigation} from '@/platform/webView';
import {readAddress} from '@/utils/webAddresses';

/** Part of the credit bank's address. Its application is a single-page app, so Back leaves it. */
const CREDIT_BANK = 'fintara';

interface PaymentFormProps {
  formData: PaymentFormData;
  view: RefObject<WebViewHandle | null>;
  onLeave: () => void;
  onEnd: (outcome: PaymentOutcome) => void;
}

/** Opens a payment service with a form post. Back first goes through the service's pages. */
export function PaymentForm({formData, view, onLeave, onEnd}: PaymentFormProps) {
  const address = useRef<string>(undefined);
  const firstAddress = useRef<string>(undefined);
  const canGoBack = useRef(false);

  const follow = ({url, canGoBack: hasPagesBefore}: WebViewNavigation) => {
    address.current = url;
    const host = url && readAddress(url)?.hostname;
    // The history starts with the page that posts the form, which must not be opened again.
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
