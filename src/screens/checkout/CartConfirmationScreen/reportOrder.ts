import {Services} from '@/gateway/services/Services';
import type {Customer} from '@/models/customer';
import type {PlacedOrder} from '@/models/payments';
import {socialSdk} from '@/platform/socialSdk';
import {appStorage} from '@/platform/storage';
import {CURRENCY_CODE_PARAM_VALUE} from '@/tracking/eventNames';

/** The number of the order that was reported last. */
const KEY = 'reportedOrder';

/**
 * Reports the customer. The purchase event was already sent when the order was placed. Does nothing when the browser's
 * Forward button or a reload shows an order again.
 */
export function reportOrder(order: PlacedOrder, customer: Customer | undefined) {
  const {billing_address: billing, items, increment_id, total} = order;
  if (appStorage.getString(KEY) === increment_id) {
    return;
  }
  appStorage.set(KEY, increment_id);
  void Services.analyticsService.logEvent('EnhancedPurchase', {
    first_name: customer?.first_name || order.first_name || '',
    last_name: customer?.last_name || order.last_name || '',
    email: customer?.email || order.email || '',
    phone: customer?.telephone || billing?.telephone || '',
    street_address: billing?.street ?? '',
    user_postalcode: billing?.zip_code ?? '',
    user_city: billing?.city ?? '',
    user_region: billing?.region ?? '',
    user_country: 'Romania',
  });
  socialSdk.logPurchase(total, CURRENCY_CODE_PARAM_VALUE, {
    content_ids: items.map(({sku}) => String(sku)),
    contents: items.map(({sku, quantity}) => ({id: String(sku), quantity})),
    content_type: 'product',
    num_items: items.length,
    order_id: increment_id,
  });
}
