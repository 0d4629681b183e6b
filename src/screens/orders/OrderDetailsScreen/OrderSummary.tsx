import {StyleSheet} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CostRow} from '@/features/cart/totals/CostRow';
import {TotalRow} from '@/features/cart/totals/TotalRow';
import {t} from '@/i18n';
import type {Order, Suborder} from '@/models/orders';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {formatPriceText} from '@/utils/prices';

import {countText, DiscountRow} from './OrderCosts';
import {getDiscountAmount, getTotalProductsNo} from './orderTotals';

interface OrderSummaryProps {
  suborder: Suborder;
  /** The seller's part of the transport. */
  shippingTaxes: NonNullable<NonNullable<Order['additional_data']>['split_shipping']>;
}

/** What one seller's part of an order costs. */
export function OrderSummary({suborder, shippingTaxes}: OrderSummaryProps) {
  return (
    <CardFrame style={styles.card}>
      <CostRow label={t('myAccount:myOrders:orderDetails:productsCost')} amount={suborder.subtotal} />
      {!!suborder.payment_tax && (
        <CostRow label={t('myAccount:myOrders:orderDetails:paymentTax')} amount={suborder.payment_tax} />
      )}
      {shippingTaxes.map(({name, shipping_amount}, position) => (
        <CostRow key={position} label={name} amount={shipping_amount} />
      ))}
      <DiscountRow amount={getDiscountAmount(suborder)} />
      <TotalRow
        label={t('myAccount:myOrders:orderDetails:subtotalPrice')}
        note={countText(getTotalProductsNo(suborder))}
      >
        <Text variant="title">{formatPriceText(suborder.grand_total)}</Text>
      </TotalRow>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
});
