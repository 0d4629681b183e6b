import {storageInstanceName} from './instanceName';
import type {AsynchronousStorage, SecretStorage, SynchronousStorage} from './types';

/** Keeps the app usable where the browser refuses local storage or has no room left. */
const unsavedValues = new Map<string, string>();

function readValue(key: string): string | null {
  const unsaved = unsavedValues.get(key);
  if (unsaved !== undefined) {
    return unsaved;
  }
  try {
    return window.localStorage.getItem(key);
  } catch {
    return null;
  }
}

function writeValue(key: string, value: string) {
  try {
    window.localStorage.setItem(key, value);
    unsavedValues.delete(key);
  } catch {
    unsavedValues.set(key, value);
  }
}

function removeValue(key: string) {
  unsavedValues.delete(key);
  try {
    window.localStorage.removeItem(key);
  } catch {
    // Without local storage there is nothing to remove.
  }
}

const instanceKey = (key: string) => `${storageInstanceName}.${key}`;

export const appStorage: SynchronousStorage = {
  getString: key => readValue(instanceKey(key)) ?? undefined,
  set: (key, value) => writeValue(instanceKey(key), value),
  remove: key => removeValue(instanceKey(key)),
};

export const deviceStorage: AsynchronousStorage = {
  getItem: async key => readValue(key),
  setItem: async (key, value) => writeValue(key, value),
  removeItem: async key => removeValue(key),
};

/** Browsers have no credential storage: passwords are only kept in memory, the session in local storage. */
const KEPT_SECRETS: readonly string[] = ['userToken'];
const secretsOfThisPage = new Map<string, string>();

export const secureStorage: SecretStorage = {
  getItem: async key => (KEPT_SECRETS.includes(key) ? readValue(key) : (secretsOfThisPage.get(key) ?? null)),
  setItem: async (key, value) => {
    if (KEPT_SECRETS.includes(key)) {
      writeValue(key, value);
    } else {
      secretsOfThisPage.set(key, value);
    }
  },
  removeItem: async key => {
    if (KEPT_SECRETS.includes(key)) {
      removeValue(key);
    } else {
      secretsOfThisPage.delete(key);
    }
  },
};
