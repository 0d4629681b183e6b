/*
 * Finds out which version of the app its store offers, by a lookup on iOS, by Huawei's API on
 * devices with Huawei services and by the text of the store page on other devices. Each way may
 * return undefined or throw, and findStoreVersion turns both into an empty string, so callers need
 * no error handling.
 */
import {buildSettings} from '@/config/buildSettings';
import {Services} from '@/gateway/services/Services';
import {deviceInfo} from '@/platform/deviceInfo';

const IOS_LOOKUP_URL = 'https://itunes.apple.com/RO/lookup';
const ANDROID_PAGE_URL = 'https://play.google.com/store/apps/details';
const HUAWEI_API_URL = 'https://connect-api.cloud.huawei.com/api';

/** The version is the first number in the page's data that looks like [[["3.10.0"]]. */
const VERSION_ON_ANDROID_PAGE = /\[\[\["([\d.]+?)"\]\]/;

/**
 * Fetch also resolves for a status such as 404 or 500, so this throws to keep an error page from
 * being read as an answer.
 */
async function request(address: string, options?: RequestInit): Promise<Response> {
  const answer = await fetch(address, options);
  if (!answer.ok) {
    throw new Error(`The app store answered with the status ${answer.status}`);
  }
  return answer;
}

const query = (values: Record<string, string>) => new URLSearchParams(values).toString();

async function iosVersion(): Promise<string | undefined> {
  const bundleId = buildSettings.ANDROID_APPLICATION_ID;
  // The time makes each address different, so an earlier cached answer doesn't match it.
  const answer = await request(`${IOS_LOOKUP_URL}?${query({bundleId, date: String(Date.now())})}`);
  const {resultCount, results} = await answer.json();
  return resultCount === 0 ? undefined : results[0].version;
}

/**
 * Takes two requests in a fixed order, as the second needs the token from the first. An answer
 * without appInfo throws here and is caught in findStoreVersion.
 */
async function huaweiVersion(): Promise<string | undefined> {
  const {HUAWEI_STORE_APP_ID, HUAWEI_STORE_CLIENT_ID, HUAWEI_STORE_CLIENT_SECRET} = buildSettings;
  const session = await request(`${HUAWEI_API_URL}/oauth2/v1/token`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify({
      grant_type: 'client_credentials',
      client_id: HUAWEI_STORE_CLIENT_ID,
      client_secret: HUAWEI_STORE_CLIENT_SECRET,
    }),
  });
  const {access_token} = await session.json();
  const app = await request(
    `${HUAWEI_API_URL}/publish/v2/app-info?${query({appid: HUAWEI_STORE_APP_ID, lang: 'RO'})}`,
    {headers: {client_id: HUAWEI_STORE_CLIENT_ID, Authorization: `Bearer ${access_token}`}},
  );
  return (await app.json()).appInfo.versionNumber;
}

async function androidVersion(): Promise<string | undefined> {
  const id = buildSettings.ANDROID_APPLICATION_ID;
  const page = await request(`${ANDROID_PAGE_URL}?${query({id, hl: 'ro', gl: 'RO'})}`);
  // Without a match exec gives null, and the optional chaining makes the result undefined.
  return VERSION_ON_ANDROID_PAGE.exec(await page.text())?.[1].trim();
}

/** The version in the app store of this device; empty when unknown. */
export async function findStoreVersion(): Promise<string> {
  const isInAStore = Boolean(buildSettings.STORE_ANDROID_URL || buildSettings.STORE_IOS_URL);
  // Browsers always load the newest version.
  if (!isInAStore || deviceInfo.platformName === 'web') {
    return '';
  }
  try {
    if (deviceInfo.platformName === 'ios') {
      return (await iosVersion()) ?? '';
    }
    const isHuawei = Services.availabilityService.hasHuaweiServices;
    // The await has to stay inside the try block; a promise returned without it would reject past
    // the catch.
    return (await (isHuawei ? huaweiVersion() : androidVersion())) ?? '';
  } catch (error) {
    console.warn('The version in the app store is unknown', error);
    return '';
  }
}
