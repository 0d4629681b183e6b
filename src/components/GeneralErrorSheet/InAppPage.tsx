import {useState} from 'react';
import {Dimensions, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {WebView} from '@/platform/webView';

/** Hides the parts of the page that aren't meant for the app, and opens links for a new window in this one. */
const FIT_PAGE = `
  document.querySelectorAll('.is-hidden-in-mobile-app').forEach(function (element) {
    element.style.setProperty('display', 'none', 'important');
  });
  document.querySelectorAll('a[target="_blank"], form[target="_blank"]').forEach(function (element) {
    element.removeAttribute('target');
  });
`;

interface InAppPageProps {
  address: string;
  onClose: () => void;
}

/** A page of the shop, in a sheet above the message. */
export function InAppPage({address, onClose}: InAppPageProps) {
  const insets = useSafeAreaInsets();
  const {height: windowHeight} = useWindowDimensions();
  const [screenHeight] = useState(() => Dimensions.get('screen').height);
  // A browser window can be much smaller than the screen. 100 points stay free at its top.
  const height = Math.min(screenHeight - 200, windowHeight - 100 - insets.bottom);

  return (
    <BottomModal visible white onClose={onClose}>
      <View style={{height}}>
        <WebView
          source={{uri: address, headers: {'X-Window-Location': 'mobileWebview'}}}
          injectedScript={FIT_PAGE}
          testID="inAppPage"
        />
      </View>
    </BottomModal>
  );
}
