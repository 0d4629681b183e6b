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

/** The app's own page in the store that this device installs from. */
export async function openStorePage() {
  const address = storeAddress();
  const isOpened = (await canOpenAddress(address)) && (await openAddress(address));
  if (!isOpened) {
    systemAlert('Nu se poate deschide browser-ul.');
  }
}
