/*
 * Tests which analytics and social calls get through, depending on the platform, the answer to the
 * tracking request and the user's consent. Each test starts a new AnalyticsService, uses it or the
 * tracking functions, and checks its state or the calls recorded in globalThis.platformCalls. The
 * store and socialSdk are shared and not reset, so what they keep carries over from one test to
 * the next.
 */
import {Services} from '@/gateway/services/Services';
import {analyticsSdk} from '@/platform/analyticsSdk';
import {deviceInfo} from '@/platform/deviceInfo';
import {permissions} from '@/platform/permissions';
import type {PermissionStatus} from '@/platform/permissions/types';
import {socialSdk} from '@/platform/socialSdk';
import {getTrackingPermissionStatus} from '@/state/selectors';
import {store} from '@/state/store';

import {AnalyticsService} from './AnalyticsService';
import {trackProductAddToCart, trackScreenView} from './tracking';

// A plain object replaces the device, so that startOn can change platformName between tests.
jest.mock('@/platform/deviceInfo', () => ({deviceInfo: {platformName: 'android'}}));

const callsOf = (service: string) =>
  (globalThis.platformCalls ?? []).filter(entry => entry.service === service).map(entry => entry.call);

/**
 * The record of calls is emptied last, which drops whatever the setup itself recorded.
 */
function startOn(platformName: string, hasHuaweiServices = false) {
  Object.assign(deviceInfo, {platformName});
  const analyticsService = new AnalyticsService();
  Object.assign(Services, {analyticsService, availabilityService: {hasHuaweiServices}});
  globalThis.platformCalls = [];
  return analyticsService;
}

const answerTracking = (status: PermissionStatus) =>
  jest.spyOn(permissions, 'request').mockResolvedValue(status);

afterEach(() => jest.restoreAllMocks());

test('drops what is reported before the consent is known', async () => {
  const analyticsService = startOn('android');
  trackScreenView('HomeScreen');
  await analyticsService.logEvent('login');
  await analyticsService.logPurchase({});
  expect(callsOf('analytics')).toEqual([]);
});

// The permission is requested only on iOS without Huawei services. In the first two rows the
// mocked answer is "denied" and the status still ends as "granted", because nobody is asked.
test.each<[platform: string, huawei: boolean, answer: PermissionStatus, status: string, sent: boolean]>([
  ['android', false, 'denied', 'granted', true],
  ['ios', true, 'denied', 'granted', true],
  ['ios', false, 'granted', 'granted', true],
  ['ios', false, 'blocked', 'blocked', false],
])('on %s (Huawei services: %s), tracking %s', async (platform, huawei, answer, status, isSent) => {
  const analyticsService = startOn(platform, huawei);
  const request = answerTracking(answer);
  await analyticsService.enableAnalytics(true);
  trackScreenView('HomeScreen');

  expect(request).toHaveBeenCalledTimes(platform === 'ios' && !huawei ? 1 : 0);
  expect(getTrackingPermissionStatus(store.getState())).toBe(status);
  // A blocked permission holds back only the event; the consent and the collection setting still
  // reach the SDK.
  expect(callsOf('analytics')).toEqual([
    'setConsent',
    'setCollectionEnabled',
    ...(isSent ? ['logEvent'] : []),
  ]);
});

test('without consent nothing is collected, though the system lets events through', async () => {
  const analyticsService = startOn('android');
  await analyticsService.enableAnalytics(false);
  trackScreenView('HomeScreen');
  await analyticsService.logPurchase({});
  // True although the consent was refused, so this flag doesn't tell whether events are sent.
  expect(analyticsService.isAnalyticsEnabled).toBe(true);
  expect(callsOf('analytics')).toEqual(['setConsent', 'setCollectionEnabled']);
});

test('a consent that the service does not take leaves analytics off', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  // enableAnalytics has to absorb this rejection; if it rejected too, the await below would fail
  // the test.
  jest.spyOn(analyticsSdk, 'setConsent').mockRejectedValue(new Error('unavailable'));
  const analyticsService = startOn('android');
  await analyticsService.enableAnalytics(true);
  expect(analyticsService.isAnalyticsEnabled).toBe(false);
});

test('social events wait for their own consent and keep private parts of the cart request back', () => {
  startOn('android');
  const payload = {
    sku: 'A1',
    quantity: 1,
    seller_id: 1,
    productName: 'Televizor',
    additional_data: {phone_number: '0722123456'},
    related_items: [{voucher_code: 'AFM123'}],
  };
  socialSdk.logEvent('Searched', {search_string: 'tv'});
  trackProductAddToCart({payload, meta: {actionQuantity: 1}});
  expect(callsOf('social')).toEqual([]);

  socialSdk.setConsent(true);
  trackProductAddToCart({payload, meta: {actionQuantity: 1}});
  // The arguments are compared as a whole, so additional_data and related_items must be gone.
  expect(globalThis.platformCalls?.at(-1)).toEqual({
    service: 'social',
    call: 'logEvent',
    args: ['AddedToCart', {sku: 'A1', quantity: 1, seller_id: 1, productName: 'Televizor'}],
  });

  socialSdk.setConsent(false);
  // A purchase without consent leaves no record, so the list ends with the withdrawal.
  socialSdk.logPurchase(100, 'RON');
  expect(callsOf('social')).toEqual(['setConsent', 'logEvent', 'setConsent']);
});
