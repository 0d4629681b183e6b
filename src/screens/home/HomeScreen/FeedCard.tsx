/*
 * Draws a product from a feed as a card of fixed height, with the width taken from the home sizes.
 * Keeping the height constant lines the cards up in a row whatever their content.
 */
import {productCardInputs} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import type {ProductListItem} from '@/models/catalogue';
import {SMALL_SIZE} from '@/theme/scaling';

import {useHomeSizes} from './homeSizes';

const FEED_CARD_HEIGHT = 315;

interface FeedCardProps {
  product: ProductListItem;
  openItemDisabled?: boolean;
  onPress: () => void;
}

/**
 * The product's inputs are spread first, so the size and press handler given here win over any of
 * the same name.
 */
export function FeedCard({product, openItemDisabled, onPress}: FeedCardProps) {
  const {cardWidth} = useHomeSizes();
  return (
    <ProductCard
      {...productCardInputs(product)}
      containerStyle={{width: cardWidth, height: FEED_CARD_HEIGHT, marginLeft: SMALL_SIZE}}
      openItemDisabled={openItemDisabled}
      onPress={onPress}
    />
  );
}
