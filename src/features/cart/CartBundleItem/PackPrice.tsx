import {StyleSheet, View} from 'react-native';

import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {t} from '@/i18n';
import type {CartBundle} from '@/models/cart';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {priceOfPieces} from '../model/priceOfPieces';

/** What a promo pack costs, as often as it is bought. */
export function PackPrice({pack: {selling_price, base_price, quantity}}: {pack: CartBundle}) {
  const {roles} = useTheme();
  return (
    <View style={[styles.row, {borderTopColor: roles.divider}]}>
      <Text variant="label" style={styles.label}>
        {t('product:totalPricePromoPack')}
      </Text>
      <ProductPrice
        sellingPrice={priceOfPieces(selling_price, quantity)}
        basePrice={priceOfPieces(base_price, quantity)}
        testID="SummaryBundle/Price"
        style={styles.amount}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingVertical: DEFAULT_SIZE,
    borderTopWidth: 1,
  },
  label: {flex: 1},
  amount: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto'},
});
