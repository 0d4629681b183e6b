import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadingIndicator} from '@/components/LoadingIndicator/LoadingIndicator';
import {WebView, type WebViewProps} from '@/platform/webView';
import {useTheme} from '@/theme/useTheme';

/** A web page that fills its place, with a loader over it while it is loading. */
export function WebPage({onLoadStart, onLoadEnd, ...view}: Omit<WebViewProps, 'style'>) {
  const {roles} = useTheme();
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={styles.page}>
      <WebView
        {...view}
        onLoadStart={() => {
          setIsLoading(true);
          onLoadStart?.();
        }}
        onLoadEnd={() => {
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
