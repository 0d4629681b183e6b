import {deviceStorage} from '@/platform/storage';

import {logFailure} from './logFailure';

/** Nothing waits for the write: the store goes on with the new value even when the device can't keep it. */
export function storeOnDevice(key: string, value: unknown) {
  deviceStorage
    .setItem(key, JSON.stringify(value))
    .catch(error => logFailure(`"${key}" was not stored`, error));
}
