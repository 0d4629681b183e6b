// Lets this file import other TypeScript files.
import 'tsx/cjs';

import {existsSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

import type {ConfigContext, ExpoConfig} from 'expo/config';
import {AndroidConfig, withAndroidManifest, withPodfile} from 'expo/config-plugins';

import {parseEditionFile, readBuildSettings} from './src/config/buildSettingsSchema';

const PERMISSIONS = {
  camera: 'Aplicatia foloseste camera pentru a scana codurile produselor.',
  location: 'Aplicatia foloseste locatia ta pentru a-ti arata magazinele din apropiere.',
  photos: 'Aplicatia foloseste galeria foto pentru a atasa imagini recenziilor si mesajelor tale.',
  biometrics: 'Aplicatia foloseste Face ID pentru autentificarea rapida.',
  tracking: 'Datele tale sunt folosite pentru a-ti arata oferte potrivite.',
  // Never asked for, but the App Store refuses apps whose packages could ask without a reason.
  microphone: 'Aplicatia nu inregistreaza sunet.',
  motion: 'Aplicatia nu urmareste miscarile tale.',
};

/** Packages ask for these on Android; the app does without. */
const UNUSED_ANDROID_PERMISSIONS = [
  'android.permission.READ_EXTERNAL_STORAGE',
  'android.permission.RECORD_AUDIO',
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.WRITE_EXTERNAL_STORAGE',
];

const PORTRAIT = ['UIInterfaceOrientationPortrait', 'UIInterfaceOrientationPortraitUpsideDown'];

const SHORTCUTS = ['camera', 'favorites', 'cart', 'shops'];

const shortcutIcons = {
  androidIcons: Object.fromEntries(
    SHORTCUTS.map(name => [
      name,
      {foregroundImage: `./assets/shortcuts/android/${name}.png`, backgroundColor: '#f5f5f5'},
    ]),
  ),
  iosIcons: Object.fromEntries(SHORTCUTS.map(name => [name, `./assets/shortcuts/ios/${name}.png`])),
};

type Plugins = NonNullable<ExpoConfig['plugins']>;

/** Accounts of outside services join a native build only when the edition names their files or ids. */
function accountPlugins(edition: Record<string, string>): Plugins {
  const plugins: Plugins = [];
  if (edition.GOOGLE_SERVICES_ANDROID || edition.GOOGLE_SERVICES_IOS) {
    plugins.push('@react-native-firebase/app');
  }
  if (edition.SOCIAL_APP_ID && edition.SOCIAL_CLIENT_TOKEN) {
    plugins.push([
      'react-native-fbsdk-next',
      {
        appID: edition.SOCIAL_APP_ID,
        clientToken: edition.SOCIAL_CLIENT_TOKEN,
        displayName: edition.APP_NAME,
        scheme: `fb${edition.SOCIAL_APP_ID}`,
        isAutoInitEnabled: false,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
        iosUserTrackingPermission: PERMISSIONS.tracking,
      },
    ]);
  }
  if (edition.GOOGLE_MAPS_KEY_ANDROID || edition.GOOGLE_MAPS_KEY_IOS) {
    plugins.push([
      'react-native-maps',
      {
        androidGoogleMapsApiKey: edition.GOOGLE_MAPS_KEY_ANDROID || undefined,
        iosGoogleMapsApiKey: edition.GOOGLE_MAPS_KEY_IOS || undefined,
      },
    ]);
  }
  return plugins;
}

/** Firebase can't be linked statically when it comes as a Swift package, which is its default. */
const withFirebasePods = (config: ExpoConfig) =>
  withPodfile(config, podfile => {
    const {modResults} = podfile;
    const flag = '$RNFirebaseDisableSPM = true';
    if (!modResults.contents.includes(flag)) {
      modResults.contents = modResults.contents.replace(/^target /m, `${flag}\n\ntarget `);
    }
    return podfile;
  });

/** Apps tell which others they offer for directions; Android answers only for those. */
const withRouteApps = (config: ExpoConfig) =>
  withAndroidManifest(config, manifest => {
    const {manifest: root} = manifest.modResults;
    root.queries = [
      ...(root.queries ?? []),
      {
        intent: [
          {
            action: [{$: {'android:name': 'android.intent.action.VIEW'}}],
            data: [{$: {'android:scheme': 'waze'}}],
          },
        ],
      },
    ];
    return manifest;
  });

/** The app follows the address of a notification itself. */
const withoutPushLaunches = (config: ExpoConfig) =>
  withAndroidManifest(config, manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'com.onesignal.suppressLaunchURLs',
      'true',
    );
    return manifest;
  });

