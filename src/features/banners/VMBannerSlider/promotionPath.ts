import type {RouteParams} from '@/navigation/routeParams';
import {isValidURL, leadsToShop} from '@/utils/webAddresses';

const ORIGIN = /^(?:\w+:)?\/\/[^/?#]*/;
const PROMOTION = /(^|\/)promo\//;

/** The path of a shop address. Any other link stays as it is. */
export const formatStaticUrl = (link: string): string =>
  isValidURL(link) && leadsToShop(link) ? link.replace(ORIGIN, '') : link;

/** The campaign and its levels in a path, such as "black-friday/tv"; nothing for another path. */
export function getPromoUrl(path: string): string | undefined {
  const [withoutQuery] = path.split(/[?#]/);
  return PROMOTION.test(withoutQuery) ? withoutQuery.replace(PROMOTION, '') : undefined;
}

export const splitPromoUrl = (path: string): string[] => path.split('/');

/** What the campaign page has to open for a path; nothing when the path names no campaign. */
export function promotionParams(path: string): RouteParams['PromotionsScreen'] {
  const [promoSlug, promoLevel, promoSecLevel] = splitPromoUrl(getPromoUrl(path) ?? '');
  return promoSlug
    ? {promoSlug, promoLevel: promoLevel || undefined, promoSecLevel: promoSecLevel || undefined}
    : undefined;
}
