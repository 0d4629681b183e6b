import {pathOf} from '@/gateway/pathOf';
import type {PromotionCategory, PromotionFilterGroup} from '@/models/promotions';
import type {RouteParams} from '@/navigation/routeParams';
import {getFiltersDataForPromotions} from '@/utils/filters';
import {getPageURL} from '@/utils/webAddresses';

/** The part of a campaign that its page shows. */
export interface CampaignPlace {
  /** The campaign's slug and those of a category and its parents. Empty for the current campaign. */
  levels: string[];
  query: string;
  /** The levels of the link to share, which filters leave as it was. */
  sharedLevels: string[];
}

const WITH_PRODUCTS = '/?include_products=1';

/** Below the campaign's top categories the backend sends the products unasked. */
export const placeOf = (levels: string[]): CampaignPlace => ({
  levels,
  query: levels.length > 2 ? '' : WITH_PRODUCTS,
  sharedLevels: levels,
});

export const openedPlace = ({
  promoSlug,
  promoLevel,
  promoSecLevel,
}: NonNullable<RouteParams['PromotionsScreen']> = {}): CampaignPlace => {
  const levels = [promoSlug, promoLevel, promoSecLevel].filter(level => !!level) as string[];
  return {levels, query: WITH_PRODUCTS, sharedLevels: levels};
};

export const filteredPlace = (
  {sharedLevels}: CampaignPlace,
  levels: string[],
  groups: readonly PromotionFilterGroup[],
): CampaignPlace => ({levels, query: `?${getFiltersDataForPromotions(groups).data}`, sharedLevels});

/** The category of a place in the campaign's tree. The campaign's first page is none of them. */
export const categoryAt = (
  tree: readonly PromotionCategory[],
  {levels: [, top, ...deeper]}: CampaignPlace,
): PromotionCategory | undefined =>
  deeper.reduce(
    (parent, level) => parent?.subcategories?.find(({slug}) => slug === level),
    tree.find(({slug}) => slug === top),
  );

const joined = (levels: readonly string[]) => levels.map(level => pathOf`/${level}`).join('');

export const getCampaignUrl = ({levels, query}: CampaignPlace) => `promo/campaign${joined(levels)}${query}`;

export const shareLinkOf = ({sharedLevels}: CampaignPlace) => getPageURL(`/promo${joined(sharedLevels)}`);
