import type {ExpoConfig} from 'expo/config';
import {AndroidConfig, withAndroidManifest} from 'expo/config-plugins';

/**
 * The PDF viewer and the web view both bring a file provider with the same authority, and Android keeps one of them. The
 * viewer's isn't needed, because the app hands it addresses of expo-file-system; photos taken in a web page need the other.
 */
export const withoutSecondFileProvider = (config: ExpoConfig) =>
  withAndroidManifest(config, manifest => {
    const {modResults} = manifest;
    AndroidConfig.Manifest.ensureToolsAvailable(modResults);
    // The types know no providers.
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(modResults) as {
      provider?: {$: Record<string, string>}[];
    };
    const removal = {
      'android:name': 'com.reactnativedocumentviewer.DocumentViewerFileProvider',
      'tools:node': 'remove',
    };
    application.provider = [...(application.provider ?? []), {$: removal}];
    return manifest;
  });
