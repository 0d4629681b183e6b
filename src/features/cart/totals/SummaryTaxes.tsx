import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatPriceText} from '@/utils/prices';

import {CostRow} from './CostRow';
import {paymentFee} from './paymentFee';
import {ShippingRows} from './ShippingRows';

/** What the whole cart costs, and of what that is made up. */
export function SummaryTaxes() {
  const {roles} = useTheme();
  const {cart} = useSelector(getCartInfoState);
  const deposit = cart?.sgr_taxes?.total;
  const fee = paymentFee(cart);
  const discount = cart?.discount_value ?? 0;

  return (
    <View testID="Cart/Summary">
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        Sumar comanda
      </Text>
      <CardFrame style={styles.card}>
        <CostRow label={t('basket:checkout:costProducts')} amount={cart?.sub_total} />
        <ShippingRows charges={cart?.shipping_taxes} />
        {deposit && deposit.total > 0 && <CostRow label={deposit.name} amount={deposit.total} />}
        {fee > 0 && <CostRow label={t('basket:checkout:paymentTax')} amount={fee} />}
        {discount > 0 && (
          <CostRow isText label={t('basket:checkout:voucher')} amount={`-${formatPriceText(discount)}`} />
        )}
        <View accessible style={[styles.total, {borderTopColor: roles.divider}]}>
          <Text variant="heading">{t('basket:checkout:costTotal')}</Text>
          <ProductPrice sellingPrice={cart?.total} testID="Cart/Total" style={styles.amount} />
        </View>
      </CardFrame>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {marginBottom: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: SMALL_SIZE,
    borderTopWidth: 1,
  },
  amount: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto'},
});
