/*
 * Shows one list of recommended products as a slider of cards, or nothing for an empty list. The
 * source names the list both on the cards and in the click events, so the two stay in step.
 */
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {productCardInputs} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {useCardWidth} from '@/features/relatedProducts/useCardWidth';
import {t} from '@/i18n';
import type {ProductListItem} from '@/models/catalogue';
import {SMALL_SIZE} from '@/theme/scaling';

import {useOpenRelated} from './useOpenRelated';

interface RelatedSliderProps {
  title: string;
  /** Name of the list in events. */
  source: string;
  products: readonly ProductListItem[];
  compare: (product: {sku: string}) => void;
}

/**
 * A stock status of 0 alone isn't enough: with pickup_is_in_stock at 1 the card stays enabled. A
 * missing status doesn't count as sold out either.
 */
const isSoldOut = ({stock_status, pickup_is_in_stock}: ProductListItem) =>
  stock_status === 0 && pickup_is_in_stock !== 1;

/** One list of recommendations. */
export function RelatedSlider({title, source, products, compare}: RelatedSliderProps) {
  const width = useCardWidth();
  const open = useOpenRelated(source);
  const askGuest = useGuestFavorite('error', t('misc:login'));
  // Comes after the hooks, because React needs them to run in the same order even when the list is
  // empty or fills later.
  if (products.length === 0) {
    return null;
  }
  // The labels follow the spread inputs and so override theirs.
  return (
    <VMSlider
      title={title}
      data={products}
      keyExtractor={({sku}) => sku}
      render={({item, index}) => (
        <ProductCard
          {...productCardInputs(item)}
          index={index}
          labels={item.labels ?? item.label_actions_serialized}
          category={source}
          disabled={isSoldOut(item)}
          containerStyle={{width, marginLeft: SMALL_SIZE}}
          toggleFavorite={askGuest}
          compare={() => compare(item)}
          onPress={() => open(item, index)}
        />
      )}
    />
  );
}
