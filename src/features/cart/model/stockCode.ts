import type {CartLine} from '@/models/cart';

/** The stock of a line, in the codes that the stock labels know. */
export const stockCode = ({disabled, pre_order}: Pick<CartLine, 'disabled' | 'pre_order'>): 0 | 1 | 3 =>
  disabled ? 0 : pre_order ? 3 : 1;
