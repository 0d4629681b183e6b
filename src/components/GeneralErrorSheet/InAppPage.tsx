import {useState} from 'react';
import {Dimensions, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {WebView} from '@/platform/webView';

/** Hides what the shop's pages mark as not for the app, and keeps links that ask for a new window in this one. */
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

/** A page of the shop, in a sheet above the message that led to it. */
export function InAppPage({address, onClose}: InAppPageProps) {
  const insets = useSafeAreaInsets();
  const {height: windowHeight} = useWindowDimensions();
  const [screenHeight] = useState(() => Dimensions.get('screen').height);
  // A browser's window may be much lower than its screen; the sheet ends 100 below the window's top.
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
