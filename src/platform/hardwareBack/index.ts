import {BackHandler} from 'react-native';

import type {HardwareBack} from './types';

export const hardwareBack: HardwareBack = {
  // If no handler uses the press, the native stack handles it.
  setFallback: () => undefined,
  subscribe: handler => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
