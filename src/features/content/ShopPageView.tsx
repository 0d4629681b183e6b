/*
 * Shows a web address or a piece of HTML in a WebView, with a loader laid over it at first. The
 * app's page script is joined with the caller's, and the other WebView props pass through. The
 * caller's onLoadEnd still runs, after the loader is told to go.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {WebView, type WebViewProps, type WebViewSource} from '@/platform/webView';
import {useTheme} from '@/theme/useTheme';

import {MOBILE_APP_PAGE_SCRIPT} from './mobileAppPageScript';

interface ShopPageViewProps extends Omit<WebViewProps, 'source' | 'style'> {
  page: {url: string} | {html: string};
}

/**
 * HTML is handed over as it is; only an address gets the extra request header.
 */
const sourceOf = (page: ShopPageViewProps['page']): WebViewSource =>
  'html' in page ? page : {uri: page.url, headers: {'X-Window-Location': 'mobileWebview'}};

/** A page of the web shop as it looks in the app, below a loader until it has loaded. */
export function ShopPageView({page, injectedScript = '', onLoadEnd, ...view}: ShopPageViewProps) {
  const {roles} = useTheme();
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.frame}>
      <WebView
        {...view}
        source={sourceOf(page)}
        injectedScript={`${MOBILE_APP_PAGE_SCRIPT}\n${injectedScript}`}
        onLoadEnd={() => {
          // Nothing sets this back to true, so later loads in the same mounted view happen without
          // the loader.
          setIsLoading(false);
          onLoadEnd?.();
        }}
      />
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, {backgroundColor: roles.sheet}]}>
          <LoadingIndicator />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({frame: {flex: 1}});
