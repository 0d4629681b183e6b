/*
 * Picks the store address for the device, iOS first and then by the presence of Huawei services,
 * and opens it.
 */
import {buildSettings} from '@/config/buildSettings';
import {Services} from '@/gateway/services/Services';
import {deviceInfo} from '@/platform/deviceInfo';
import {canOpenAddress, openAddress} from '@/platform/links';
import {systemAlert} from '@/platform/systemAlert';

function storeAddress(): string {
  if (deviceInfo.platformName === 'ios') {
    return buildSettings.STORE_IOS_URL;
  }
  return Services.availabilityService.hasHuaweiServices
    ? buildSettings.STORE_HUAWEI_URL
    : buildSettings.STORE_ANDROID_URL;
}

/** Opens the app's page in the app store of this device. */
export async function openStorePage() {
  const address = storeAddress();
  // Opening is tried only if the address can be opened; a false result from either step leads to
  // the alert.
  const isOpened = (await canOpenAddress(address)) && (await openAddress(address));
  if (!isOpened) {
    systemAlert('Nu se poate deschide browser-ul.');
  }
}
