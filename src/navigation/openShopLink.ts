import {buildSettings} from '@/config/buildSettings';
import {openAddress} from '@/platform/links';
import {capitalizeFirstLetter} from '@/utils/text';
import {getPathURL, isShopAddress, isShopPage, readAddress} from '@/utils/webAddresses';

import {readLink, type Link} from './linkState';
import {matchPath} from './matchPath';
import {navigateTo, openLinkInReach} from './navigate';
import {ScreenRoutes} from './routes';

export type LinkDestination =
  /** Another website, or a call, a message or a map. */
  | {kind: 'outside'; address: string}
  /** A page of the web shop that has no screen of its own. */
  | {kind: 'page'; address: string}
  /** An unknown path leads to the home screen. */
  | {kind: 'screen'; link: Link; isKnown: boolean};

/** Path segments of the web shop's static pages. */
const PAGE_SEGMENTS = ['pag', 'solutii-finantare'];

const APP_SCHEME = `${buildSettings.APP_SCHEME}:`;

/**
 * Where a link of the backend leads: a web address, a path of the shop with or without its first slash, or an address
 * with the app's scheme. Only the address's parts count, because a foreign address can contain the shop's as text.
 */
export function readShopLink(text: string | null | undefined): LinkDestination | undefined {
  const written = text?.trim();
  if (!written) {
    return undefined;
  }
  // "velmar.example/promo" is no path.
  const withScheme = `https://${written}`;
  const link = isShopAddress(withScheme) ? withScheme : written;
  const isAppLink = link.startsWith(APP_SCHEME);
  const address = isAppLink
    ? readAddress(getPathURL(link.slice(APP_SCHEME.length).replace(/^\/+/, '')))
    : readAddress(link, `${buildSettings.BASE_URL}/`);
  if (!address) {
    return undefined;
  }
  if (!isShopPage(address)) {
    return {kind: 'outside', address: address.href};
  }
  const {pathname, search, hash} = address;
  if (pathname.split('/').some(segment => PAGE_SEGMENTS.includes(segment))) {
    return {kind: 'page', address: getPathURL(pathname + search + hash)};
  }
  const target = readLink(pathname + search);
  return target && {kind: 'screen', link: target, isKnown: matchPath(pathname)?.target.pattern !== '*'};
}

/** The web shop's pages have the shop's name as their title. */
export const pageTitle = () => capitalizeFirstLetter((buildSettings.WEBSITE_CODE ?? '').toLowerCase());

export function openDestination(destination: LinkDestination) {
  switch (destination.kind) {
    case 'outside':
      void openAddress(destination.address);
      break;
    case 'page':
      navigateTo(ScreenRoutes.StaticPageScreen, {title: pageTitle(), url: destination.address});
      break;
    case 'screen':
      openLinkInReach(destination.link);
  }
}

/** Opens a link that the backend sent: of a banner, a campaign, a brand's page, a notification or a category. */
export function openShopLink(link: string | null | undefined) {
  const destination = readShopLink(link);
  if (destination) {
    openDestination(destination);
  }
}
