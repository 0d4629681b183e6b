/*
 * Puts up to three bottom sheets over a campaign: the sort options, the category tree and the
 * filters of one category. The parent opens the first two through `openSheet`, while the filter
 * sheet is steered from here by `isChoosing` and `chosen`. A press in the tree either opens the
 * category and closes the tree, or, when the category has filters, raises the filter sheet with
 * `openSheet` left as it was. Confirmed groups go to `applyFilters` of the page, then `onFiltered`
 * runs, then both sheets are closed.
 */
import {useState} from 'react';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SortSheetContent} from '@/components/SortSheetContent/SortSheetContent';
import {promotionsSortingOptions, type SortingOption} from '@/constants/sorting';
import {t} from '@/i18n';
import type {PromotionCategory} from '@/models/promotions';

import {withoutTicks} from './campaignFilters';
import {FiltersCategory} from './FiltersCategory';
import {openOffer} from './openOffer';
import type {CampaignFilters, OpenedCampaign} from './useCampaign';
import {VMPromotionsCategories} from './VMPromotionsCategories';

interface CampaignSheetsProps {
  page: OpenedCampaign;
  openSheet: 'sort' | 'categories' | undefined;
  sorting: SortingOption;
  onSortChange: (option: SortingOption) => void;
  onOpenCategory: (category: PromotionCategory, parents: readonly string[]) => void;
  onFiltered: () => void;
  onClose: () => void;
}

/** The sheets of a campaign: its order, and its categories with the filters of one of them. */
export function CampaignSheets({
  page: {campaign, tree, category, filters, applyFilters, forgetFilters},
  openSheet,
  sorting,
  onSortChange,
  onOpenCategory,
  onFiltered,
  onClose,
}: CampaignSheetsProps) {
  // Kept apart from `chosen` so that the sheet can be told to go down while its content is still
  // drawn.
  const [isChoosing, setIsChoosing] = useState(false);
  /** The category whose filters are being chosen. It stays until their sheet has moved down. */
  const [chosen, setChosen] = useState<CampaignFilters>();
  // Leaves `chosen` set, and does not touch `openSheet`, so cancelling the filters leads back to
  // the category tree.
  const closeFilters = () => setIsChoosing(false);
  const closeAll = () => {
    closeFilters();
    onClose();
  };

  const pressCategory = (pressed: PromotionCategory, parents: readonly string[]) => {
    if (pressed.filters?.length && campaign) {
      // Reopening the category that is filtered now brings back its ticks; another category starts
      // with none.
      const isFiltered = filters?.category.id === pressed.id;
      // `levels` is the slug path from the campaign down: for campaign `a`, parents `['b', 'c']`
      // and pressed `d` it is `['a', 'b', 'c', 'd']`.
      setChosen({
        category: pressed,
        levels: [campaign.slug, ...parents, pressed.slug],
        groups: isFiltered ? filters.groups : withoutTicks(pressed.filters),
      });
      setIsChoosing(true);
    } else {
      onOpenCategory(pressed, parents);
      onClose();
    }
  };

  return (
    <>
      <BottomModal white visible={openSheet === 'sort'} onClose={onClose}>
        <SortSheetContent
          title={t('components:sort')}
          options={promotionsSortingOptions}
          currentSelection={sorting}
          onSortChange={option => {
            onSortChange(option);
            onClose();
          }}
        />
      </BottomModal>
      <BottomModal white visible={openSheet === 'categories'} onClose={onClose}>
        <VMPromotionsCategories
          tree={tree}
          currentCategory={category}
          onOpen={pressCategory}
          onClose={onClose}
        />
      </BottomModal>
      <BottomModal
        white
        visible={isChoosing}
        onClose={() => {
          closeFilters();
          // Unmounts `FiltersCategory`, which reads its initial groups on mounting, so the next
          // choice starts from its own groups.
          setChosen(undefined);
        }}
      >
        {chosen && (
          <FiltersCategory
            category={chosen.category}
            initialGroups={chosen.groups}
            onApply={groups => {
              applyFilters({...chosen, groups});
              onFiltered();
              closeAll();
            }}
            onCancel={closeFilters}
            onOpenFullOffer={link => {
              // When `openOffer` gives a falsy result, the sheet and the filters stay as they are.
              if (openOffer(link)) {
                forgetFilters();
                closeAll();
              }
            }}
          />
        )}
      </BottomModal>
    </>
  );
}
