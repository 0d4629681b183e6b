import {useRef} from 'react';

import {Screen} from '@/components/Screen/Screen';
import {WebPage} from '@/components/WebPage/WebPage';
import {CARD_SAVED_PATH, pageOutcome} from '@/features/payment/paymentPages';
import {isShopAddress} from '@/utils/webAddresses';

/** Any page in the view can post, so only the shop's own are listened to. */
const TELL_ADDRESS = 'window.ReactNativeWebView.postMessage(JSON.stringify({href: location.href}))';

function addressIn(message: string): string {
  try {
    return String(JSON.parse(message)?.href);
  } catch {
    return '';
  }
}

interface SaveCardPageProps {
  address: string;
  onEnd: (isSaved: boolean) => void;
  onBack: () => void;
}

/** The card processor's page on which the shopper enters a card. */
export function SaveCardPage({address, onEnd, onBack}: SaveCardPageProps) {
  const hasEnded = useRef(false);
  return (
    <Screen
      testID="SaveCardPage"
      headerProps={{showSearchIcon: false}}
      onBack={() => {
        onBack();
        return true;
      }}
    >
      <WebPage
        source={{uri: address}}
        injectedScript={TELL_ADDRESS}
        onMessage={(message, page) => {
          const outcome =
            page && isShopAddress(page) ? pageOutcome(addressIn(message), CARD_SAVED_PATH) : undefined;
          if (outcome && !hasEnded.current) {
            hasEnded.current = true;
            onEnd(outcome === 'succeeded');
          }
        }}
      />
    </Screen>
  );
}
