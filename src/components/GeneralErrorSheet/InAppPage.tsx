import {useState} from 'react';
import {Dimensions, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {ShopPage} from '@/components/ShopPage/ShopPage';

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
        <ShopPage page={{url: address}} testID="inAppPage" />
      </View>
    </BottomModal>
  );
}
