/*
 * Tests the phone side of several facilities against mocked SDKs. The mocks for push messages,
 * analytics, the social network and links write their calls into one shared list, which is emptied
 * before each test, so a test can compare both what was called and in which order. Biometrics and
 * permissions are tested through the answers that their mocks are told to give.
 */
import {render} from '@testing-library/react-native';

// Each facility's phone side, with the SDK that it stands on mocked.

jest.unmock('@/platform/analyticsSdk');
jest.unmock('@/platform/permissions');
jest.unmock('@/platform/pushSdk');
jest.unmock('@/platform/socialSdk');
jest.unmock('@/platform/webView');

// Keeps the real settings except for the push account, which gets a recognisable value that the
// test of push messages expects in `initialize`.
jest.mock('@/config/buildSettings', () => {
  const actual = jest.requireActual('@/config/buildSettings');
  return {...actual, buildSettings: {...actual.buildSettings, ONESIGNAL: 'an account'}};
});

/**
 * Jest moves `jest.mock` above the imports and lets its factories use outer variables only if
 * their names begin with "mock".
 */
const mockCalls: [name: string, ...args: unknown[]][] = [];

jest.mock('expo-local-authentication', () => ({authenticateAsync: jest.fn()}));
jest.mock('expo-camera', () => ({Camera: {getCameraPermissionsAsync: jest.fn()}}));
// Empty mocks are enough here and below: the table of permissions merely reads their functions
// when it is built, and the tests ask for the camera alone.
jest.mock('expo-location', () => ({}));
jest.mock('expo-image-picker', () => ({}));
jest.mock('expo-tracking-transparency', () => ({}));
jest.mock('react-native-onesignal', () => {
  // Makes a function that records its name and arguments and returns nothing.
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void mockCalls.push([name, ...args]);
  return {
    LogLevel: {},
    OneSignal: {
      Debug: {setLogLevel: () => undefined},
      setConsentRequired: note('setConsentRequired'),
      initialize: note('initialize'),
      setConsentGiven: note('setConsentGiven'),
      Location: {setShared: () => undefined},
      Notifications: {canRequestPermission: async () => false},
    },
  };
});
jest.mock('@react-native-firebase/app', () => ({getApps: () => ['the edition’s']}));
jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => 'analytics',
  setConsent: async (_: unknown, signals: object) => void mockCalls.push(['setConsent', signals]),
}));
jest.mock('react-native-fbsdk-next', () => ({
  Settings: {initializeSDK: () => undefined, setAppID: () => undefined, setClientToken: () => undefined},
  AppEventsLogger: {
    AppEvents: {Searched: 'search'},
    logEvent: (name: string) => void mockCalls.push(['logEvent', name]),
  },
}));
// A string stands for a native element, so the test can read the props that our component passes
// to it.
jest.mock('react-native-webview', () => ({WebView: 'NativeWebView'}));
jest.mock('@/platform/links', () => ({
  openAddress: async (address: string) => void mockCalls.push(['openAddress', address]),
}));

beforeEach(() => {
  // Emptied in place, because the mocks hold on to this very array.
  mockCalls.length = 0;
});

test.each([
  ['a finger that the phone knows', {success: true}, true],
  ['a foreign finger', {success: false, error: 'authentication_failed'}, false],
  ['a closed prompt', {success: false, error: 'user_cancel'}, false],
  ['a phone without a lock', {success: false, error: 'passcode_not_set'}, undefined],
])('biometrics: %s', async (_, answer, isAccepted) => {
  const {authenticateAsync} = require('expo-local-authentication');
  const {biometrics} = require('./biometrics/index') as typeof import('./biometrics');
  authenticateAsync.mockResolvedValue(answer);
  // Turns a rejection into undefined, which must stay distinct from false: a finger refused or a
  // prompt closed is an answer, a phone without a lock is none.
  const outcome = await biometrics.authenticate().catch(() => undefined);
  expect(outcome).toBe(isAccepted);
});

// In the first row `canAskAgain` is false as well, which shows that a grant outweighs it.
test.each([
  [{granted: true, canAskAgain: false}, 'granted'],
  [{granted: false, canAskAgain: true}, 'denied'],
  [{granted: false, canAskAgain: false}, 'blocked'],
])('permissions: of %j the app hears "%s"', async (answer, status) => {
  const {Camera} = require('expo-camera');
  const {permissions} = require('./permissions/index') as typeof import('./permissions');
  // The table took over this same mock function when the module loaded, so the answer set here
  // reaches `check`.
  Camera.getCameraPermissionsAsync.mockResolvedValue(answer);
  expect(await permissions.check('camera')).toBe(status);
});

test('push messages wait for consent: it is required before the SDK starts', () => {
  const {pushSdk} = require('./pushSdk/index') as typeof import('./pushSdk');
  pushSdk.start({isConsentRequired: true});
  pushSdk.setConsentGiven(false);
  // Compares the order too: requiring consent only after `initialize` would fail here.
  expect(mockCalls).toEqual([
    ['setConsentRequired', true],
    ['initialize', 'an account'],
    ['setConsentGiven', false],
  ]);
});

test('a refusal covers each use of the analytics data, ads too', async () => {
  const {analyticsSdk} = require('./analyticsSdk/index') as typeof import('./analyticsSdk');
  await analyticsSdk.setConsent(false);
  const [, signals] = mockCalls[0];
  expect(Object.keys(signals as object)).toEqual(
    expect.arrayContaining(['ad_personalization', 'ad_storage', 'ad_user_data', 'analytics_storage']),
  );
  // A set keeps equal values once, so this holds only if every signal is false, including any
  // beyond the four named above.
  expect(new Set(Object.values(signals as object))).toEqual(new Set([false]));
});

test('the social network hears of events only while it has consent', () => {
  const {socialSdk} = require('./socialSdk/index') as typeof import('./socialSdk');
  socialSdk.logEvent('Searched');
  socialSdk.setConsent(true);
  socialSdk.logEvent('Searched');
  socialSdk.setConsent(false);
  socialSdk.logEvent('Searched');
  // Of three events only the middle one arrives: before any consent and after its withdrawal
  // nothing is sent. "Searched" is the app's name for it, "search" the SDK's.
  expect(mockCalls).toEqual([['logEvent', 'search']]);
});

test('a phone number in a web page opens the phone, and the page stays', () => {
  const {WebView} = require('./webView/index') as typeof import('./webView');
  const {root} = render(<WebView source={{html: '<a href="tel:0219999">Suna</a>'}} />);
  // Calls the handler as the native view would before loading an address; its result says whether
  // the page may go there.
  const loads = (url: string): boolean => root.props.onShouldStartLoadWithRequest({url});
  expect(loads('https://www.velmar.example/')).toBe(true);
  expect(mockCalls).toEqual([]);
  expect(loads('tel:0219999')).toBe(false);
  expect(mockCalls).toEqual([['openAddress', 'tel:0219999']]);
});
