import * as SplashScreen from 'expo-splash-screen';

import type {BootSplash} from './types';

SplashScreen.preventAutoHideAsync().catch(() => undefined);

export const bootSplash: BootSplash = {
  hide: ({fade = false} = {}) => {
    SplashScreen.setOptions({fade});
    SplashScreen.hide();
  },
};
