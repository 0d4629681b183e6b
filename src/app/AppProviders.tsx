import {use, type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';

import {CountriesContext} from '@/components/CountriesModal/CountriesContext';
import {GeneralMessageProvider} from '@/components/GeneralMessage/GeneralMessageProvider';
import {FeatureFlagsProvider} from '@/config/featureFlags';
import {GestureRoot} from '@/platform/gestureRoot';
import {KeyboardProvider} from '@/platform/keyboard';
import {GeneralStateContext, GeneralStateProvider} from '@/state/generalState/GeneralStateProvider';
import type {AppStore} from '@/state/store';
import {DrawingAccentProvider} from '@/theme/DrawingAccentProvider';
import {ThemeContextProvider} from '@/theme/ThemeContextProvider';

/** Provides the shop's countries to the phone fields, which have no access to the store. */
const ShopCountries = ({children}: {children: ReactNode}) => (
  <CountriesContext value={use(GeneralStateContext).countries}>{children}</CountriesContext>
);

/** The context providers of the whole app. */
export function AppProviders({store, children}: {store: AppStore; children: ReactNode}) {
  return (
    <GestureRoot style={styles.root}>
      <ThemeContextProvider>
        <DrawingAccentProvider>
          <Provider store={store}>
            <SafeAreaProvider>
              <GeneralStateProvider>
                <FeatureFlagsProvider>
                  <GeneralMessageProvider>
                    <ShopCountries>
                      <KeyboardProvider>{children}</KeyboardProvider>
                    </ShopCountries>
                  </GeneralMessageProvider>
                </FeatureFlagsProvider>
              </GeneralStateProvider>
            </SafeAreaProvider>
          </Provider>
        </DrawingAccentProvider>
      </ThemeContextProvider>
    </GestureRoot>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
