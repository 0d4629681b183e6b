/*
 * Switches Sentry on and off with the customer's consent and sends breadcrumbs and events through
 * withoutSecrets before they leave the device.
 */
import * as Sentry from '@sentry/react-native';

import {buildSettings} from '@/config/buildSettings';

import type {CrashReporter} from './types';
import {withoutSecrets} from './withoutSecrets';

/** Crash reports include earlier log messages, but only as text, without the logged objects. */
function cleanBreadcrumb({data, ...breadcrumb}: Sentry.Breadcrumb): Sentry.Breadcrumb {
  // A breadcrumb may come without data and then gets an empty record.
  const {arguments: logged, ...others} = data ?? {};
  return withoutSecrets({...breadcrumb, data: others});
}

export const crashReporter: CrashReporter = {
  setEnabled: enabled => {
    if (enabled && buildSettings.SENTRY_DSN !== '') {
      Sentry.init({
        dsn: buildSettings.SENTRY_DSN,
        environment: buildSettings.BUILD_MODE,
        sendDefaultPii: false,
        beforeBreadcrumb: cleanBreadcrumb,
        beforeSend: withoutSecrets,
      });
    } else {
      // Also reached when consent is given but no DSN is set. A failed close is ignored, since
      // nobody waits for it.
      Sentry.close().catch(() => undefined);
    }
  },
  captureException: (error, tags) => {
    Sentry.captureException(error, {tags});
  },
  wrapRoot: Root => Sentry.wrap(Root as React.ComponentType<Record<string, unknown>>) as typeof Root,
};
