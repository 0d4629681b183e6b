/*
 * Runs findStoreVersion against prepared answers instead of the network, for each platform, with
 * good, unusable and failed answers.
 */
import {deviceInfo} from '@/platform/deviceInfo';

import {findStoreVersion} from './findStoreVersion';

// The services mock below reuses this very object, so one Object.assign in a test sets both the
// platform and the Huawei flag.
jest.mock('@/platform/deviceInfo', () => ({deviceInfo: {}}));
jest.mock('@/gateway/services/Services', () => ({
  Services: {availabilityService: jest.requireMock('@/platform/deviceInfo').deviceInfo},
}));
jest.mock('@/config/buildSettings', () => ({
  buildSettings: {
    STORE_ANDROID_URL: 'https://play.example/app',
    ANDROID_APPLICATION_ID: 'ro.velmar.app',
    HUAWEI_STORE_APP_ID: '123456789',
    HUAWEI_STORE_CLIENT_ID: '42',
    HUAWEI_STORE_CLIENT_SECRET: 'F00',
  },
}));

/**
 * Has only the parts of a response that the code reads in these tests.
 */
const answer = (body: unknown, ok = true) =>
  ({ok, json: async () => body, text: async () => body}) as Response;

let answers: Response[];
/**
 * Hands out the answers in order, one for each call.
 */
const request = jest.fn<Promise<Response>, [string, RequestInit?]>(async () => answers.shift()!);

beforeEach(() => {
  request.mockClear();
  global.fetch = request as typeof fetch;
  jest.spyOn(console, 'warn').mockImplementation();
});

// In the first row [["2.0"]] has one bracket too few for the pattern, so 3.10.0 is found. In the
// fifth the missing appInfo throws, which ends as an empty version.
test.each([
  ['android', false, [answer('x [["2.0"]] [[["3.10.0"]],[[[33]]]')], '3.10.0'],
  ['android', false, [answer('a page that was rebuilt')], ''],
  ['android', false, [answer('', false)], ''],
  ['android', true, [answer({access_token: 'T'}), answer({appInfo: {versionNumber: '5.1.0'}})], '5.1.0'],
  ['android', true, [answer({error: 'invalid_client'}), answer({})], ''],
  ['ios', false, [answer({resultCount: 1, results: [{version: '4.2.1'}]})], '4.2.1'],
  ['ios', false, [answer({resultCount: 0, results: []})], ''],
  ['web', false, [], ''],
])('%s, with Huawei services %s: %#', async (platformName, hasHuaweiServices, given, version) => {
  Object.assign(deviceInfo, {platformName, hasHuaweiServices});
  // A copy, because each request removes an answer while the length of the given list is still
  // needed below.
  answers = [...given];
  expect(await findStoreVersion()).toBe(version);
  expect(request).toHaveBeenCalledTimes(given.length);
});

test('the request for the version in the Huawei store carries the access token', async () => {
  Object.assign(deviceInfo, {platformName: 'android', hasHuaweiServices: true});
  answers = [answer({access_token: 'T'}), answer({appInfo: {versionNumber: '5.1.0'}})];
  await findStoreVersion();
  // The first call fetched the token, so the second is the one that must carry it.
  const [address, options] = request.mock.calls[1];
  expect(address).toMatch(/\/api\/publish\/v2\/app-info\?appid=123456789&lang=RO$/);
  expect(options?.headers).toEqual({client_id: '42', Authorization: 'Bearer T'});
});
