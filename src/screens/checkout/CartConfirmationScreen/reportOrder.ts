import {Services} from '@/gateway/services/Services';
import type {Customer} from '@/models/customer';
import type {PlacedOrder} from '@/models/payments';
import {socialSdk} from '@/platform/socialSdk';
import {CURRENCY_CODE_PARAM_VALUE} from '@/tracking/eventNames';

/** Reports the customer. The purchase event was already sent when the order was placed. */
export function reportOrder(order: PlacedOrder, customer: Customer | undefined) {
  const {billing_address: billing, items, increment_id, total} = order;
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
