import type {ProductListItem} from '@/models/catalogue';

const PREORDER = 3;

/** A record that lists offers is judged by its main offer alone, one without offers by its own stock. */
export const getIsPreorder = (
  product: Partial<Pick<ProductListItem, 'offers' | 'mainOffer' | 'stock_status'>>,
): boolean =>
  'offers' in product
    ? product.mainOffer !== undefined && product.offers?.[product.mainOffer]?.stock?.status === PREORDER
    : product.stock_status === PREORDER;
