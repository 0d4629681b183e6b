import type {ExpoConfig} from 'expo/config';

import {withPodfileLine} from './withPodfileLine';

/**
 * The social network's package has an app delegate that starts its SDK with the app, before any consent, whatever the
 * settings say. So package.json keeps the package out of autolinking on iOS, and only its module joins the project.
 */
export const withSocialSdk = (config: ExpoConfig) =>
  withPodfileLine(
    config,
    "pod 'react-native-fbsdk-next', :path => '../node_modules/react-native-fbsdk-next'",
    'inTarget',
  );
