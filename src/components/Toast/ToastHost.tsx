import {useEffect, useState} from 'react';

import {lazyComponent} from '@/components/Screen/lazyComponent';

import {subscribeToToasts, type ToastOptions} from './toast';

const DEFAULT_VISIBILITY_TIME = 4000;

const ToastCard = lazyComponent(async () => (await import('./ToastCard')).ToastCard);

/** Shows the toasts. Mounted once, above all screens. */
export function ToastHost() {
  const [current, setCurrent] = useState<ToastOptions>();

  useEffect(() => subscribeToToasts(setCurrent), []);

  useEffect(() => {
    if (!current || current.autoHide === false) {
      return undefined;
    }
    const timer = setTimeout(() => setCurrent(undefined), current.visibilityTime ?? DEFAULT_VISIBILITY_TIME);
    return () => clearTimeout(timer);
  }, [current]);

  return current ? <ToastCard toast={current} onHide={() => setCurrent(undefined)} /> : null;
}
