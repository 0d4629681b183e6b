/*
 * Shows one product of a listing as a grid card or a list row. Both get the same props, and the
 * callbacks of the listing are bound here to the product and its index.
 */
import {ListProductCard} from '@/features/products/ListProductCard/ListProductCard';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import type {ProductListItem} from '@/models/catalogue';

import {listedProductInputs} from './listedProductInputs';

interface ListedProductProps {
  product: ProductListItem;
  index: number;
  isGrid: boolean;
  isResealedFilterApplied: boolean;
  /** The listing's name in analytics events. */
  category?: string;
  onPress: (product: ProductListItem, index: number) => void;
  toggleFavorite: () => void;
  compare: (product: ProductListItem) => void;
}

export function ListedProduct({
  product,
  index,
  isGrid,
  isResealedFilterApplied,
  category,
  onPress,
  toggleFavorite,
  compare,
}: ListedProductProps) {
  // Two different components: switching the layout mounts a new card and drops the state of the
  // old one.
  const Card = isGrid ? ProductCard : ListProductCard;
  return (
    <Card
      {...listedProductInputs(product, isResealedFilterApplied)}
      index={index}
      category={category}
      showAddToCart
      containerStyle={fillCell}
      onPress={() => onPress(product, index)}
      toggleFavorite={toggleFavorite}
      compare={() => compare(product)}
    />
  );
}

/**
 * Outside the component, so that each render passes the same object.
 */
const fillCell = {width: '100%'} as const;
