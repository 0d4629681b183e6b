import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import {createMMKV} from 'react-native-mmkv';

import {storageInstanceName} from './instanceName';
import type {AsynchronousStorage, SynchronousStorage} from './types';

const instance = createMMKV({id: storageInstanceName});

export const appStorage: SynchronousStorage = {
  getString: key => instance.getString(key),
  set: (key, value) => instance.set(key, value),
  remove: key => {
    instance.remove(key);
  },
};

export const deviceStorage: AsynchronousStorage = AsyncStorage;

/** The device's credential storage: the customer token and the password of quick sign-in. */
export const secureStorage: AsynchronousStorage = {
  getItem: key => SecureStore.getItemAsync(key),
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: key => SecureStore.deleteItemAsync(key),
};
