import {PickupStockEnum, StockStatusEnum} from '@/constants/enums';

import {formatWrittenDay} from './formatDate';

const ON_DISPLAY = 'expus in magazin';
export const UNKNOWN_STOCK = 'N/A';

/** The `stock_type` of products whose last unit is the one on display. */
export const LAST_ON_DISPLAY = 4;

const stockText = (
  stock: number | null | undefined,
  pickup: number | undefined,
  exposed: boolean,
): string => {
  switch (stock) {
    case StockStatusEnum.outOfStock:
      return pickup === PickupStockEnum.pickupAvailable ? ON_DISPLAY : 'stoc epuizat';
    case 1:
      return exposed ? ON_DISPLAY : 'in stoc';
    case 2:
      return 'in stoc furnizor';
    case StockStatusEnum.preorder:
      return 'precomanda';
    case StockStatusEnum.inSomeStores:
      return ON_DISPLAY;
    default:
      return UNKNOWN_STOCK;
  }
};

/**
 * The stock text of a product. `exposed`: only the unit on display in a store is left. Pre-orders show their release
 * date, unless `plainPreorder` is set.
 */
export const getStockText = (
  stock: number | null | undefined,
  pickup?: number,
  preorderDate?: string | null,
  resealed = false,
  exposed = false,
  plainPreorder = false,
): string => {
  if (resealed) {
    return 'resigilat';
  }
  return stock === StockStatusEnum.preorder && preorderDate && !plainPreorder
    ? `din ${formatWrittenDay(preorderDate)}`
    : stockText(stock, pickup, exposed);
};
