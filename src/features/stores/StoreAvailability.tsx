/*
 * Draws the stock line in green when storeStock reports plenty and in orange otherwise, or nothing
 * when it returns no stock.
 */
import {themeStyles} from '@/theme/palettes';

import {StockLine} from './StockLine';
import {storeStock} from './storeStock';

/** The stock label of a store's card. */
export function StoreAvailability({storeQuantity}: {storeQuantity: number | undefined}) {
  const stock = storeStock(storeQuantity);
  return stock ? (
    <StockLine text={stock.text} color={stock.isPlenty ? themeStyles.green : themeStyles.orange} />
  ) : null;
}
