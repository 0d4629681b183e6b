import {StockStatusEnum} from '@/constants/enums';

type BarInput = {
  stockStatus: number;
  /** Something on the page keeps the product from the cart. */
  disabled: boolean;
  reservationAvailability: boolean;
  displayResealedButton: boolean;
};

const NOT_DELIVERED: readonly number[] = [StockStatusEnum.outOfStock, StockStatusEnum.inSomeStores];

/** Whether the product can be bought here, and whether its open-box units are offered in its place. */
export function barState({stockStatus, disabled, reservationAvailability, displayResealedButton}: BarInput) {
  const isUnavailable = disabled || (NOT_DELIVERED.includes(stockStatus) && !reservationAvailability);
  return {
    isUnavailable,
    leadsToResealed: isUnavailable && displayResealedButton && !reservationAvailability,
  };
}
