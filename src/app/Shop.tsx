import {useLayoutEffect, useState} from 'react';
import {Platform, StatusBar, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {prefetchCode} from '@/components/Screen/lazyComponent';
import {SheetLayer} from '@/components/sheet/SheetLayer';
import {VMAnimatedLoader} from '@/components/VMAnimatedLoader/VMAnimatedLoader';
import {AddedToCart} from '@/features/cart/AddSheetContentV2/AddedToCart';
import {GeneralMessageModal} from '@/features/messages/GeneralMessageModal/GeneralMessageModal';
import {ReviewAppStore} from '@/features/storeRating/ReviewAppStore';
import {bootSplash} from '@/platform/bootSplash';
import {useTheme} from '@/theme/useTheme';

import {AnimatedBootSplash} from './gates/AnimatedBootSplash';
import {NoInternetConnection} from './gates/NoInternetConnection';
import {RootStack} from './navigation/RootStack';
import {ShopNavigation} from './navigation/ShopNavigation';
import {useKeptOrder} from './start/useKeptOrder';

/** In browsers the first render is painted at once, and layout events arrive late, after the first images. */
const DRAWS_AT_ONCE = Platform.OS === 'web';

/** All screens of the app, and the components that can cover them. */
export function Shop({launchUrl, showWelcome}: {launchUrl: string | null; showWelcome: boolean}) {
  const {isDark, roles} = useTheme();
  const insets = useSafeAreaInsets();
  const [isCovered, setCovered] = useState(!DRAWS_AT_ONCE);
  const [showsSplash, setShowsSplash] = useState(DRAWS_AT_ONCE);
  useKeptOrder(launchUrl);

  useLayoutEffect(() => {
    if (DRAWS_AT_ONCE) {
      bootSplash.hide({fade: true});
    }
  }, []);

  // On phones the boot splash is hidden after the first layout.
  const handOverBootSplash = () => {
    if (isCovered) {
      setShowsSplash(true);
      setCovered(false);
      bootSplash.hide({fade: true});
    }
  };

  const endSplash = () => {
    setShowsSplash(false);
    void prefetchCode();
  };

  return (
    <>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      {isCovered && <VMAnimatedLoader active instant />}
      {showsSplash && (
        <View pointerEvents="none" style={styles.splash}>
          <AnimatedBootSplash onAnimationEnd={endSplash} />
        </View>
      )}
      <ShopNavigation launchUrl={launchUrl} showWelcome={showWelcome}>
        <View
          onLayout={handOverBootSplash}
          style={[
            styles.main,
            {
              paddingLeft: insets.left,
              paddingRight: insets.right,
              backgroundColor: roles.sheet,
            },
          ]}
        >
          <RootStack />
        </View>
        <NoInternetConnection />
        <AddedToCart />
        <ReviewAppStore />
        <GeneralMessageModal />
        <SheetLayer />
      </ShopNavigation>
    </>
  );
}

const styles = StyleSheet.create({
  main: {flex: 1},
  splash: {...StyleSheet.absoluteFill, zIndex: 9999, alignItems: 'center', justifyContent: 'center'},
});
