/*
 * Checks which consents reach which service. The service modules are replaced by recorders that
 * add each call to one list, and the tests compare that list, including its order. Each run loads
 * the tested module afresh, so that it sees the build settings of its own case.
 */
import type {ServiceConsent} from '@/platform/consent/types';

/**
 * These ids must match the consent templates, which aren't mocked: a consent with another id would
 * be ignored as unknown.
 */
const PUSH = '_MHCfDvtm';
const SOCIAL = 'wkt7IGW_v';
const ANALYTICS = 'gsMym3xBT';
const CRASHES = 'yV6cYHZSI';

/** What the services are told in a build of its own. */
function applyIn(build: {isKeldaEdition: boolean; isStageBuild: boolean}, consents: ServiceConsent[]) {
  const told: [service: string, isAllowed: boolean][] = [];
  const tell = (service: string) => (isAllowed: boolean) => void told.push([service, isAllowed]);
  jest.isolateModules(() => {
    const settings = jest.requireActual('@/config/buildSettings');
    // `doMock` isn't hoisted like `jest.mock`, so the factories can use `build` and `tell`, but it
    // must run before the `require` below.
    jest.doMock('@/config/buildSettings', () => ({...settings, ...build}));
    jest.doMock('@/platform/pushSdk', () => ({pushSdk: {setConsentGiven: tell(PUSH)}}));
    jest.doMock('@/platform/socialSdk', () => ({socialSdk: {setConsent: tell(SOCIAL)}}));
    jest.doMock('@/platform/crashReporter', () => ({crashReporter: {setEnabled: tell(CRASHES)}}));
    jest.doMock('@/gateway/services/Services', () => ({
      Services: {analyticsService: {enableAnalytics: tell(ANALYTICS)}},
    }));
    // Not awaited: the services are called synchronously, before the promise resolves, so `told`
    // is already complete on return.
    require('./serviceConsents').applyConsents(consents);
  });
  return told;
}

test('each service gets its own consent, and unknown services in the list are ignored', () => {
  // 'constructor' is found on any plain object through its prototype, so it shows that only own
  // keys count. Analytics isn't in the list and isn't told anything, not even false.
  const consents = [
    {templateId: PUSH, status: true},
    {templateId: 'unknown', status: true},
    {templateId: 'constructor', status: true},
    {templateId: SOCIAL, status: false},
    {templateId: CRASHES, status: true},
  ];
  expect(applyIn({isKeldaEdition: false, isStageBuild: false}, consents)).toEqual([
    [PUSH, true],
    [SOCIAL, false],
    [CRASHES, true],
  ]);
});

// Consent is granted in each row, and only the combination of both settings holds it back. The
// other rows also need the analytics flag of the edition's configuration, which isn't mocked.
test.each([
  [false, false, true],
  [false, true, true],
  [true, false, true],
  [true, true, false],
])('analytics in the second edition: %p, in a test build: %p', (isKeldaEdition, isStageBuild, expected) => {
  const told = applyIn({isKeldaEdition, isStageBuild}, [{templateId: ANALYTICS, status: true}]);
  expect(told).toEqual([[ANALYTICS, expected]]);
});
