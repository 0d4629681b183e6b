import type {ExpoConfig} from 'expo/config';

import {withPodfileLine} from './withPodfileLine';

/** Firebase can't be linked statically when it comes as a Swift package, which is its default. */
export const withFirebasePods = (config: ExpoConfig) =>
  withPodfileLine(config, '$RNFirebaseDisableSPM = true', 'beforeTarget');
