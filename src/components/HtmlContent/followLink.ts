import {followShopLink} from '@/navigation/inAppLinking';
import {matchPath} from '@/navigation/matchPath';
import {openAddress} from '@/platform/links';
import {isShopAddress} from '@/utils/webAddresses';

const pathOf = (address: string) => address.replace(/^https?:\/\/[^/?#]+/i, '').split(/[?#]/)[0];

/** Shop pages that the app has a screen for open there, everything else outside the app. */
export function followLink(address: string) {
  const target = isShopAddress(address) ? matchPath(pathOf(address))?.target : undefined;
  if (target && target.pattern !== '*') {
    followShopLink(address);
  } else {
    openAddress(address);
  }
}
