/*
 * Stands in for a crash service in browsers: it notes the calls through notePlatformCall, and
 * errors only while enabled.
 */
import {notePlatformCall} from '@/platform/platformCalls';

import type {CrashReporter} from './types';
import {withoutSecrets} from './withoutSecrets';

let isEnabled = false;

export const crashReporter: CrashReporter = {
  setEnabled: enabled => {
    isEnabled = enabled;
    notePlatformCall('crash', 'setEnabled', enabled);
  },
  captureException: (error, tags) => {
    if (isEnabled) {
      // Anything can be thrown, so what isn't an Error is turned into text.
      const message = error instanceof Error ? error.message : String(error);
      notePlatformCall('crash', 'captureException', withoutSecrets(message), withoutSecrets(tags));
    }
  },
  wrapRoot: Root => Root,
};
