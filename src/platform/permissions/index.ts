/*
 * Gives the SDKs' different permission calls one form and reduces their answers to a single
 * status. Each permission has an entry in a table with a way to check and a way to request; both
 * public methods go through `ask`, which picks the entry, stops if the feature is unavailable, and
 * translates the answer.
 */
import {Camera} from 'expo-camera';
import {getMediaLibraryPermissionsAsync, requestMediaLibraryPermissionsAsync} from 'expo-image-picker';
import {getForegroundPermissionsAsync, requestForegroundPermissionsAsync} from 'expo-location';
import {
  getTrackingPermissionsAsync,
  isAvailable as canAskForTracking,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import {Platform} from 'react-native';
import {OneSignal} from 'react-native-onesignal';

import {buildSettings} from '@/config/buildSettings';

import type {Permission, PermissionsFacility, PermissionStatus} from './types';

interface SystemAnswer {
  granted: boolean;
  canAskAgain: boolean;
}

interface PermissionSource {
  check(): Promise<SystemAnswer>;
  request(): Promise<SystemAnswer>;
  isAvailable?(): boolean;
}

const GRANTED: SystemAnswer = {granted: true, canAskAgain: true};

/** Android's photo picker needs no permission. */
const needsPhotoPermission = Platform.OS !== 'android';

const SOURCES: Record<Permission, PermissionSource> = {
  camera: {
    check: Camera.getCameraPermissionsAsync,
    request: Camera.requestCameraPermissionsAsync,
  },
  photos: {
    // Chosen at each call, so on Android both questions are answered without reaching the image
    // picker.
    check: async () => (needsPhotoPermission ? getMediaLibraryPermissionsAsync() : GRANTED),
    request: async () => (needsPhotoPermission ? requestMediaLibraryPermissionsAsync() : GRANTED),
  },
  notifications: {
    check: async () => ({
      granted: await OneSignal.Notifications.getPermissionAsync(),
      canAskAgain: await OneSignal.Notifications.canRequestPermission(),
    }),
    // The order matters: `canAskAgain` is read after the user has answered, and so reflects a
    // refusal just given. `false` keeps OneSignal from offering the system settings when the
    // permission was refused earlier.
    request: async () => ({
      granted: await OneSignal.Notifications.requestPermission(false),
      canAskAgain: await OneSignal.Notifications.canRequestPermission(),
    }),
    isAvailable: () => buildSettings.ONESIGNAL !== '',
  },
  location: {check: getForegroundPermissionsAsync, request: requestForegroundPermissionsAsync},
  tracking: {
    check: getTrackingPermissionsAsync,
    request: requestTrackingPermissionsAsync,
    isAvailable: canAskForTracking,
  },
};

async function ask(permission: Permission, question: 'check' | 'request'): Promise<PermissionStatus> {
  const source = SOURCES[permission];
  // Compared with `false` because most entries have no `isAvailable`: they yield undefined and
  // count as available.
  if (source.isAvailable?.() === false) {
    return 'unavailable';
  }
  const {granted, canAskAgain} = await source[question]();
  if (granted) {
    return 'granted';
  }
  // Reached only without a grant: {granted: false, canAskAgain: true} gives "denied", and false
  // for both gives "blocked".
  return canAskAgain ? 'denied' : 'blocked';
}

export const permissions: PermissionsFacility = {
  check: permission => ask(permission, 'check'),
  request: permission => ask(permission, 'request'),
};
