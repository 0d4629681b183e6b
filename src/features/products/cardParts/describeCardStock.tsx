/*
 * Picks the stock line of a card from one of two sources: a label that comes ready with the
 * product, or the card's stock fields.
 */
import {
  generateStockIcon,
  generateStockIconLabel,
  generateStockLabel,
  generateStockStyle,
} from '@/components/labels/stock';
import {isKeldaEdition} from '@/config/buildSettings';

import type {CardProps} from './cardProps';

/** Icon and text of a card's stock line. */
export function describeCardStock({
  product,
  stockType,
  pickupAvailable,
  preorderDate,
  resealed,
  last_in_store: lastInStore,
}: CardProps) {
  // False outside that edition. An empty or absent label also leads to the stock fields below.
  const readyText = isKeldaEdition && product?.stock_status_label;
  return readyText
    ? {stockIcon: generateStockIconLabel(readyText), stockStyle: generateStockLabel(readyText)}
    : {
        stockIcon: generateStockIcon(stockType, undefined, pickupAvailable, resealed, lastInStore),
        stockStyle: generateStockStyle(stockType, pickupAvailable, preorderDate, resealed, lastInStore),
      };
}
