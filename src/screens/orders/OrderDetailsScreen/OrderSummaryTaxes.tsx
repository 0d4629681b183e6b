import {CostRow} from '@/features/cart/totals/CostRow';
import {ShippingRows} from '@/features/cart/totals/ShippingRows';
import {TotalRow} from '@/features/cart/totals/TotalRow';
import {t} from '@/i18n';
import type {Order} from '@/models/orders';
import {Text} from '@/theme/Text';
import {displayLocalCurrencyName, formatPriceText} from '@/utils/prices';

import {countText, DiscountRow} from './OrderCosts';
import {getOrderPaymentTax, getOrderTotalProductsNo} from './orderTotals';
import {TitledCard} from './TitledCard';

/** What the whole order costs. */
export function OrderSummaryTaxes({order}: {order: Order}) {
  const {split_shipping, sgr_taxes} = order.additional_data ?? {};
  const paymentTax = getOrderPaymentTax(order);

  return (
    <TitledCard title={t('basket:checkout:taxesSummary')}>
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
      <TotalRow label={t('basket:checkout:costTotal')} note={countText(getOrderTotalProductsNo(order))}>
        <Text variant="title" tone="primary" testID="Order/Total">
          {formatPriceText(order.grand_total)}
        </Text>
      </TotalRow>
    </TitledCard>
  );
}
