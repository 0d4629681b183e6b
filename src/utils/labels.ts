import type {Num} from '@/models/common';

import {asText} from './lenient';
import {toBani} from './prices';

/** Values of an order's `status`, which are the texts that the customer sees. After-sales requests have numbers. */
export enum orderStatuses {
  registered = 'Comanda inregistrata',
  pending_payment = 'Plata in asteptare',
  processing = 'Comanda inregistrata',
  manually_confirm = 'Comanda inregistrata',
  partially_confirmed = 'Comanda inregistrata',
  fully_confirmed = 'Comanda inregistrata',
  delivered = 'Comanda confirmata',
  completed = 'Comanda livrata',
  canceled = 'Comanda anulata',
  on_hold = 'Comanda in asteptare',
  preorder_new = 'Comanda inregistrata',
  preorder_confirmed = 'Comanda inregistrata',
  preorder_released = 'Comanda inregistrata',
  requestRegistered = 0,
  requestProcessing = 1,
  requestApproved = 2,
  requestRejected = 3,
}

const REQUEST_LABELS: Readonly<Record<number, string | undefined>> = {
  [orderStatuses.requestRegistered]: 'Cerere inregistrata',
  [orderStatuses.requestProcessing]: 'Cerere in procesare',
  [orderStatuses.requestApproved]: 'Cerere aprobata',
  [orderStatuses.requestRejected]: 'Cerere respinsa',
};

export const generateRequestStatus = (state: number): string => REQUEST_LABELS[state] ?? '';

/** Text of the discount badge, "-50 lei" or "-20%"; empty for invalid prices. */
export const calculateDiscount = (
  discountType: string | null | undefined,
  basePrice: Num,
  sellingPrice: Num,
): string => {
  const base = toBani(basePrice);
  const discount = base - toBani(sellingPrice);
  if (discountType === 'fixed') {
    return Number.isFinite(discount) ? `-${Math.round(discount / 100)} lei` : '';
  }
  // Adds 0.1, because rounded prices can result in 19.99% instead of 20%.
  const percent = Math.trunc((discount / base) * 100 + 0.1);
  return Number.isFinite(percent) ? `-${percent}%` : '';
};

/** Formats 12.5 as "12.50". Returns other numbers unchanged. */
export const addDecimal = (value: number): number | string =>
  /\.\d$/.test(String(value)) ? `${value}0` : value;

/** The initials of a name, at most two. */
export const getShortName = (name: string | null | undefined): string =>
  asText(name)
    .split(' ')
    .filter(Boolean)
    .slice(0, 2)
    .map(word => [...word][0].toUpperCase())
    .join('');
