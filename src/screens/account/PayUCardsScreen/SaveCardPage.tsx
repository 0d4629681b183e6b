import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {Screen} from '@/components/Screen/Screen';
import {CARD_SAVED_PATH, pageOutcome} from '@/features/payment/paymentPages';
import {WebView} from '@/platform/webView';
import {useTheme} from '@/theme/useTheme';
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
  const {roles} = useTheme();
  const [isLoading, setIsLoading] = useState(true);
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
      <View style={styles.page}>
        <WebView
          source={{uri: address}}
          injectedScript={TELL_ADDRESS}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
          onMessage={(message, page) => {
            const outcome =
              page && isShopAddress(page) ? pageOutcome(addressIn(message), CARD_SAVED_PATH) : undefined;
            if (outcome && !hasEnded.current) {
              hasEnded.current = true;
              onEnd(outcome === 'succeeded');
            }
          }}
          style={styles.page}
        />
        {isLoading && (
          <View style={[StyleSheet.absoluteFill, {backgroundColor: roles.sheet}]}>
            <LoadingIndicator />
          </View>
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
