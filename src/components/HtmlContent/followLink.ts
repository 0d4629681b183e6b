import {followShopLink} from '@/navigation/inAppLinking';
import {matchPath} from '@/navigation/matchPath';
import {openAddress} from '@/platform/links';
import {getPathURL, isShopAddress} from '@/utils/webAddresses';

const pathOf = (address: string) => address.replace(/^https?:\/\/[^/?#]+/i, '');

/** Shop pages that the app has a screen for open there, everything else outside the app. */
export function followLink(address: string) {
  const path = pathOf(address);
  const target = isShopAddress(address) ? matchPath(path.split(/[?#]/)[0])?.target : undefined;
  if (target && target.pattern !== '*') {
    // Texts may still name the shop's pages by their old unencrypted addresses, which aren't followed as links.
    followShopLink(getPathURL(path));
  } else {
    openAddress(address);
  }
}
