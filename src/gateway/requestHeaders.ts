/*
 * Sets the headers of an outgoing request: client and device details, a signature, the stored
 * tokens and, for some POST requests, sensor data. `setRequestHeaders` changes the given axios
 * config in place. It reads both tokens first, so when `readSessionToken` rejects because another
 * tab has changed the account, no header is set and the rejection reaches the caller. The user
 * agent is built once per request, and the same text is sent and signed.
 */
import type {InternalAxiosRequestConfig} from 'axios';
import md5 from 'blueimp-md5';

import {buildSettings} from '@/config/buildSettings';
import {editionConfig} from '@/config/editionConfig';
import {deviceInfo} from '@/platform/deviceInfo';
import {sensor} from '@/platform/sensor';
import {encodeBase64} from '@/utils/base64';

import {readCartToken, readSessionToken} from './storedTokens';

const SIGN_IN_PATH = 'customer-management/customer/login';
const SENSOR_PROTECTED_PATHS = [
  SIGN_IN_PATH,
  'customer-management/customer',
  'checkout/cart/coupon',
  'customer-management/customer/check-account',
  'customer-management/sms-code/send',
  'customer-management/customer/initResetPassword',
  'customer-management/customer/resetPassword',
  'price-and-promo/gift-card',
  'crm/incidents',
];

export function getUserAgent(): string {
  const {deviceName, appVersion, systemName, systemVersion, buildId} = deviceInfo;
  return `${deviceName}/${appVersion} (${systemName} ${systemVersion}; Build/${buildId})`;
}

/**
 * The result is the hash, "|" and the time. The time must be the very number that was hashed, so
 * it is passed in and not read twice.
 */
function signRequest(userAgent: string, time: number): string {
  const {SIGNATURE_SEPARATOR_1, SIGNATURE_SEPARATOR_2} = buildSettings;
  const text = [
    userAgent.trimStart(),
    SIGNATURE_SEPARATOR_1,
    time,
    SIGNATURE_SEPARATOR_2,
    deviceInfo.modelId,
  ].join('');
  return `${md5(text)}|${time}`;
}

/** Paths may start with "/" and end with a token. */
export function isSensorProtected(method: string | undefined, url: string): boolean {
  // A missing method counts as unprotected. Adding a voucher is a POST and is covered; deleting
  // one uses the same path but isn't.
  if (method?.toLowerCase() !== 'post') {
    return false;
  }
  const path = url.replace(/^\/+/, '').split('?')[0];
  // "/checkout/cart/coupon/abc?x=1" is cut to "checkout/cart/coupon/abc" and matches by its
  // beginning. The added "/" keeps "customer-management/customers" from matching
  // "customer-management/customer". With the feature flag, the sign-in path is also found in the
  // middle of a longer path.
  return (
    (editionConfig.featureFlags.akamai && path.includes(SIGN_IN_PATH)) ||
    SENSOR_PROTECTED_PATHS.some(
      protectedPath => path === protectedPath || path.startsWith(`${protectedPath}/`),
    )
  );
}

export async function setRequestHeaders(config: InternalAxiosRequestConfig) {
  const {headers, method, url = ''} = config;
  const [customerToken, cartToken] = await Promise.all([readSessionToken(), readCartToken()]);
  const userAgent = getUserAgent();

  // Browsers set these two headers themselves and don't allow other values.
  if (deviceInfo.platformName !== 'web') {
    headers.set('Referer', `${buildSettings.BASE_URL}/`);
    headers.set('User-Agent', userAgent);
  }
  headers.set('Accept-Language', 'en-US,en;q=0.9,ro;q=0.8');
  headers.set('User-Agent-Encoded', encodeBase64(userAgent));
  headers.set('X-Client-Version', deviceInfo.appVersion);
  // Huawei services take precedence over the platform's name.
  headers.set('OS-Type', deviceInfo.hasHuaweiServices ? 'huawei' : deviceInfo.platformName);
  headers.set('X-Mobile-Device-Id', deviceInfo.modelId);
  headers.set('X-Mobile-Signature', signRequest(userAgent, Date.now()));
  if (customerToken) {
    headers.set('X-Customer-Token', customerToken);
  }
  if (cartToken) {
    headers.set('X-Cart-Token', cartToken);
  }
  if (buildSettings.SKIP_ORDER_EXPORT && url.includes('checkout/order')) {
    headers.set('X-Skip-Order-Export', buildSettings.SKIP_ORDER_EXPORT_TOKEN);
  }
  if (isSensorProtected(method, url)) {
    // If the sensor fails or gives nothing, the request is still sent, just without this header.
    const sensorData = await sensor.getSensorData().catch(() => undefined);
    if (sensorData) {
      headers.set('X-acf-sensor-data', sensorData);
    }
  }
}
