import {DONATIE_FUNDATIE_SKU, GIFT_CARD_SKU} from '@/constants/constants';
import type {CartLine} from '@/models/cart';
import {catalogueSku} from '@/utils/catalogueSku';

type Line = Pick<CartLine, 'sku'> & {
  additional_data?: Pick<NonNullable<CartLine['additional_data']>, 'resealed_code' | 'gift_card'>;
};

export const isProductResealed = (line: Omit<Line, 'sku'> | null | undefined): boolean =>
  Boolean(line?.additional_data?.resealed_code);

export const productIsGiftCard = (line: Line): boolean =>
  line.sku === GIFT_CARD_SKU && Boolean(line.additional_data?.gift_card);

/** The donation to the foundation is a line of its own. */
export const productIsFoundation = (line: Pick<Line, 'sku'>): boolean => line.sku === DONATIE_FUNDATIE_SKU;

/** The product of which an open-box line is one unit. */
export const getProductSKUForResealed = ({sku, additional_data}: Line): string =>
  catalogueSku(sku, additional_data?.resealed_code);
