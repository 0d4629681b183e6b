import {StyleSheet, View} from 'react-native';

import {opacityByStock} from '@/components/labels/stock';
import {stepQuantity} from '@/features/cart/changes/quantity';
import {stockCode} from '@/features/cart/model/stockCode';
import type {SellerSectionEntry} from '@/features/cart/older/sellerSections';
import {QuantityRow} from '@/features/cart/Quantity/QuantityRow';
import {Stepper} from '@/features/cart/Quantity/Stepper';
import {Text} from '@/theme/Text';

interface BasketQuantityProps {
  entry: SellerSectionEntry;
  /** Called instead of reducing the quantity to 0. */
  onDelete: () => void;
}

/** How many there are of a line or a promo pack, and what they cost together. */
export function BasketQuantity({entry: {promo, item}, onDelete}: BasketQuantityProps) {
  const {seller_id, quantity} = item;
  const stock = stockCode(item);
  const counted = promo ? {sku: '', seller_id, bundleId: item.id} : {sku: item.sku, seller_id};
  const step = (by: 1 | -1) => void stepQuantity(counted, by, item);

  return (
    <View style={opacityByStock(stock)}>
      <QuantityRow
        showSoldOut
        withNewPrice
        product={item}
        isPack={promo}
        total={promo ? undefined : item.total}
      >
        <Stepper
          testID="Cart"
          onDecrease={stock === 0 ? undefined : quantity > 1 ? () => step(-1) : onDelete}
          onIncrease={stock === 0 ? undefined : () => step(1)}
        >
          <Text variant="label" testID="Cart/Quantity" style={styles.number}>
            {quantity} buc
          </Text>
        </Stepper>
      </QuantityRow>
    </View>
  );
}

const styles = StyleSheet.create({number: {minWidth: 60, textAlign: 'center'}});
