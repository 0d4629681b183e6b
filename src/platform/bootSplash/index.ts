import * as SplashScreen from 'expo-splash-screen';

import type {BootSplash} from './types';

SplashScreen.preventAutoHideAsync().catch(() => undefined);

let isShown = true;

export const bootSplash: BootSplash = {
  get isShown() {
    return isShown;
  },
  hide: ({fade = false} = {}) => {
    isShown = false;
    SplashScreen.setOptions({fade});
    SplashScreen.hide();
  },
};
