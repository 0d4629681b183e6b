/*
 * Tests where `LocationService` takes its coordinates from and which of them it remembers. The
 * device's position and its Huawei flag are mocked, so each test decides what the device answers.
 */
import {deviceInfo} from '@/platform/deviceInfo';
import {geolocation} from '@/platform/geolocation';

import {LocationService} from './LocationService';

jest.mock('@/platform/geolocation', () => ({geolocation: {getCurrentPosition: jest.fn()}}));
jest.mock('@/platform/deviceInfo', () => ({deviceInfo: {hasHuaweiServices: false}}));

const getCurrentPosition = jest.mocked(geolocation.getCurrentPosition);

// The mocked `deviceInfo` is one object shared by the tests, so the flag is set back for the next
// one.
afterEach(() => {
  Object.assign(deviceInfo, {hasHuaweiServices: false});
  getCurrentPosition.mockReset();
});

test('remembers the position that the device gave', async () => {
  const position = {latitude: 46.77, longitude: 23.59};
  getCurrentPosition.mockResolvedValue({coords: position});
  const service = new LocationService();
  await expect(service.getUserCoordinates()).resolves.toEqual(position);
  expect(service.userLastLocation).toEqual(position);

  // Neither an answer without coordinates nor a rejection may overwrite the position remembered
  // before.
  getCurrentPosition.mockResolvedValue({coords: null});
  await expect(service.getUserCoordinates()).resolves.toEqual({latitude: null, longitude: null});
  getCurrentPosition.mockRejectedValue(new Error('refused'));
  await expect(service.getUserCoordinates()).rejects.toThrow('refused');
  expect(service.userLastLocation).toEqual(position);
});

test('gives a fixed position on devices with Huawei services, without asking the device', async () => {
  // Changing the object in place is enough, because the service reads the flag at each call.
  Object.assign(deviceInfo, {hasHuaweiServices: true});
  const service = new LocationService();
  await expect(service.getUserCoordinates()).resolves.toEqual({latitude: 44.4396, longitude: 26.1521});
  expect(getCurrentPosition).not.toHaveBeenCalled();
  expect(service.userLastLocation).toBeNull();
});
