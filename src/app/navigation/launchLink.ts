import {Linking, Platform} from 'react-native';

import {getStateFromPath} from '@/navigation/linkState';

import {shopPathOf} from './LinkingConfig';
import {openBrowserPage} from './openBrowserPage';

type LaunchState = ReturnType<typeof getStateFromPath>;

let isFollowed = false;

/** The address that started the app; in the browser that of the page. */
export async function readLaunchUrl(): Promise<string | null> {
  return Platform.OS === 'web' ? window.location.href : Linking.getInitialURL().catch(() => null);
}

/** The launch link's target, returned only once: if the navigation remounts later, it starts at the first screen. */
export function takeLaunchState(launchUrl: string | null): LaunchState {
  if (isFollowed) {
    return undefined;
  }
  isFollowed = true;
  if (launchUrl && openBrowserPage(launchUrl)) {
    return undefined;
  }
  const path = launchUrl ? shopPathOf(launchUrl) : undefined;
  return path === undefined ? undefined : getStateFromPath(path);
}
