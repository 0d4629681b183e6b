import {followShopLink} from '@/navigation/inAppLinking';
import {matchPath} from '@/navigation/matchPath';
import {openAddress} from '@/platform/links';
import {getPathURL, isShopAddress} from '@/utils/webAddresses';

const pathOf = (address: string) => address.replace(/^https?:\/\/[^/?#]+/i, '');

/** Opens the shop's pages in their screens, and everything else outside the app. */
export function followLink(address: string) {
  const path = pathOf(address);
  const target = isShopAddress(address) ? matchPath(path.split(/[?#]/)[0])?.target : undefined;
  if (target && target.pattern !== '*') {
    // Old texts may contain http addresses of the shop, which aren't recognised as its links.
    followShopLink(getPathURL(path));
  } else {
    openAddress(address);
  }
}
