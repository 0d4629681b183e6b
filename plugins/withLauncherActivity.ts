import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';

import type {ExpoConfig} from 'expo/config';
import {AndroidConfig, withAndroidManifest, withDangerousMod} from 'expo/config-plugins';

const LAUNCHER = 'android.intent.category.LAUNCHER';

const activityIn = (packageName: string) => `package ${packageName}

import android.app.Activity
import android.app.ActivityOptions
import android.content.Intent
import android.os.Build
import android.os.Bundle
import android.window.SplashScreen

class LauncherActivity : Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    // Otherwise the app is open, and all that lies above its main activity stays as it was left.
    if (isTaskRoot) {
      startActivity(Intent(intent).setClass(this, MainActivity::class.java), splashScreenOptions())
    }
    finish()
  }

  /** By default the logo is shown only when the launcher itself starts the activity. */
  private fun splashScreenOptions(): Bundle? =
    if (Build.VERSION.SDK_INT < Build.VERSION_CODES.TIRAMISU) null
    else ActivityOptions.makeBasic().setSplashScreenStyle(SplashScreen.SPLASH_SCREEN_STYLE_ICON).toBundle()
}
`;

/**
 * The launcher's icon opens a small activity of its own. Opening the main activity ends whatever lies above it: a
 * customer who returns by the icon from confirming a payment in the bank's app would lose the payment.
 */
export function withLauncherActivity(config: ExpoConfig): ExpoConfig {
  const withManifest = withAndroidManifest(config, manifest => {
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
        'android:theme': '@android:style/Theme.NoDisplay',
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
