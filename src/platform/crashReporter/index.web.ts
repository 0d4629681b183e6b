import {notePlatformCall} from '@/platform/platformCalls';

import {maskAddresses} from './maskAddresses';
import type {CrashReporter} from './types';

let isEnabled = false;

export const crashReporter: CrashReporter = {
  setEnabled: enabled => {
    isEnabled = enabled;
    notePlatformCall('crash', 'setEnabled', enabled);
  },
  captureException: (error, tags) => {
    if (isEnabled) {
      const message = error instanceof Error ? error.message : String(error);
      notePlatformCall('crash', 'captureException', maskAddresses(message), maskAddresses(tags));
    }
  },
  wrapRoot: Root => Root,
};
