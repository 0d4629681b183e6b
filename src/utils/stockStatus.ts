import {PickupStockEnum} from '@/constants/enums';

interface StockCircumstances {
  stock?: number;
  pickup?: number;
  /** "2025-11-05 00:00:00"; without it a pre-order is named without a day. */
  preorderDate?: string | null;
  isResealed?: boolean;
  /** The last unit in stock is the one on display. */
  isExposed?: boolean;
}

function preorderStatus(preorderDate: string | null | undefined): string {
  const [day] = (preorderDate ?? '').split(' ');
  return day === '' ? 'precomanda' : `din ${day.split('-').reverse().join('.')}`;
}

/** How shoppers and reports read a stock code. */
export function stockStatus({
  stock,
  pickup,
  preorderDate,
  isResealed,
  isExposed,
}: StockCircumstances): string {
  if (isResealed) {
    return 'resigilat';
  }
  switch (stock) {
    case 0:
      return pickup === PickupStockEnum.pickupAvailable ? 'expus in magazin' : 'stoc epuizat';
    case 1:
      return isExposed ? 'expus in magazin' : 'in stoc';
    case 2:
      return 'in stoc furnizor';
    case 3:
      return preorderStatus(preorderDate);
    case 4:
      return 'expus in magazin';
    default:
      return 'N/A';
  }
}
