import {BackHandler} from 'react-native';

import type {HardwareBack} from './types';

export const hardwareBack: HardwareBack = {
  // The native stack handles a press that nobody uses.
  setFallback: () => undefined,
  subscribe: handler => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
