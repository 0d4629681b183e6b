import {useState} from 'react';

import {INACTIVE_CAMPAIGN_STATUSCODE} from '@/constants/constants';
import {useRequest} from '@/features/requests/useRequest';
import {hasStatus} from '@/gateway/hasStatus';
import type {PromotionCategory, PromotionFilterGroup} from '@/models/promotions';
import {retrievePromotion} from '@/state/promotion/retrievePromotion';

import {type CampaignPlace, categoryAt, filteredPlace, getCampaignUrl, placeOf} from './campaignPlace';

/** The filters that the shopper applied last. They count while their category is shown. */
export interface CampaignFilters {
  category: PromotionCategory;
  levels: string[];
  groups: readonly PromotionFilterGroup[];
}

/** A campaign, the part of it that is shown, and the ways to the others. */
export function useCampaign(opened: CampaignPlace) {
  const [start] = useState(opened);
  const [place, setPlace] = useState(start);
  const [filters, setFilters] = useState<CampaignFilters>();
  const path = getCampaignUrl(place);
  const {data, error, isLoading, hasFailed, reload} = useRequest(
    ['campaign', path],
    async () => (await retrievePromotion(path)).data,
    {isPublic: true},
  );
  // What all its categories share stays on the screen while another one is loading.
  const [latest, setLatest] = useState(data);
  if (data && data !== latest) {
    setLatest(data);
  }
  const tree = latest?.tree ?? [];
  const isFiltered = place.query.startsWith('?');
  const hasEnded = hasStatus(error, INACTIVE_CAMPAIGN_STATUSCODE);

  return {
    place,
    campaign: latest?.campaign ?? undefined,
    tree,
    /** The one that was asked for, also while it is loading and after a failure. */
    category: data?.category ?? categoryAt(tree, place) ?? latest?.category ?? undefined,
    products: hasEnded ? undefined : data?.products,
    isLoading,
    hasEnded: hasEnded || data?.campaign === null,
    hasFailed: hasFailed && !hasEnded,
    reload,
    filters,
    isFiltered,
    openCategory: (levels: string[]) => setPlace(placeOf(levels)),
    applyFilters: (applied: CampaignFilters) => {
      setFilters(applied);
      setPlace(filteredPlace(place, applied.levels, applied.groups));
    },
    forgetFilters: () => {
      setFilters(undefined);
      if (isFiltered) {
        setPlace(placeOf(place.levels));
      }
    },
    /** The page shows what it was opened with. */
    isAtStart: place === start,
    goToStart: () => setPlace(start),
  };
}

export type OpenedCampaign = ReturnType<typeof useCampaign>;
