import type {PromotionCategory} from '@/models/promotions';

import {CampaignBanner} from './CampaignBanner';
import {CategoryList} from './CategoryList';
import {FiltersApplied} from './FiltersApplied';
import type {OpenedCampaign} from './useCampaign';

interface CampaignHeaderProps {
  page: OpenedCampaign;
  isOnDark: boolean;
  onOpenCategory: (category: PromotionCategory) => void;
  onFiltered: () => void;
}

/**
 * Scrolls with the campaign's products: its banner, the applied filters and its categories. A campaign without a banner
 * has only the menu below its products.
 */
export function CampaignHeader({page, isOnDark, onOpenCategory, onFiltered}: CampaignHeaderProps) {
  const {campaign, tree, category, filters, place} = page;
  const hasBanner = !!campaign?.properties?.banner3;
  return (
    <>
      <CampaignBanner campaign={campaign} isLoading={page.isLoading} />
      {hasBanner && page.isFiltered && filters && (
        <FiltersApplied
          groups={filters.groups}
          onChange={groups => {
            page.applyFilters({...filters, groups});
            onFiltered();
          }}
        />
      )}
      {hasBanner && tree.length > 1 && (
        <CategoryList
          categories={tree}
          currentCategory={category}
          isOnDark={isOnDark}
          // Pressing the current category again removes its filters.
          onOpen={pressed =>
            pressed === category ? page.openCategory(place.levels) : onOpenCategory(pressed)
          }
        />
      )}
    </>
  );
}
