/*
 * Answers permission questions in a browser, where asking means using the feature for a moment. A
 * check prefers what the browser reports, then what a request on this page has found, then
 * "denied". Only camera and location get as far as a real request.
 */
import type {Permission, PermissionsFacility, PermissionStatus} from './types';

/** Remembered here, because not every browser reports it. */
const answersOfThisPage = new Map<Permission, PermissionStatus>();

async function readBrowserAnswer(name: 'camera' | 'geolocation'): Promise<PermissionStatus | undefined> {
  try {
    const {state} = await navigator.permissions.query({name: name as PermissionName});
    // "prompt" becomes "denied", which in this app means that asking is still possible, whereas a
    // browser's "denied" is final for the page.
    return ({granted: 'granted', denied: 'blocked', prompt: 'denied'} as const)[state];
  } catch {
    // Browsers reject names that they don't know. Undefined lets `check` fall back on the
    // remembered answer.
    return undefined;
  }
}

async function openCameraOnce() {
  const stream = await navigator.mediaDevices.getUserMedia({video: {facingMode: 'environment'}});
  // Only the permission was wanted; without this the camera would stay on.
  stream.getTracks().forEach(track => track.stop());
}

const findPositionOnce = () =>
  new Promise<void>((resolve, reject) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(),
      error => (error.code === error.PERMISSION_DENIED ? reject(error) : resolve()),
      {timeout: 10_000},
    ),
  );

async function check(permission: Permission): Promise<PermissionStatus> {
  switch (permission) {
    case 'camera':
      return (await readBrowserAnswer('camera')) ?? answersOfThisPage.get(permission) ?? 'denied';
    case 'location':
      return (await readBrowserAnswer('geolocation')) ?? answersOfThisPage.get(permission) ?? 'denied';
    default:
      // These need no permission in browsers.
      return 'granted';
  }
}

async function request(permission: Permission): Promise<PermissionStatus> {
  const status = await check(permission);
  if (status === 'granted') {
    return status;
  }
  // Browsers ask for a permission only when the feature is used.
  const answer = await (permission === 'camera' ? openCameraOnce() : findPositionOnce()).then(
    () => 'granted' as const,
    () => 'blocked' as const,
  );
  answersOfThisPage.set(permission, answer);
  return answer;
}

export const permissions: PermissionsFacility = {check, request};
