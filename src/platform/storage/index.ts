import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import {createMMKV} from 'react-native-mmkv';

import {storageInstanceName} from './instanceName';
import {type AsynchronousStorage, SECRETS, type SecretStorage, type SynchronousStorage} from './types';

const instance = createMMKV({id: storageInstanceName});

export const appStorage: SynchronousStorage = {
  getString: key => instance.getString(key),
  set: (key, value) => instance.set(key, value),
  remove: key => {
    instance.remove(key);
  },
};

export const deviceStorage: AsynchronousStorage = AsyncStorage;

/**
 * An iPhone's credential storage outlives the app. Whoever installs it anew, perhaps another owner of the phone, must
 * not be signed in with what an earlier installation has left: the app's own storage is empty then.
 */
async function removeLeftSecrets() {
  const isNewInstallation =
    instance.getAllKeys().length === 0 && (await AsyncStorage.getAllKeys()).length === 0;
  if (isNewInstallation) {
    await Promise.all(SECRETS.map(key => SecureStore.deleteItemAsync(key)));
  }
}
const whenSecretsAreOwn = removeLeftSecrets().catch(error =>
  console.warn('Secrets of an earlier installation may be left', error),
);

/** The device's credential storage: the customer token and the password of quick sign-in. */
export const secureStorage: SecretStorage = {
  getItem: async key => {
    await whenSecretsAreOwn;
    return SecureStore.getItemAsync(key);
  },
  setItem: async (key, value) => {
    await whenSecretsAreOwn;
    await SecureStore.setItemAsync(key, value);
  },
  removeItem: async key => {
    await whenSecretsAreOwn;
    await SecureStore.deleteItemAsync(key);
  },
};
