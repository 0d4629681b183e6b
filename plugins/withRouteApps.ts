import type {ExpoConfig} from 'expo/config';
import {withAndroidManifest} from 'expo/config-plugins';

/** Apps tell which others they offer for directions; Android answers only for those. */
export const withRouteApps = (config: ExpoConfig) =>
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
