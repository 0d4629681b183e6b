import {CURRENCY_CODE_PARAM_VALUE} from './eventNames';

/** The social network's parameters for one piece of a product. */
export const socialProductEvent = (sku: string, value: unknown) => ({
  content_ids: [sku],
  contents: [{id: sku, quantity: 1}],
  content_type: 'product',
  value,
  currency: CURRENCY_CODE_PARAM_VALUE,
});
