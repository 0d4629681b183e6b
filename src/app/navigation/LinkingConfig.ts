import {Linking} from 'react-native';

import {buildSettings} from '@/config/buildSettings';
import {CAMERA_REFUSED} from '@/features/search/VMSearch/openScanner';
import {permissions} from '@/platform/permissions';
import {pushSdk, type PushClick} from '@/platform/pushSdk';
import {quickActions, type QuickAction} from '@/platform/quickActions';
import {systemAlert} from '@/platform/systemAlert';
import {isShopAddress, readAddress} from '@/utils/webAddresses';

const FACILITIES_DELAY = 100; // ms
const SCANNER_URL = `${buildSettings.BASE_URL}/QRScanner`;

type FollowLink = (url: string) => void;

/** Path and query of a link that the app handles; undefined for other addresses. */
export function shopPathOf(url: string): string | undefined {
  const scheme = `${buildSettings.APP_SCHEME}://`;
  if (url.startsWith(scheme)) {
    return `/${url.slice(scheme.length)}`;
  }
  const address = isShopAddress(url) ? readAddress(url) : undefined;
  if (!address) {
    return undefined;
  }
  const {origin, protocol, pathname, search} = address;
  // In browsers the page's own origin counts too, which may use http.
  const isEncrypted = protocol === 'https:' || origin === new URL(buildSettings.BASE_URL).origin;
  return isEncrypted ? pathname + search : undefined;
}

export function setQuickActions() {
  const item = (type: string, title: string, icon: string, path: string): QuickAction => ({
    type,
    title,
    subtitle: '',
    icon,
    userInfo: {url: `${buildSettings.BASE_URL}/${path}`},
  });
  quickActions.setItems([
    item('Camera', 'Scaneaza produse', 'camera', 'QRScanner'),
    item('Favorite', 'Favorite', 'favorites', 'favorite'),
    item('Cart', 'Cosul tau', 'cart', 'cos-cumparaturi/'),
    item('Shops', 'Magazine', 'shops', 'magazine'),
  ]);
}

async function followQuickAction(action: QuickAction | undefined, follow: FollowLink) {
  const url = action?.userInfo.url;
  if (!url) {
    return;
  }
  if (url === SCANNER_URL && (await permissions.check('camera')) !== 'granted') {
    systemAlert(CAMERA_REFUSED);
    return;
  }
  follow(url);
}

function followPushClick({launchUrl, url, topic}: PushClick, follow: FollowLink) {
  if (topic) {
    pushSdk.addTag('notification_topic', topic);
  }
  pushSdk.addTag('last_notification_click', String(Math.floor(Date.now() / 1000)));
  const target = launchUrl || url;
  if (target) {
    follow(target);
  }
}

/** All sources of links while the app is running. */
export function subscribeToLinks(follow: FollowLink): () => void {
  const deviceLinks = Linking.addEventListener('url', ({url}) => follow(url));
  const detachers = [() => deviceLinks.remove()];
  const facilities = setTimeout(() => {
    detachers.push(
      quickActions.subscribe(action => void followQuickAction(action, follow)),
      pushSdk.subscribeToClicks(click => followPushClick(click, follow)),
    );
    void followQuickAction(quickActions.takeLaunchAction(), follow);
  }, FACILITIES_DELAY);
  return () => {
    clearTimeout(facilities);
    detachers.forEach(detach => detach());
  };
}
