import type {ExpoConfig} from 'expo/config';
import {withAppBuildGradle} from 'expo/config-plugins';

const DEBUG_KEY = 'signingConfig signingConfigs.debug';

const RELEASE_KEY = `
        release {
            if (System.getenv('ANDROID_KEYSTORE')) {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }`;

/**
 * Android release builds are signed with the key that the build's environment names. Gradle reads it when it builds, so
 * that no password gets into the project's files. Without one a release is signed for trying it out only.
 */
export const withReleaseSigning = (config: ExpoConfig) =>
  withAppBuildGradle(config, gradle => {
    const {modResults} = gradle;
    const release = modResults.contents.indexOf(DEBUG_KEY, modResults.contents.indexOf(DEBUG_KEY) + 1);
    if (release < 0 || !modResults.contents.includes('signingConfigs {')) {
      throw new Error('The Android project no longer says how releases are signed where it is expected.');
    }
    modResults.contents =
      modResults.contents.slice(0, release) +
      "signingConfig System.getenv('ANDROID_KEYSTORE') ? signingConfigs.release : signingConfigs.debug" +
      modResults.contents.slice(release + DEBUG_KEY.length);
    modResults.contents = modResults.contents.replace('signingConfigs {', `signingConfigs {${RELEASE_KEY}`);
    return gradle;
  });
