import {CostRow} from '@/features/cart/totals/CostRow';
import {ShippingRows} from '@/features/cart/totals/ShippingRows';
import {TotalsCard} from '@/features/cart/totals/TotalsCard';
import {t} from '@/i18n';
import type {Order} from '@/models/orders';
import {displayLocalCurrencyName} from '@/utils/prices';

import {countText, DiscountRow} from './OrderCosts';
import {getOrderPaymentTax, getOrderTotalProductsNo} from './orderTotals';

/** What the whole order costs. */
export function OrderSummaryTaxes({order}: {order: Order}) {
  const {split_shipping, sgr_taxes} = order.additional_data ?? {};
  const paymentTax = getOrderPaymentTax(order);

  return (
    <TotalsCard
      title={t('basket:checkout:taxesSummary')}
      total={order.grand_total}
      note={countText(getOrderTotalProductsNo(order))}
      testID="Order/Summary"
      totalTestID="Order/Total"
    >
      <CostRow label={t('myAccount:myOrders:orderDetails:productsCost')} amount={order.subtotal} />
      <ShippingRows charges={split_shipping?.map(({name, shipping_amount: value}) => ({name, value}))} />
      {sgr_taxes?.details?.map(({name, value, shipping_amount}, position) => (
        <CostRow key={position} label={name} amount={shipping_amount || value} />
      ))}
      {paymentTax !== 0 && (
        <CostRow
          isText
          label={t('myAccount:myOrders:orderDetails:paymentTax')}
          amount={`${paymentTax.toFixed(2)} ${displayLocalCurrencyName(paymentTax)}`}
        />
      )}
      <DiscountRow amount={order.discount_amount} />
    </TotalsCard>
  );
}
