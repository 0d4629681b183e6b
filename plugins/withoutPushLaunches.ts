/*
 * Adds a meta-data entry to the Android manifest's main application that keeps the OneSignal SDK
 * from opening a notification's launch URL when someone taps it.
 */
import type {ExpoConfig} from 'expo/config';
import {AndroidConfig, withAndroidManifest} from 'expo/config-plugins';

/** The app follows the address of a notification itself. */
export const withoutPushLaunches = (config: ExpoConfig) =>
  withAndroidManifest(config, manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'com.onesignal.suppressLaunchURLs',
      'true',
    );
    return manifest;
  });
