import {isKeldaEdition} from '@/config/buildSettings';

/** The plus is greyed from here on. Only the main edition stops there. */
export const USUAL_LIMIT = 20;

export const isAllowedQuantity = (quantity: number, isUnlimited = isKeldaEdition): boolean =>
  quantity > 0 && (isUnlimited || quantity <= USUAL_LIMIT);

/** The quantity that a text stands for; undefined for one that is no quantity. A comma counts as a point. */
export function readQuantity(text: string): number | undefined {
  const quantity = text.trim() === '' ? NaN : Number(text.replace(',', '.'));
  return Number.isFinite(quantity) && isAllowedQuantity(quantity) ? quantity : undefined;
}
