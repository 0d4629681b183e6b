import 'dayjs/locale/ro';

import dayjs from 'dayjs';
import {useFonts} from 'expo-font';
import {useEffect, useState} from 'react';
import {StatusBar, StyleSheet} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';
import {Provider} from 'react-redux';
import {SafeAreaProvider} from 'react-native-safe-area-context';

import {ToastHost} from '@/components/Toast/ToastHost';
import {FeatureFlagsProvider} from '@/config/featureFlags';
import {appRestart} from '@/platform/appRestart';
import {ConsentSheetHost} from '@/platform/consent';
import {GeneralMessageProvider} from '@/state/generalMessage/GeneralMessageProvider';
import {GeneralStateProvider} from '@/state/generalState/GeneralStateProvider';
import {createAppStore, store} from '@/state/store';
import {fontFaces} from '@/theme/fontFaces';
import {ThemeContextProvider} from '@/theme/ThemeContextProvider';

import {AppRouting} from './AppRouting';
import {useOutsideServices} from './start/useOutsideServices';
import {applyConsentsAgain} from './start/serviceConsents';
import {useLaunchUrl} from './start/useLaunchUrl';

dayjs.locale('ro');

/** The root component. A restart builds it and the store anew. */
export function App() {
  const [areFontsReady, fontsFailed] = useFonts(fontFaces);
  const launchUrl = useLaunchUrl();
  useOutsideServices(launchUrl);
  const [run, setRun] = useState({number: 0, store});

  useEffect(
    () =>
      appRestart.onRestart(() => {
        const newStore = createAppStore();
        applyConsentsAgain();
        setRun(({number}) => ({number: number + 1, store: newStore}));
      }),
    [],
  );

  if ((!areFontsReady && !fontsFailed) || launchUrl === undefined) {
    return null;
  }
  return (
    <GestureHandlerRootView style={styles.root}>
      <ThemeContextProvider key={run.number}>
        <Provider store={run.store}>
          <SafeAreaProvider>
            <GeneralStateProvider>
              <FeatureFlagsProvider>
                <GeneralMessageProvider>
                  <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
                  <AppRouting launchUrl={launchUrl} />
                  <ConsentSheetHost />
                  <ToastHost />
                </GeneralMessageProvider>
              </FeatureFlagsProvider>
            </GeneralStateProvider>
          </SafeAreaProvider>
        </Provider>
      </ThemeContextProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
