/** Mocks an SDK that builds without its account must not use. */
const untouchable = (name: string) =>
  new Proxy(
    {},
    {
      get: (_, member) => {
        throw new Error(`${name}.${String(member)} was used.`);
      },
    },
  );

jest.mock('@/config/buildSettings', () => {
  const {buildSettings: settings} = jest.requireActual('@/config/buildSettings');
  return {
    buildSettings: {
      ...settings,
      CONSENT_SETTINGS_ID: '',
      ONESIGNAL: '',
      SENTRY_DSN: '',
      SOCIAL_APP_ID: '',
      SOCIAL_CLIENT_TOKEN: '',
    },
  };
});
jest.mock('react-native-fbsdk-next', () => {
  throw new Error('The module of the social network fails on import.');
});
jest.mock('react-native-onesignal', () => ({LogLevel: {}, OneSignal: untouchable('OneSignal')}));
jest.mock('@usercentrics/react-native-sdk', () => ({Usercentrics: untouchable('Usercentrics')}));
jest.mock('@react-native-firebase/analytics', () => ({
  getAnalytics: () => {
    throw new Error('There is no project to report to.');
  },
}));
jest.mock('@react-native-firebase/app', () => ({getApps: () => []}));
jest.mock('@sentry/react-native', () => ({close: async () => undefined, captureException: () => undefined}));

const onPhone = <Facility extends object>(name: string): Facility =>
  jest.requireActual<Facility>(`./${name}/index`);

test('a phone build without accounts works, with every outside service at rest', async () => {
  const {pushSdk} = onPhone<typeof import('./pushSdk')>('pushSdk');
  pushSdk.start({isConsentRequired: true});
  pushSdk.signIn('1');
  expect(await pushSdk.getSubscription()).toEqual({id: null, isOptedIn: false});

  const {consentPlatform} = onPhone<typeof import('./consent')>('consent');
  consentPlatform.configure();
  expect(await consentPlatform.getStatus()).toEqual({shouldCollectConsent: false, consents: []});

  const {socialSdk} = onPhone<typeof import('./socialSdk')>('socialSdk');
  socialSdk.setConsent(true);
  socialSdk.setAdvertiserTrackingEnabled(true);
  socialSdk.logEvent('Searched');

  const {analyticsSdk} = onPhone<typeof import('./analyticsSdk')>('analyticsSdk');
  await analyticsSdk.setConsent(true);
  await analyticsSdk.logPurchase({value: 1});

  const {crashReporter} = onPhone<typeof import('./crashReporter')>('crashReporter');
  crashReporter.setEnabled(true);
  crashReporter.captureException(new Error('Test'));

  const {sensor} = onPhone<typeof import('./sensor')>('sensor');
  sensor.configure('https://gateway.example');
  expect(await sensor.getSensorData()).toBeUndefined();

  const {retailMedia} = onPhone<typeof import('./retailMedia')>('retailMedia');
  await retailMedia.configure();
  expect(await retailMedia.getDisplayAds()).toEqual([]);
});
