import {BottomSheetModalProvider} from '@gorhom/bottom-sheet';
import {use, useEffect, useEffectEvent, useState} from 'react';
import {StatusBar, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {GeneralMessageModal} from '@/components/GeneralMessageModal/GeneralMessageModal';
import {VMAnimatedLoader} from '@/components/VMAnimatedLoader/VMAnimatedLoader';
import {editionConfig} from '@/config/editionConfig';
import {useFeatureFlag} from '@/config/featureFlags';
import {bootSplash} from '@/platform/bootSplash';
import {hardwareBack} from '@/platform/hardwareBack';
import {getCartCountCall} from '@/state/cart/actions';
import {displayTabNavigator, loadStartUpData} from '@/state/general/actions';
import {GeneralStateContext} from '@/state/generalState/GeneralStateProvider';
import {loadCountries} from '@/state/generalState/loadCountries';
import {getFeedsDataStart} from '@/state/home/actions';
import {getAkamaiBlocked, getLoadingState, getMaintenanceState, getStartupState} from '@/state/selectors';
import {useTheme} from '@/theme/useTheme';

import {readScreensAhead} from './navigation/lazyScreen';
import {RootStack} from './navigation/RootStack';
import {ShopNavigation} from './navigation/ShopNavigation';
import {readSeenNotifications, verifyNotifications} from './start/verifyNotifications';
import {useTextFonts} from './start/useTextFonts';
import {useAppStatus} from './start/useAppStatus';
import {loadWebsiteConfiguration} from './start/websiteConfiguration';
import {AnimatedBootSplash} from './startup/AnimatedBootSplash';
import {AppBlocked} from './startup/AppBlocked';
import {Maintenance} from './startup/Maintenance';
import {NoInternetConnection} from './startup/NoInternetConnection';

/** Starts what the app needs, in this order; the answers arrive in any. */
function useStartUp() {
  const dispatch = useDispatch();
  const {getFeatureFlagValue, setFeatureFlagsValues} = useFeatureFlag();
  const {setCountries} = use(GeneralStateContext);
  const deliversAbroad = getFeatureFlagValue('abroadDelivery');

  const start = useEffectEvent(() => {
    const seenNotifications = readSeenNotifications();
    if (seenNotifications) {
      void verifyNotifications(seenNotifications, dispatch);
    }
    dispatch(loadStartUpData({afterMaintenance: false}));
    dispatch(displayTabNavigator());
    dispatch(getCartCountCall());
    void loadWebsiteConfiguration(dispatch, setFeatureFlagsValues);
    dispatch(getFeedsDataStart());
  });
  useEffect(() => start(), []);

  useEffect(() => {
    if (deliversAbroad) {
      loadCountries().then(setCountries, () => undefined);
    }
  }, [deliversAbroad, setCountries]);
}

/** Nothing navigates back while the whole app waits for something. */
function useBlockedBack(isBlocked: boolean) {
  useEffect(() => (isBlocked ? hardwareBack.subscribe(() => true) : undefined), [isBlocked]);
}

/** Decides what fills the screen: maintenance, the edge block, the first loading, or the shop. */
export function AppRouting({launchUrl}: {launchUrl: string | null}) {
  useAppStatus();
  useStartUp();
  const maintenance = useSelector(getMaintenanceState);
  const blocked = useSelector(getAkamaiBlocked);
  const startUp = useSelector(getStartupState);
  const isLoading = useSelector(getLoadingState);
  const areFontsSettled = useTextFonts();
  useBlockedBack(isLoading);

  if (!areFontsSettled) {
    return null;
  }
  if (maintenance?.isOn) {
    return <Maintenance />;
  }
  if (blocked?.status) {
    return <AppBlocked message={blocked.message} data={blocked.data} />;
  }
  if (!startUp?.isReady) {
    return <VMAnimatedLoader active instant />;
  }
  return (
    <>
      <Shop
        launchUrl={launchUrl}
        showWelcome={startUp.showWelcome === true && editionConfig.featureFlags.welcomeScreen}
      />
      <VMAnimatedLoader active={isLoading} withOverlay />
    </>
  );
}

function Shop({launchUrl, showWelcome}: {launchUrl: string | null; showWelcome: boolean}) {
  const {colorTheme, darkColors, lightColors} = useTheme();
  const insets = useSafeAreaInsets();
  const [isCovered, setCovered] = useState(true);
  const [showsSplash, setShowsSplash] = useState(false);
  const isDark = colorTheme === 'dark';

  // The boot splash hands over once something stands beneath it.
  const handOverBootSplash = () => {
    if (isCovered) {
      setShowsSplash(true);
      setCovered(false);
      bootSplash.hide({fade: true});
    }
  };

  const endSplash = () => {
    setShowsSplash(false);
    void readScreensAhead();
  };

  return (
    <>
      <StatusBar
        translucent
        backgroundColor="transparent"
        barStyle={isDark ? 'light-content' : 'dark-content'}
      />
      {isCovered && <VMAnimatedLoader active instant />}
      {showsSplash && (
        <View pointerEvents="none" style={styles.splash}>
          <AnimatedBootSplash onAnimationEnd={endSplash} />
        </View>
      )}
      <ShopNavigation launchUrl={launchUrl} showWelcome={showWelcome}>
        <BottomSheetModalProvider>
          <View
            onLayout={handOverBootSplash}
            style={[
              styles.main,
              {
                paddingLeft: insets.left,
                paddingRight: insets.right,
                backgroundColor: isDark ? darkColors.bgColor : lightColors.white,
              },
            ]}
          >
            <RootStack />
          </View>
          <NoInternetConnection />
          <GeneralMessageModal />
        </BottomSheetModalProvider>
      </ShopNavigation>
    </>
  );
}

const styles = StyleSheet.create({
  main: {flex: 1},
  splash: {...StyleSheet.absoluteFill, zIndex: 9999, alignItems: 'center', justifyContent: 'center'},
});
