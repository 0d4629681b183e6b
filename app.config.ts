// Lets this file import other TypeScript files.
import 'tsx/cjs';

import {existsSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

import type {ConfigContext, ExpoConfig} from 'expo/config';

import {withEdition} from './plugins/withEdition';
import {withFirebasePods} from './plugins/withFirebasePods';
import {withLauncherActivity} from './plugins/withLauncherActivity';
import {withLaunchShortcut} from './plugins/withLaunchShortcut';
import {withoutPushLaunches} from './plugins/withoutPushLaunches';
import {withoutSecondFileProvider} from './plugins/withoutSecondFileProvider';
import {withReleaseSigning} from './plugins/withReleaseSigning';
import {withRouteApps} from './plugins/withRouteApps';
import {parseEditionFile, readBuildSettings} from './src/config/buildSettingsSchema';

const PERMISSIONS = {
  camera: 'Aplicatia foloseste camera pentru a scana codurile produselor.',
  location: 'Aplicatia foloseste locatia ta pentru a-ti arata magazinele din apropiere.',
  photos: 'Aplicatia foloseste galeria foto pentru a atasa imagini recenziilor si mesajelor tale.',
  savedPhotos: 'Aplicatia salveaza in galeria foto imaginile pe care le alegi.',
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

/** The stores take each number once. */
const BUILD_NUMBER = process.env.BUILD_NUMBER ?? '1';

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
    // Its app delegate, which would start the SDK before any consent, is excluded in package.json.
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
  // With the account's key the build uploads its source maps, without which nobody can read its crash reports.
  if (edition.SENTRY_DSN && process.env.SENTRY_AUTH_TOKEN) {
    plugins.push([
      '@sentry/react-native/expo',
      {organization: process.env.SENTRY_ORG, project: process.env.SENTRY_PROJECT},
    ]);
  }
  return plugins;
}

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
      buildNumber: BUILD_NUMBER,
      appleTeamId: process.env.APPLE_TEAM_ID,
      supportsTablet: true,
      requireFullScreen: true,
      associatedDomains: domains.flatMap(domain => [`applinks:${domain}`, `applinks:*.${domain}`]),
      googleServicesFile: edition.GOOGLE_SERVICES_IOS || undefined,
      entitlements: hasPush ? {'aps-environment': 'development'} : {},
      infoPlist: {
        // The system's own texts in the app, such as those of the photo gallery, follow this.
        CFBundleDevelopmentRegion: 'ro',
        ITSAppUsesNonExemptEncryption: false,
        // Without it iOS ends the app when a web page's picture is saved.
        NSPhotoLibraryAddUsageDescription: PERMISSIONS.savedPhotos,
        LSApplicationQueriesSchemes: ['comgooglemaps', 'waze'],
        'UISupportedInterfaceOrientations~ipad': PORTRAIT,
        ...(hasPush && {UIBackgroundModes: ['remote-notification'], OneSignal_suppress_launch_urls: true}),
      },
    },
    android: {
      package: settings.ANDROID_APPLICATION_ID,
      versionCode: Number(BUILD_NUMBER),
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
    web: {
      bundler: 'metro',
      output: 'single',
      favicon: `${images}/favicon.png`,
      lang: 'ro',
      // For search engines and link previews.
      description: `Telefoane, electrocasnice și multe altele de la ${settings.APP_NAME} și partenerii săi, cu livrare acasă sau ridicare din magazin.`,
    },
    plugins: [
      [
        'expo-build-properties',
        {ios: {useFrameworks: 'static', enableSceneSupport: true}, android: {usesCleartextTraffic: false}},
      ],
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
  const nativeChanges = [
    withLauncherActivity,
    withReleaseSigning,
    withFirebasePods,
    withLaunchShortcut,
    withRouteApps,
    withoutSecondFileProvider,
    ...(hasPush ? [withoutPushLaunches] : []),
  ];
  return nativeChanges.reduce((changed, change) => change(changed), withEdition(appConfig, name));
};
