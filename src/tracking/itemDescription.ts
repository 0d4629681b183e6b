/*
 * Turns raw product fields into the texts and amounts that analytics items share, with defaults
 * for missing input.
 */
import type {Num} from '@/models/common';
import {getStockText, LAST_ON_DISPLAY} from '@/utils/stock';

const LONGEST_NAME = 99;

export const shortenName = (name: string | null | undefined): string => (name ?? '').slice(0, LONGEST_NAME);

/**
 * Amounts may be text: "100.00" gives 100. Null, undefined and unreadable text give 0.
 */
export const readAmount = (amount: Num | null | undefined): number => Number(amount) || 0;

/**
 * Rounding to two decimals removes floating-point remainders: 0.1 + 0.2 gives 0.3.
 */
export const sumAmounts = (amounts: number[]): number =>
  Math.round(amounts.reduce((sum, amount) => sum + amount, 0) * 100) / 100;

export function describeCategories(breadcrumbs: {name: string}[] | undefined) {
  // Levels after the third are dropped.
  const [first, second, third] = breadcrumbs ?? [];
  return {
    item_category: first?.name ?? '',
    item_category2: second?.name ?? '',
    item_category3: third?.name ?? '',
  };
}

interface StockRecord {
  stock_status?: number;
  pickup_is_in_stock?: number;
  stock_type?: number;
}

/** Events contain that it is a pre-order, but not the date. */
export const describeStock = (product: StockRecord, isResealed: boolean): string =>
  getStockText(
    product.stock_status,
    product.pickup_is_in_stock,
    undefined,
    isResealed,
    product.stock_type === LAST_ON_DISPLAY,
  );
