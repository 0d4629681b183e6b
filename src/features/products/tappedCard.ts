import type {CardProps} from './cardParts/cardProps';

let tapped: CardProps | undefined;

/** Kept for the product page, which shows what the card knows until it has loaded the product. */
export const rememberTappedCard = (card: CardProps) => {
  tapped = card;
};

export const tappedCard = (sku: string): CardProps | undefined =>
  tapped?.productSKU === sku && !tapped.resealed ? tapped : undefined;
