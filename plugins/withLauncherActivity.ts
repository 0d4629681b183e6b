import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

import type {ExpoConfig} from 'expo/config';
import {AndroidConfig, withAndroidManifest, withDangerousMod, withMainActivity} from 'expo/config-plugins';

const LAUNCHER = 'android.intent.category.LAUNCHER';

const activityIn = (packageName: string) => `package ${packageName}

import android.app.Activity
import android.content.Intent
import android.os.Bundle

class LauncherActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    // Otherwise the app is open, and all that lies above its main activity stays as it was left.
    if (isTaskRoot) {
      startActivity(Intent(intent).setClass(this, MainActivity::class.java))
    }
    finish()
  }
}
`;

const OLD_ANDROID = 'Build.VERSION.SDK_INT <= Build.VERSION_CODES.R';

/**
 * On the first screen, Back puts the app aside and keeps it as it is. Recent versions of Android do so by themselves, but
 * only for an activity that the launcher has opened, and would close this one.
 */
const withAppKeptOnBack = (config: ExpoConfig) =>
  withMainActivity(config, activity => {
    const {modResults} = activity;
    if (!modResults.contents.includes(OLD_ANDROID)) {
      throw new Error('The main activity no longer says what Back does where it is expected.');
    }
    modResults.contents = modResults.contents.replace(OLD_ANDROID, 'isTaskRoot');
    return activity;
  });

/**
 * The launcher's icon opens a small activity of its own. Opening the main activity ends whatever lies above it: a
 * customer who returns by the icon from confirming a payment in the bank's app would lose the payment.
 */
export function withLauncherActivity(config: ExpoConfig): ExpoConfig {
  const withManifest = withAndroidManifest(withAppKeptOnBack(config), manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults);
    const isForLauncher = (filter: AndroidConfig.Manifest.ManifestIntentFilter) =>
      filter.category?.some(({$}) => $['android:name'] === LAUNCHER) ?? false;
    const filters = main['intent-filter'] ?? [];
    main['intent-filter'] = filters.filter(filter => !isForLauncher(filter));
    application.activity?.push({
      $: {
        'android:name': '.LauncherActivity',
        'android:exported': 'true',
        // Shows the splash screen at once, which the main activity then takes over.
        'android:theme': main.$['android:theme'],
      },
      'intent-filter': filters.filter(isForLauncher),
    });
    return manifest;
  });
  return withDangerousMod(withManifest, [
    'android',
    project => {
      const packageName = project.android?.package ?? '';
      const folder = join(
        project.modRequest.platformProjectRoot,
        'app/src/main/java',
        ...packageName.split('.'),
      );
      mkdirSync(folder, {recursive: true});
      writeFileSync(join(folder, 'LauncherActivity.kt'), activityIn(packageName));
      return project;
    },
  ]);
}
