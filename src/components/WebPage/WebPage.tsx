import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {WebView, type WebViewProps} from '@/platform/webView';
import {useTheme} from '@/theme/useTheme';

interface WebPageProps extends Omit<WebViewProps, 'style'> {
  /** Only the first page is covered while it loads, not those to which its links lead. */
  coversFirstLoadOnly?: boolean;
}

/** A web page that fills its place, with a loader over it while it is loading. */
export function WebPage({coversFirstLoadOnly = false, onLoadStart, onLoadEnd, ...view}: WebPageProps) {
  const {roles} = useTheme();
  const [isLoading, setIsLoading] = useState(true);
  const hasLoaded = useRef(false);
  return (
    <View style={styles.page}>
      <WebView
        {...view}
        onLoadStart={() => {
          setIsLoading(!(coversFirstLoadOnly && hasLoaded.current));
          onLoadStart?.();
        }}
        onLoadEnd={() => {
          hasLoaded.current = true;
          setIsLoading(false);
          onLoadEnd?.();
        }}
      />
      {isLoading && (
        <View style={[StyleSheet.absoluteFill, {backgroundColor: roles.surface}]}>
          <LoadingIndicator />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({page: {flex: 1}});
