import * as Sentry from '@sentry/react-native';

import {buildSettings} from '@/config/buildSettings';

import {maskAddresses} from './maskAddresses';
import type {CrashReporter} from './types';

export const crashReporter: CrashReporter = {
  setEnabled: enabled => {
    if (enabled && buildSettings.SENTRY_DSN !== '') {
      Sentry.init({
        dsn: buildSettings.SENTRY_DSN,
        environment: buildSettings.BUILD_MODE,
        sendDefaultPii: false,
        beforeBreadcrumb: maskAddresses,
        beforeSend: maskAddresses,
      });
    } else {
      Sentry.close().catch(() => undefined);
    }
  },
  captureException: (error, tags) => {
    Sentry.captureException(error, {tags});
  },
  wrapRoot: Root => Sentry.wrap(Root as React.ComponentType<Record<string, unknown>>) as typeof Root,
};
