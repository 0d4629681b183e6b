/*
 * Asks for notification and location permissions, as two independent flows that the caller doesn't
 * wait for.
 */
import {deviceInfo} from '@/platform/deviceInfo';
import {permissions} from '@/platform/permissions';
import {pushSdk} from '@/platform/pushSdk';

async function requestNotifications() {
  if ((await permissions.check('notifications')) !== 'granted') {
    await permissions.request('notifications');
  }
}

/** For location-based push notifications. */
async function requestOneSignalLocation() {
  if (deviceInfo.platformName === 'android') {
    const answer = await permissions.request('location');
    // On Android a granted or blocked answer ends the flow. Other answers, and other platforms, go
    // on to the push service's own request, provided that location is shared.
    if (answer === 'granted' || answer === 'blocked') {
      return;
    }
  }
  if (await pushSdk.isLocationShared()) {
    pushSdk.requestLocationPermission();
  }
}

/** Failures are ignored: the next start requests the permissions again. */
export function requestPermissions() {
  requestNotifications().catch(() => undefined);
  requestOneSignalLocation().catch(() => undefined);
}
