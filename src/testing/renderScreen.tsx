import {NavigationContainer} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {render} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {Provider} from 'react-redux';

import {GeneralMessageProvider, useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {FeatureFlagsProvider, initialFeatureFlags} from '@/config/featureFlags';
import {requestCache} from '@/features/requests/requestCache';
import type {FeatureFlags} from '@/models/content';
import {navigationRef} from '@/navigation/navigate';
import {GeneralStateProvider} from '@/state/generalState/GeneralStateProvider';
import {type AppStore, createAppStore} from '@/state/store';
import {Text} from '@/theme/Text';

import {LightTheme} from './LightTheme';

interface ScreenOptions {
  /** The route's name. By default the component's name. */
  name?: string;
  params?: object;
  /** By default a new one. */
  store?: AppStore;
  flags?: FeatureFlags;
  /** Screens to which this one navigates, by route name. */
  otherScreens?: Record<string, ComponentType<any>>;
}

const Stack = createNativeStackNavigator();

/** Shows the app's current message as a text, without its sheet. */
const CurrentMessage = () => <Text testID="GeneralMessage">{useGeneralMessage().message?.message}</Text>;

/** Renders a screen in a navigator with the app's providers and an empty request cache. Returns the store. */
export function renderScreen(
  Screen: ComponentType<any>,
  {name = Screen.name, params, store = createAppStore(), flags, otherScreens = {}}: ScreenOptions = {},
): AppStore {
  requestCache.clear();
  render(
    <LightTheme>
      <Provider store={store}>
        <GeneralStateProvider>
          <FeatureFlagsProvider initialFlags={{...initialFeatureFlags, ...flags}}>
            <GeneralMessageProvider>
              <NavigationContainer ref={navigationRef}>
                <Stack.Navigator>
                  <Stack.Screen name={name} component={Screen} initialParams={params} />
                  {Object.entries(otherScreens).map(([route, Other]) => (
                    <Stack.Screen key={route} name={route} component={Other} />
                  ))}
                </Stack.Navigator>
              </NavigationContainer>
              <CurrentMessage />
            </GeneralMessageProvider>
          </FeatureFlagsProvider>
        </GeneralStateProvider>
      </Provider>
    </LightTheme>,
  );
  return store;
}
