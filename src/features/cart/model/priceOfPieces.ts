import type {Num} from '@/models/common';
import {toBani} from '@/utils/prices';

/** The price of several pieces without floating-point errors: 3 × 19.99 is 59.97. */
export function priceOfPieces(price: Num | null | undefined, quantity: number): number | undefined {
  const bani = toBani(price) * quantity;
  return Number.isFinite(bani) ? Math.round(bani) / 100 : undefined;
}
