import type {ExpoConfig} from 'expo/config';
import {withAppDelegate, withInfoPlist} from 'expo/config-plugins';

const EXPO_IMPORT = 'internal import Expo\n';
const EXPO_SCENE_DELEGATE = 'EXExpoAppSceneDelegate';

const SCENE_DELEGATE = `
class SceneDelegate: ExpoAppSceneDelegate {
  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options connectionOptions: UIScene.ConnectionOptions
  ) {
    if let shortcut = connectionOptions.shortcutItem {
      _ = ExpoQuickActionsAppDelegate().application(
        UIApplication.shared,
        didFinishLaunchingWithOptions: [.shortcutItem: shortcut])
    }
    super.scene(scene, willConnectTo: session, options: connectionOptions)
  }
}
`;

/**
 * An iPhone hands the shortcut that starts the app to its scene. expo-quick-actions looks for it among the launch options,
 * which scenes leave empty, so the scene's delegate passes it on before any JavaScript runs.
 */
export function withLaunchShortcut(config: ExpoConfig): ExpoConfig {
  const withDelegate = withAppDelegate(config, appDelegate => {
    const {modResults} = appDelegate;
    if (!modResults.contents.includes(EXPO_IMPORT)) {
      throw new Error('The iOS project no longer imports Expo where it is expected.');
    }
    modResults.contents =
      modResults.contents.replace(EXPO_IMPORT, `${EXPO_IMPORT}internal import ExpoQuickActions\n`) +
      SCENE_DELEGATE;
    return appDelegate;
  });
  return withInfoPlist(withDelegate, plist => {
    const manifest = JSON.stringify(plist.modResults.UIApplicationSceneManifest ?? {});
    if (!manifest.includes(EXPO_SCENE_DELEGATE)) {
      throw new Error('The iOS project no longer names the delegate of its scene where it is expected.');
    }
    plist.modResults.UIApplicationSceneManifest = JSON.parse(
      manifest.replace(EXPO_SCENE_DELEGATE, '$(PRODUCT_MODULE_NAME).SceneDelegate'),
    );
    return plist;
  });
}
