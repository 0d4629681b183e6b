import {isKeldaEdition} from '@/config/buildSettings';

/** The maximum quantity. Only enforced in the main edition. */
export const USUAL_LIMIT = 20;

export const isAllowedQuantity = (quantity: number, isUnlimited = isKeldaEdition): boolean =>
  quantity > 0 && (isUnlimited || quantity <= USUAL_LIMIT);

/** Parses a quantity; undefined for invalid input. Accepts a decimal comma. */
export function readQuantity(text: string): number | undefined {
  const quantity = text.trim() === '' ? NaN : Number(text.replace(',', '.'));
  return Number.isFinite(quantity) && isAllowedQuantity(quantity) ? quantity : undefined;
}
