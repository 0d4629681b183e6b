import {type LinkDestination, readShopLink} from '@/navigation/openShopLink';
import {getPathURL} from '@/utils/webAddresses';

/**
 * Where a banner of the home page leads. What the app has no screen for opens as a page of the web shop: links to
 * unknown pages usually lead to the home page, where a press would do nothing.
 */
export function readBannerLink(link: string | undefined): LinkDestination | undefined {
  const destination = readShopLink(link);
  return destination?.kind === 'screen' && !destination.isKnown
    ? {kind: 'page', address: getPathURL(destination.link.path)}
    : destination;
}
