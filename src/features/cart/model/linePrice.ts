import type {Num} from '@/models/common';
import {toBani} from '@/utils/prices';

/** The price of several pieces, without the crumbs of a product of fractions: three of 19.99 are 59.97. */
export function priceOfPieces(price: Num | null | undefined, quantity: number): number | undefined {
  const bani = toBani(price) * quantity;
  return Number.isFinite(bani) ? Math.round(bani) / 100 : undefined;
}