export default ({config}: ConfigContext): ExpoConfig => {
  const name = process.env.EDITION ?? 'velmar';
  const file = join(__dirname, 'editions', `${name}.env`);
  if (!existsSync(file)) {
    throw new Error(`EDITION is "${name}", but there is no editions/${name}.env.`);
  }
  const edition = parseEditionFile(readFileSync(file, 'utf8'));
  const settings = readBuildSettings(edition);
  const isKelda = settings.ENV_NAME === 'Keldaro';
  const images = isKelda ? './assets/kelda' : './assets/velmar';
  const splashLogo = isKelda ? './assets/kelda/bootsplash/logo@4x.png' : './assets/bootsplash/logo@4x.png';
  const hasPush = settings.ONESIGNAL !== '';
  const domains = [settings.DOMAIN_BASE_URL, settings.SECOND_DOMAIN_BASE_URL].filter(domain => domain !== '');

  const appConfig: ExpoConfig = {
    ...config,
    name: settings.APP_NAME,
    slug: settings.WEBSITE_CODE,
    version: '1.0.0',
    scheme: settings.APP_SCHEME,
    orientation: 'portrait',
    userInterfaceStyle: 'automatic',
    icon: `${images}/icon.png`,
    ios: {
      bundleIdentifier: settings.ANDROID_APPLICATION_ID,
      supportsTablet: true,
      requireFullScreen: true,
      associatedDomains: domains.flatMap(domain => [`applinks:${domain}`, `applinks:*.${domain}`]),
      googleServicesFile: edition.GOOGLE_SERVICES_IOS || undefined,
      entitlements: hasPush ? {'aps-environment': 'development'} : {},
      infoPlist: {
        // The system's own texts in the app, such as those of the photo gallery, follow this.
        CFBundleDevelopmentRegion: 'ro',
        ITSAppUsesNonExemptEncryption: false,
        LSApplicationQueriesSchemes: ['comgooglemaps', 'waze'],
        'UISupportedInterfaceOrientations~ipad': PORTRAIT,
        ...(hasPush && {UIBackgroundModes: ['remote-notification'], OneSignal_suppress_launch_urls: true}),
      },
    },
    android: {
      package: settings.ANDROID_APPLICATION_ID,
      adaptiveIcon: {foregroundImage: `${images}/adaptive-icon.png`, backgroundColor: '#ffffff'},
      googleServicesFile: edition.GOOGLE_SERVICES_ANDROID || undefined,
      blockedPermissions: UNUSED_ANDROID_PERMISSIONS,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: domains.flatMap(domain => [
            {scheme: 'https', host: domain},
            {scheme: 'https', host: `*.${domain}`},
          ]),
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    },
    web: {bundler: 'metro', output: 'single', favicon: `${images}/favicon.png`, lang: 'ro'},
    plugins: [
      ['expo-build-properties', {ios: {useFrameworks: 'static'}, android: {usesCleartextTraffic: false}}],
      [
        'expo-splash-screen',
        {
          image: splashLogo,
          dark: {image: splashLogo},
          ios: {
            imageWidth: isKelda ? 190 : 180,
            backgroundColor: '#ffffff',
            dark: {backgroundColor: '#000000'},
          },
          android: {
            // Android cuts the picture to a circle, which the corners of a wider logo would leave.
            imageWidth: isKelda ? 160 : 180,
            backgroundColor: '#f6f6f6',
            dark: {backgroundColor: '#282828'},
          },
        },
      ],
      'expo-font',
      'expo-secure-store',
      'expo-asset',
      [
        'expo-camera',
        {
          cameraPermission: PERMISSIONS.camera,
          microphonePermission: PERMISSIONS.microphone,
          recordAudioAndroid: false,
        },
      ],
      [
        'expo-location',
        {
          locationWhenInUsePermission: PERMISSIONS.location,
          locationAlwaysPermission: PERMISSIONS.location,
          locationAlwaysAndWhenInUsePermission: PERMISSIONS.location,
          motionUsagePermission: PERMISSIONS.motion,
        },
      ],
      [
        'expo-image-picker',
        {
          photosPermission: PERMISSIONS.photos,
          cameraPermission: PERMISSIONS.camera,
          microphonePermission: PERMISSIONS.microphone,
        },
      ],
      ['expo-local-authentication', {faceIDPermission: PERMISSIONS.biometrics}],
      ['expo-tracking-transparency', {userTrackingPermission: PERMISSIONS.tracking}],
      ['expo-quick-actions', shortcutIcons],
      [
        '@adyen/react-native',
        {merchantIdentifier: edition.APPLE_MERCHANT_ID || undefined, useFrameworks: true},
      ],
      ...accountPlugins(edition),
    ],
    experiments: {reactCompiler: true, tsconfigPaths: true},
    extra: {settings},
  };
  return withRouteApps(withFirebasePods(hasPush ? withoutPushLaunches(appConfig) : appConfig));
};
