import {StyleSheet, View} from 'react-native';

import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {PackFrame} from '@/features/cart/CartBundleItem/PackFrame';
import {t} from '@/i18n';
import type {CartBundle, CartLine} from '@/models/cart';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {SummaryProductInfo} from './SummaryProductInfo';

interface CartSummaryBundleItemProps {
  cartItems: CartLine[];
  pack: CartBundle;
}

/** Products that are bought together, at one price. */
export function CartSummaryBundleItem({cartItems, pack}: CartSummaryBundleItemProps) {
  const {roles} = useTheme();
  return (
    <PackFrame
      products={cartItems}
      renderProduct={product => <SummaryProductInfo hidePrice product={product} />}
    >
      <View style={[styles.price, {borderTopColor: roles.divider}]}>
        <Text variant="label" style={styles.label}>
          {t('product:totalPricePromoPack')}
        </Text>
        <ProductPrice sellingPrice={pack.selling_price} basePrice={pack.base_price} style={styles.amount} />
      </View>
    </PackFrame>
  );
}

const styles = StyleSheet.create({
  price: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE,
    paddingVertical: DEFAULT_SIZE,
    borderTopWidth: 1,
  },
  label: {flex: 1},
  amount: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto'},
});
