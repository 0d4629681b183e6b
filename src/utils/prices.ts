import type {Num} from '@/models/common';

type Amount = Num | null | undefined;

/** An amount in lei as whole bani, so that amounts can be compared; NaN for anything that is no amount. */
export const toBani = (amount: Amount): number => {
  if (amount === null || amount === undefined || amount === '') {
    return NaN;
  }
  // 1.005 * 100 is 100.49999999999999: the product is cut to the digits that a double can hold before it is rounded.
  return Math.round(Number((Number(amount) * 100).toPrecision(15)));
};

/** Whole part of a price, "1.299" of 1299.5; empty for anything that is no amount. */
export const formatIntegralPart = (amount: Amount): string => {
  const bani = toBani(amount);
  if (!Number.isFinite(bani)) {
    return '';
  }
  const lei = String(Math.floor(Math.abs(bani) / 100)).replace(/\B(?=(\d{3})+$)/g, '.');
  return bani < 0 ? `-${lei}` : lei;
};

/** Decimals of a price, "50" of 1299.5; empty for anything that is no amount. */
export const formatFractionalPart = (amount: Amount): string => {
  const bani = toBani(amount);
  return Number.isFinite(bani) ? String(Math.abs(bani) % 100).padStart(2, '0') : '';
};

/** "1.299,50" of 1299.5, without the currency; empty for anything that is no amount. */
export const formatProductPrice = (amount: Amount): string => {
  const integralPart = formatIntegralPart(amount);
  return integralPart && `${integralPart},${formatFractionalPart(amount)}`;
};

/** The word that follows an amount; without an amount, the currency's name. */
export const displayLocalCurrencyName = (amount?: Amount): string => (toBani(amount) === 100 ? 'leu' : 'lei');

/** "1.299,50 lei" of 1299.5; empty for anything that is no amount. */
export const formatPriceText = (amount: Amount): string => {
  const price = formatProductPrice(amount);
  return price && `${price} ${displayLocalCurrencyName(amount)}`;
};
