import type {RouteParams} from '@/navigation/routeParams';
import {isValidURL, leadsToShop} from '@/utils/webAddresses';

const ORIGIN = /^(?:\w+:)?\/\/[^/?#]*/;
const PROMOTION = /(^|\/)promo\//;

/** The path of a shop address. Other links are returned unchanged. */
export const formatStaticUrl = (link: string): string =>
  isValidURL(link) && leadsToShop(link) ? link.replace(ORIGIN, '') : link;

/** The campaign and its levels, "black-friday/tv" of "/promo/black-friday/tv". */
export function getPromoUrl(path: string): string | undefined {
  const [withoutQuery] = path.split(/[?#]/);
  return PROMOTION.test(withoutQuery) ? withoutQuery.replace(PROMOTION, '') : undefined;
}

export const splitPromoUrl = (path: string): string[] => path.split('/');

/** The parameters of the campaign screen; undefined for other paths. */
export function promotionParams(path: string): RouteParams['PromotionsScreen'] {
  const [promoSlug, promoLevel, promoSecLevel] = splitPromoUrl(getPromoUrl(path) ?? '');
  return promoSlug
    ? {promoSlug, promoLevel: promoLevel || undefined, promoSecLevel: promoSecLevel || undefined}
    : undefined;
}
