import {appStorage, deviceStorage, secureStorage} from './index.web';

jest.mock('./instanceName', () => ({storageInstanceName: 'velmarStorage'}));

afterEach(() => {
  jest.restoreAllMocks();
  window.localStorage.clear();
});

test('the synchronous values of an edition lie under its own name', () => {
  appStorage.set('cartToken', 'abc');
  window.localStorage.setItem('keldaStorage.searchHistory', '["tv"]');
  expect(appStorage.getString('cartToken')).toBe('abc');
  expect(window.localStorage.getItem('velmarStorage.cartToken')).toBe('abc');
  expect(appStorage.getString('searchHistory')).toBeUndefined();
  appStorage.remove('cartToken');
  expect(appStorage.getString('cartToken')).toBeUndefined();
});

test('the customer token outlives the page, a password does not', async () => {
  await secureStorage.setItem('userToken', 'token');
  await secureStorage.setItem('biometricLoginPassword', 'c2VjcmV0');
  expect(await secureStorage.getItem('biometricLoginPassword')).toBe('c2VjcmV0');
  expect({...window.localStorage}).toEqual({userToken: 'token'});

  await secureStorage.removeItem('userToken');
  await secureStorage.removeItem('biometricLoginPassword');
  expect(await secureStorage.getItem('userToken')).toBeNull();
  expect(await secureStorage.getItem('biometricLoginPassword')).toBeNull();
});

test('values hold for the visit when the browser keeps none', async () => {
  jest.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('full', 'QuotaExceededError');
  });
  await deviceStorage.setItem('history', '[1]');
  expect(await deviceStorage.getItem('history')).toBe('[1]');
  await deviceStorage.removeItem('history');
  expect(await deviceStorage.getItem('history')).toBeNull();
});
