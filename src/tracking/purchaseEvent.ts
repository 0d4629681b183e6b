import {Services} from '@/gateway/services/Services';
import type {PlacedOrder} from '@/models/payments';
import type {Store} from '@/models/stores';

import {describeLines} from './cartItems';
import type {CommonEventParams} from './commonEventParams';
import {CURRENCY_CODE_PARAM_VALUE, MOBILE_APP_AFFILIATION_PARAM_VALUE} from './eventNames';
import {isTrackingAllowed} from './isTrackingAllowed';
import {readAmount, sumAmounts} from './itemDescription';
import {withoutFailing} from './reportEvent';
import {purchaseShippingLabel} from './shippingLabels';

const VAT_PERCENT = 19;

const METHODS_WITH_A_STORE = ['reservation', 'ship_to_store'];

const sumTaxes = (taxes: {value: number}[] | undefined): number =>
  sumAmounts((taxes ?? []).map(tax => readAmount(tax.value)));

function describeStore(order: PlacedOrder, stores: Store[]) {
  if (!METHODS_WITH_A_STORE.includes(order.shipping_method)) {
    return {store_id: 'online', store_name: 'online'};
  }
  const storeId = String(order.shipping_address?.store_location_id);
  const store = stores.find(({erp_id}) => String(erp_id) === storeId);
  return {store_id: store?.erp_id, store_name: store?.name};
}

function describePurchase(order: PlacedOrder, stores: Store[]) {
  const total = readAmount(order.total);
  return {
    ...describeStore(order, stores),
    currency: CURRENCY_CODE_PARAM_VALUE,
    ...(order.coupons && {coupon: order.coupons}),
    total_discount: order.discount_value,
    payment_type: order.payment_method?.payment_title,
    shipping_tier: purchaseShippingLabel(order.shipping_method),
    transaction_id: order.increment_id ?? '',
    value: total,
    affiliation: MOBILE_APP_AFFILIATION_PARAM_VALUE,
    shipping: sumTaxes(order.shipping_taxes),
    tax: Math.round((total * VAT_PERCENT * 100) / (100 + VAT_PERCENT)) / 100,
    items: describeLines(order.items),
    other_tax: sumAmounts([
      sumTaxes(order.sgr_taxes),
      sumTaxes(order.payment_method?.additional_data?.payment_tax),
    ]),
  };
}

export function setFirebaseOrderComplete(
  order: PlacedOrder,
  common?: CommonEventParams,
  stores: Store[] | null = [],
) {
  if (isTrackingAllowed()) {
    withoutFailing(() => {
      Services.analyticsService.logPurchase({...common, ...describePurchase(order, stores ?? [])});
    });
  }
}
