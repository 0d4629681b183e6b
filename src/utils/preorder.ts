import type {ProductListItem} from '@/models/catalogue';

const PREORDER = 3;

/** Checks the main offer's stock, or the product's own stock when there are no offers. */
export const getIsPreorder = (
  product: Partial<Pick<ProductListItem, 'offers' | 'mainOffer' | 'stock_status'>>,
): boolean =>
  'offers' in product
    ? product.mainOffer !== undefined && product.offers?.[product.mainOffer]?.stock?.status === PREORDER
    : product.stock_status === PREORDER;
