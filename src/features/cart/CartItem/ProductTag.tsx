import type {CartLine} from '@/models/cart';
import {LAST_ON_DISPLAY} from '@/utils/stock';

import {LineTag} from './LineTag';
import {isProductResealed, productIsFoundation} from '../model/lineKinds';

const isDeliveredElectronically = (line: CartLine) =>
  Boolean(line.virtual) &&
  line.additional_data?.original_product_type === 'virtual' &&
  !productIsFoundation(line);

/** The tag of a special line, such as an open-box unit. A line has at most one. */
export function ProductTag({product}: {product: CartLine}) {
  if (isProductResealed(product)) {
    return <LineTag kind="resealed" />;
  }
  if (isDeliveredElectronically(product)) {
    return <LineTag kind="electronic" />;
  }
  return product.stock_type === LAST_ON_DISPLAY ? <LineTag kind="lastInStore" /> : null;
}
