import {isValidURL} from '@/utils/webAddresses';

/**
 * The brand to whose page a banner of the strip of brands leads: "brandx" of "/shop/brandx/tv" and of
 * "promo/shop/brandx". Complete web addresses are links like any other.
 */
export function brandOfLink(link: string): string | undefined {
  const [path] = link.split(/[?#]/);
  const segments = path.split('/').filter(Boolean);
  if (isValidURL(link) || !segments.slice(0, -1).includes('shop')) {
    return undefined;
  }
  return segments[0] === 'shop' ? segments[1] : segments.at(-1);
}
