import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CardFrame} from '@/components/Card/CardFrame';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {t} from '@/i18n';
import {getCartInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {SummaryRows} from './SummaryRows';

/** What the whole cart costs, and of what that is made up. */
export function SummaryTaxes() {
  const {roles} = useTheme();
  const {cart} = useSelector(getCartInfoState);

  return (
    <View testID="Cart/Summary">
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        Sumar comanda
      </Text>
      <CardFrame style={styles.card}>
        <SummaryRows />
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
