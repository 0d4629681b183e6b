import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {buildSettings} from '@/config/buildSettings';
import {openAddress} from '@/platform/links';
import {WebView} from '@/platform/webView';
import {escapeHtml} from '@/utils/html';

const {WINE_WIDGET_SCRIPT, WINE_WIDGET_FONT} = buildSettings;

const widgetPage = (vintageId: string) => `<!DOCTYPE html>
<html>
  <head>
    <meta name="viewport" content="width=device-width, initial-scale=0.75, maximum-scale=0.75, user-scalable=no">
    <meta name="color-scheme" content="light dark">
    <style>
      @font-face {font-family: GraphikWeb; src: url("${escapeHtml(WINE_WIDGET_FONT)}")}
      body {margin: 0; overscroll-behavior: none}
    </style>
  </head>
  <body>
    <div class="vivino-widget vivino-wine-card-widget" data-vivino-widget-type="wine"
      data-vivino-vintage-id="${escapeHtml(vintageId)}" data-vivino-widget-language="en"
      data-vivino-widget-layout="small_new"></div>
    <script async src="${escapeHtml(WINE_WIDGET_SCRIPT)}"></script>
  </body>
</html>`;

/** A wine's rating from the wine-rating service. */
export function VivinoWidget({vintage_id}: {vintage_id: string}) {
  const [visit, setVisit] = useState(0);
  return (
    <View style={styles.box}>
      <WebView
        key={visit}
        source={{html: widgetPage(vintage_id)}}
        isScrollEnabled={false}
        testID="Product/WineRating"
        onNavigate={({url}) => {
          // Opens links outside, not in the widget's small web view.
          if (url?.includes('http')) {
            void openAddress(url);
            setVisit(visit + 1);
          }
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({box: {width: 160, height: 50}});
