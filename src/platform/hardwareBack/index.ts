import {BackHandler} from 'react-native';

import type {HardwareBack} from './types';

export const hardwareBack: HardwareBack = {
  // Here the navigation answers an unused press by itself.
  setWayUp: () => undefined,
  subscribe: handler => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
