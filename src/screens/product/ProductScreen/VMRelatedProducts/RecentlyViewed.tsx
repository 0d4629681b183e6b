/*
 * Shows products from the viewing history as a slider of cards. A press goes through
 * useOpenRelated, which reports the click and opens the product, while a tapped heart goes to the
 * guest's login prompt. The caller filters the list and decides whether it is shown at all.
 */
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {historyCardInputs, reportedHistoryEntry} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {useCardWidth} from '@/features/relatedProducts/useCardWidth';
import {t} from '@/i18n';
import type {HistoryProduct} from '@/state/history/types';
import {SMALL_SIZE} from '@/theme/scaling';

import {useOpenRelated} from './useOpenRelated';

/** Name of the list in events. */
export const RECENTLY_VIEWED = 'vizualizate recent';
const CARD_HEIGHT = 200;

interface RecentlyViewedProps {
  /**
   * The sku serves as the key of a card, so it must not occur twice.
   */
  products: readonly HistoryProduct[];
  compare: (product: {sku: string}) => void;
}

export function RecentlyViewed({products, compare}: RecentlyViewedProps) {
  const width = useCardWidth();
  // 'home' replaces the default place, matching the place under which VMRelatedProducts reports
  // this list.
  const open = useOpenRelated(RECENTLY_VIEWED, 'home');
  const askGuest = useGuestFavorite('error', t('misc:login'));
  // The card gets its index from zero, but the click is reported from one: the first card has
  // index 0 and reports 1.
  return (
    <VMSlider
      title={t('product:historyProducts')}
      data={products}
      keyExtractor={({sku}) => sku}
      render={({item, index}) => (
        <ProductCard
          {...historyCardInputs(item)}
          index={index}
          category={RECENTLY_VIEWED}
          containerStyle={{width, height: CARD_HEIGHT, marginLeft: SMALL_SIZE}}
          toggleFavorite={askGuest}
          compare={() => compare(item)}
          onPress={() => open(reportedHistoryEntry(item), index + 1)}
        />
      )}
    />
  );
}
