// Lets this file import other TypeScript files.
import 'tsx/cjs';

import {existsSync, readFileSync} from 'node:fs';
import {join} from 'node:path';

import type {ConfigContext, ExpoConfig} from 'expo/config';

import {parseEditionFile, readBuildSettings} from './src/config/buildSettingsSchema';

const PERMISSIONS = {
  camera: 'Aplicatia foloseste camera pentru a scana codurile produselor.',
  location: 'Aplicatia foloseste locatia ta pentru a-ti arata magazinele din apropiere.',
  photos: 'Aplicatia foloseste galeria foto pentru a atasa imagini recenziilor si mesajelor tale.',
  biometrics: 'Aplicatia foloseste Face ID pentru autentificarea rapida.',
  tracking: 'Datele tale sunt folosite pentru a-ti arata oferte potrivite.',
};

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
  const domains = [settings.DOMAIN_BASE_URL, settings.SECOND_DOMAIN_BASE_URL].filter(domain => domain !== '');

  return {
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
      associatedDomains: domains.flatMap(domain => [`applinks:${domain}`, `applinks:*.${domain}`]),
      googleServicesFile: edition.GOOGLE_SERVICES_IOS || undefined,
      infoPlist: {LSApplicationQueriesSchemes: ['tel', 'mailto'], ITSAppUsesNonExemptEncryption: false},
    },
    android: {
      package: settings.ANDROID_APPLICATION_ID,
      adaptiveIcon: {foregroundImage: `${images}/adaptive-icon.png`, backgroundColor: '#ffffff'},
      googleServicesFile: edition.GOOGLE_SERVICES_ANDROID || undefined,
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
      ['expo-build-properties', {ios: {useFrameworks: 'static'}}],
      [
        'expo-splash-screen',
        {
          image: splashLogo,
          imageWidth: isKelda ? 190 : 180,
          backgroundColor: '#f6f6f6',
          dark: {image: splashLogo, backgroundColor: '#282828'},
        },
      ],
      'expo-font',
      'expo-secure-store',
      'expo-asset',
      ['expo-camera', {cameraPermission: PERMISSIONS.camera, recordAudioAndroid: false}],
      ['expo-location', {locationWhenInUsePermission: PERMISSIONS.location}],
      [
        'expo-image-picker',
        {photosPermission: PERMISSIONS.photos, cameraPermission: false, microphonePermission: false},
      ],
      ['expo-local-authentication', {faceIDPermission: PERMISSIONS.biometrics}],
      ['expo-tracking-transparency', {userTrackingPermission: PERMISSIONS.tracking}],
      ['expo-quick-actions', shortcutIcons],
      ...accountPlugins(edition),
    ],
    experiments: {reactCompiler: true, tsconfigPaths: true},
    extra: {settings},
  };
};
