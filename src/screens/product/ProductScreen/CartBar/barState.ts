import {StockStatusEnum} from '@/constants/enums';

type BarInput = {
  stockStatus: number;
  /** A choice on the page is missing or invalid. */
  disabled: boolean;
  reservationAvailability: boolean;
  displayResealedButton: boolean;
};

const NOT_DELIVERED: readonly number[] = [StockStatusEnum.outOfStock, StockStatusEnum.inSomeStores];

/** Whether the product can be added, and whether its open-box units are offered instead. */
export function barState({stockStatus, disabled, reservationAvailability, displayResealedButton}: BarInput) {
  const isUnavailable = disabled || (NOT_DELIVERED.includes(stockStatus) && !reservationAvailability);
  return {
    isUnavailable,
    leadsToResealed: isUnavailable && displayResealedButton && !reservationAvailability,
  };
}
