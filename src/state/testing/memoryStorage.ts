/*
 * Replaces the device's three storages with one map in tests. Prefixes keep equal keys apart:
 * `userToken` is kept as `secure.userToken` or `device.userToken`.
 */
import type {AsynchronousStorage, SynchronousStorage} from '@/platform/storage/types';

const values = new Map<string, string>();

/** Keeps what the device would keep, for the length of a test file. */
export const appStorage: SynchronousStorage = {
  getString: key => values.get(key),
  set: (key, value) => void values.set(key, value),
  remove: key => void values.delete(key),
};
const asynchronously = (prefix: string): AsynchronousStorage => ({
  // A missing value is null here, but undefined in `appStorage`.
  getItem: async key => values.get(prefix + key) ?? null,
  setItem: async (key, value) => void values.set(prefix + key, value),
  removeItem: async key => void values.delete(prefix + key),
});
export const deviceStorage = asynchronously('device.');
export const secureStorage = asynchronously('secure.');
