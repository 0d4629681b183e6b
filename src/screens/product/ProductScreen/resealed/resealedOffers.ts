import type {ResealedOffer} from '@/models/product';
import {toBani} from '@/utils/prices';

/** In bani, for sorting. Offers without a price come last. */
const priceOf = ({price}: ResealedOffer) => toBani(price?.selling_price) || Infinity;

export const cheapestFirst = (offers: readonly ResealedOffer[] | undefined): ResealedOffer[] =>
  [...(offers ?? [])].sort((one, other) => {
    const [price, otherPrice] = [priceOf(one), priceOf(other)];
    // Two offers without a price would differ by `Infinity - Infinity`, which is NaN.
    return price === otherPrice ? 0 : price - otherPrice;
  });

/** The text with the number and the lowest price of open-box offers, which must be sorted by price. */
export function resealedSummary(offers: readonly ResealedOffer[]): string {
  if (offers.length === 0) {
    return '';
  }
  const lowest = offers[0].price?.selling_price;
  const price = lowest ? String(lowest).replace('.', ',') : '';
  if (offers.length === 1) {
    return price ? `Un resigilat la ${price} lei.  ` : 'Un produs resigilat.  ';
  }
  return price
    ? `${offers.length} resigilate, de la ${price} lei.  `
    : `${offers.length} de produse resigilate.  `;
}
