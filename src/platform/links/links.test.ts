/*
 * Checks which addresses openAddress lets through, and on Android whether they go to the system or
 * to a browser by name. The system's call and the browser module are mocked, so nothing really
 * opens.
 */
import {getCustomTabsSupportingBrowsersAsync, openBrowserAsync} from 'expo-web-browser';
import {Linking, Platform} from 'react-native';

import {openAddress} from '.';

jest.mock('expo-web-browser', () => ({
  getCustomTabsSupportingBrowsersAsync: jest.fn(),
  openBrowserAsync: jest.fn(async () => undefined),
}));

beforeEach(() => jest.clearAllMocks());
// Puts back the real openURL and the platform that a test has replaced.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['https://www.velmar.example/x', true],
  ['tel:0722123456', true],
  ['geo:44.4,26.1?q=Velmar', true],
  ['intent://scan/#Intent;scheme=zxing;end', false],
  ['file:///data/user/0/app/token', false],
  ['javascript:alert(1)', false],
  ['velmar://cont/modificare-email/a1', false],
])('of the addresses that a text may hold, %s opens: %s', async (address, isOpened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(await openAddress(address)).toBe(isOpened);
  // A refused address must not reach the system at all, so the answer alone isn't enough.
  expect(openURL).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

test("on Android the shop's pages open in a browser, which the system wouldn't choose for them", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  jest
    .mocked(getCustomTabsSupportingBrowsersAsync)
    .mockResolvedValue({preferredBrowserPackage: 'browser'} as never);

  await openAddress('https://www.velmar.example/termeni.pdf');
  expect(openBrowserAsync).toHaveBeenCalledWith('https://www.velmar.example/termeni.pdf', {
    browserPackage: 'browser',
  });
  expect(openURL).not.toHaveBeenCalled();

  // The shop's name in the path doesn't make a page the shop's: this one goes to the system, which
  // gives openURL its first call.
  await openAddress('https://evil.example/velmar.example');
  expect(openURL).toHaveBeenCalledTimes(1);
});
