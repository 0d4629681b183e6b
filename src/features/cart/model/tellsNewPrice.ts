import type {CartLine} from '@/models/cart';
import {toBani} from '@/utils/prices';

/** Whether an open-box unit's old price is that of a new unit. The backend may also repeat the unit's own price there. */
export const tellsNewPrice = ({base_price, selling_price}: Pick<CartLine, 'base_price' | 'selling_price'>) =>
  toBani(base_price) > toBani(selling_price);
