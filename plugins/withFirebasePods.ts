import type {ExpoConfig} from 'expo/config';
import {withPodfile} from 'expo/config-plugins';

const TARGET = /^target .*$/m;

/** Firebase can't be linked statically when it comes as a Swift package, which is its default. */
export const withFirebasePods = (config: ExpoConfig) =>
  withPodfile(config, podfile => {
    const {modResults} = podfile;
    if (!TARGET.test(modResults.contents)) {
      throw new Error('The Podfile no longer names the app where it is expected.');
    }
    modResults.contents = modResults.contents.replace(
      TARGET,
      target => `$RNFirebaseDisableSPM = true\n\n${target}`,
    );
    return podfile;
  });
