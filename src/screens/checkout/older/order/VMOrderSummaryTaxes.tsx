import {CostRow} from '@/features/cart/totals/CostRow';
import {paymentFee} from '@/features/cart/totals/paymentFee';
import {TotalsCard} from '@/features/cart/totals/TotalsCard';
import {t} from '@/i18n';
import type {Cart} from '@/models/cart';
import {formatShippingDate} from '@/utils/formatShippingDate';
import {displayLocalCurrencyName, formatPriceText} from '@/utils/prices';

const BasketSummaryTestIds = {
  ProductsCost: 'SummaryCosts/ProductsCost',
  DeliveryCost: 'SummaryCosts/DeliveryCost',
  FreeDeliveryCost: 'SummaryCosts/FreeDeliveryCost',
  OtherCost: 'SummaryCosts/OtherCost',
  TotalCosts: 'SummaryCosts/TotalCosts',
  TotalDiscounts: 'SummartyCosts/TotalDiscounts',
  DeliveryEstimate: 'SummaryDelivery/DeliveryEstimate',
} as const;

/** "12.50 lei" */
const plainAmount = (amount: number) => `${Number(amount).toFixed(2)} ${displayLocalCurrencyName(amount)}`;

/** The order's costs and its delivery estimate. */
export function VMOrderSummaryTaxes({cart}: {cart: Cart}) {
  const {sub_total, shipping_taxes = [], sgr_taxes, discount_value = 0, planned_shipping, total} = cart;
  const deposit = sgr_taxes?.total;
  const fee = paymentFee(cart);
  const {delivery_date, estimated_delivery} = planned_shipping ?? {};

  return (
    <TotalsCard
      title={t('basket:checkout:taxesSummary')}
      total={total}
      testID="SummaryCosts"
      totalTestID={BasketSummaryTestIds.TotalCosts}
    >
      <CostRow
        label={t('basket:checkout:costProducts')}
        amount={sub_total}
        testID={BasketSummaryTestIds.ProductsCost}
      />
      {shipping_taxes.length === 0 && (
        <CostRow
          isText
          label={t('basket:checkout:costTransport')}
          amount={t('basket:checkout:freeShipping')}
          tone="success"
          testID={BasketSummaryTestIds.FreeDeliveryCost}
        />
      )}
      {shipping_taxes.map(({name, value}, position) => (
        <CostRow
          isText
          key={position}
          label={name}
          amount={plainAmount(value)}
          testID={BasketSummaryTestIds.DeliveryCost}
        />
      ))}
      {deposit && (
        <CostRow
          isText
          label={deposit.name}
          amount={plainAmount(deposit.total)}
          testID={BasketSummaryTestIds.DeliveryCost}
        />
      )}
      {discount_value > 0 && (
        <CostRow
          isText
          label={t('basket:checkout:voucher')}
          amount={`- ${formatPriceText(discount_value)}`}
          testID={BasketSummaryTestIds.TotalDiscounts}
        />
      )}
      {fee > 0 && (
        <CostRow
          label={t('basket:checkout:paymentTax')}
          amount={fee}
          testID={BasketSummaryTestIds.OtherCost}
        />
      )}
      {(delivery_date || estimated_delivery) && (
        <CostRow
          isText
          label={
            delivery_date
              ? t('basket:checkout:plannedShippingEstimation')
              : t('basket:checkout:shippingEstimate')
          }
          amount={
            delivery_date
              ? formatShippingDate(delivery_date)
              : `${estimated_delivery} ${t('basket:checkout:workingDays')}`
          }
          testID={BasketSummaryTestIds.DeliveryEstimate}
        />
      )}
    </TotalsCard>
  );
}
