import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {formatPriceText} from '@/utils/prices';

import {getVendorTotal} from '../model/vendorTotals';
import {CostRow} from '../totals/CostRow';
import {TotalRow} from '../totals/TotalRow';

/** The costs of one seller's goods. Where charges of all sellers are combined, only the subtotal is shown. */
export function BasketCostCard({sellerId}: {sellerId: number}) {
  const cartInfo = useSelector(getCartInfoState);
  const costs = getVendorTotal(cartInfo, sellerId);
  const {subtotal, totals, paymentTax = 0, discountTotals = 0} = costs;
  if (cartInfo.cart?.mktp_combined_taxes) {
    return (
      <CardFrame style={styles.card}>
        <CostRow label={t('basket:checkout:subtotal')} amount={subtotal} />
      </CardFrame>
    );
  }
  const deposits = costs.sgrTaxes?.details?.filter(({seller_id}) => seller_id === sellerId);
  const charges = [...(costs.shippingTaxes ?? []), ...(deposits ?? [])];

  return (
    <CardFrame style={styles.card}>
      <CostRow label={t('basket:checkout:productsCost')} amount={subtotal} />
      {charges.map(({name, value}, position) => (
        <CostRow key={position} label={`${name}:`} amount={value} />
      ))}
      {paymentTax > 0 && <CostRow label={`${t('basket:checkout:paymentTax')}:`} amount={paymentTax} />}
      {discountTotals > 0 && (
        <CostRow isText label="Discount" amount={`- ${formatPriceText(discountTotals)}`} />
      )}
      <TotalRow label={t('basket:checkout:subtotal')}>
        <Text variant="title">{formatPriceText(totals)}</Text>
      </TotalRow>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
});
