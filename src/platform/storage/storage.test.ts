import type * as Storage from '.';

/** What is left of the customer's token when the app starts with these values in its own storage. */
async function tokenAfterStart(own: {synchronous?: string[]; asynchronous?: string[]}) {
  const secrets = new Map([['userToken', 'token of an earlier installation']]);
  jest.resetModules();
  jest.doMock('react-native-mmkv', () => ({createMMKV: () => ({getAllKeys: () => own.synchronous ?? []})}));
  jest.doMock('@react-native-async-storage/async-storage', () => ({
    getAllKeys: async () => own.asynchronous ?? [],
  }));
  jest.doMock('expo-secure-store', () => ({
    getItemAsync: async (key: string) => secrets.get(key) ?? null,
    deleteItemAsync: async (key: string) => void secrets.delete(key),
  }));
  const {secureStorage} = require('.') as typeof Storage;
  return secureStorage.getItem('userToken');
}

test('only a new installation forgets the secrets that it finds', async () => {
  expect(await tokenAfterStart({})).toBeNull();
  expect(await tokenAfterStart({synchronous: ['cartToken']})).not.toBeNull();
  expect(await tokenAfterStart({asynchronous: ['welcome-presented']})).not.toBeNull();
});
