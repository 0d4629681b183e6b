import {StockStatusEnum} from '@/constants/enums';
import type {ProductListItem} from '@/models/catalogue';

/** Checks the main offer's stock, or the product's own stock when there are no offers. */
export const getIsPreorder = (
  product: Partial<Pick<ProductListItem, 'offers' | 'mainOffer' | 'stock_status'>>,
): boolean =>
  'offers' in product
    ? product.mainOffer !== undefined &&
      product.offers?.[product.mainOffer]?.stock?.status === StockStatusEnum.preorder
    : product.stock_status === StockStatusEnum.preorder;
