import {StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {formatPriceText} from '@/utils/prices';

import {CostRow} from './CostRow';
import {ShippingRows} from './ShippingRows';
import {TotalRow} from './TotalRow';
import {getVendorTotal} from '../model/vendorTotals';

/** What one seller's part of the cart costs, where there are several sellers. */
export function CartSubTotal({sellerId}: {sellerId: number}) {
  const costs = getVendorTotal(useSelector(getCartInfoState), sellerId);
  const {subtotal, shippingTaxes, shippingTaxesDetails, paymentTax, discountTotals = 0, totals} = costs;
  if (!subtotal) {
    return null;
  }
  const deposits = costs.sgrTaxes?.details?.filter(({seller_id}) => seller_id === sellerId);

  return (
    <CardFrame style={styles.card}>
      <CostRow label={t('basket:checkout:productsCost')} amount={subtotal} />
      {shippingTaxes && (
        <ShippingRows charges={shippingTaxesDetails?.length ? shippingTaxesDetails : shippingTaxes} />
      )}
      {deposits?.map(({name, value}) => (
        <CostRow key={name} label={name} amount={value} />
      ))}
      {Boolean(paymentTax) && <CostRow label={t('basket:checkout:paymentTax')} amount={paymentTax} />}
      {discountTotals > 0 && (
        <CostRow isText label="Discount" amount={`-${formatPriceText(discountTotals)}`} tone="error" />
      )}
      <TotalRow label={t('basket:checkout:subtotal')}>
        <Text variant="title" testID="Cart/SellerTotal">
          {formatPriceText(totals)}
        </Text>
      </TotalRow>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
});
