import {deviceStorage} from '@/platform/storage';

import {logFailure} from './logFailure';

/** Not awaited. If writing fails, the store still contains the new value. */
export function storeOnDevice(key: string, value: unknown) {
  deviceStorage
    .setItem(key, JSON.stringify(value))
    .catch(error => logFailure(`"${key}" was not stored`, error));
}
