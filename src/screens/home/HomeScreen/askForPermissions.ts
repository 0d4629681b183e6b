import {deviceInfo} from '@/platform/deviceInfo';
import {permissions} from '@/platform/permissions';
import {pushSdk} from '@/platform/pushSdk';

async function askForNotifications() {
  if ((await permissions.check('notifications')) !== 'granted') {
    await permissions.request('notifications');
  }
}

/** The push service may tell the position too, once the shopper lets it. */
async function requestOneSignalLocation() {
  if (deviceInfo.platformName === 'android') {
    const answer = await permissions.request('location');
    if (answer === 'granted' || answer === 'blocked') {
      return;
    }
  }
  if (await pushSdk.isLocationShared()) {
    pushSdk.requestLocationPermission();
  }
}

/** An answer that can't be had is asked for again at the next start. */
export function askForPermissions() {
  askForNotifications().catch(() => undefined);
  requestOneSignalLocation().catch(() => undefined);
}
