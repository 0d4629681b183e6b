import {StyleSheet, View} from 'react-native';

import {opacityByStock} from '@/components/labels/stock';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {isProductResealed} from '@/features/cart/model/lineKinds';
import {priceOfPieces} from '@/features/cart/model/linePrice';
import type {SellerSectionEntry} from '@/features/cart/older/sellerSections';
import {stepQuantity} from '@/features/cart/changes/quantity';
import {Stepper} from '@/features/cart/Quantity/Stepper';
import {StockLabel} from '@/features/cart/CartItem/StockLabel';
import {stockCode} from '@/features/cart/model/stockCode';
import {t} from '@/i18n';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface BasketQuantityProps {
  entry: SellerSectionEntry;
  /** Takes the place of the last step down. */
  onDelete: () => void;
}

/** How many there are of a line or a promo pack, and what they cost together. */
export function BasketQuantity({entry: {promo, item}, onDelete}: BasketQuantityProps) {
  const {seller_id, quantity, base_price, selling_price} = item;
  const line = promo ? undefined : item;
  const stock = stockCode(item);
  const counted = promo ? {sku: '', seller_id, bundleId: item.id} : {sku: item.sku, seller_id};
  const step = (by: 1 | -1) => void stepQuantity(counted, by);

  return (
    <View style={[styles.row, opacityByStock(stock)]}>
      {!line?.additional_data?.zivuzer && (
        <View style={styles.pieces}>
          {promo && <StockLabel showSoldOut stock={stock} />}
          <Stepper
            testID="Cart"
            onDecrease={stock === 0 ? undefined : quantity > 1 ? () => step(-1) : onDelete}
            onIncrease={stock === 0 ? undefined : () => step(1)}
          >
            <Text variant="label" testID="Cart/Quantity" style={styles.number}>
              {quantity} buc
            </Text>
          </Stepper>
        </View>
      )}
      <View style={styles.price}>
        {promo && <Text variant="captionLabel">{t('product:totalPricePromoPack')}</Text>}
        <ProductPrice
          sellingPrice={line?.total ?? priceOfPieces(selling_price, quantity)}
          basePrice={priceOfPieces(base_price, quantity)}
          resealed={isProductResealed(line)}
          withResealedNewPrice={false}
          testID="Cart/LinePrice"
          style={styles.amounts}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: SMALL_SIZE,
  },
  pieces: {gap: 6},
  number: {minWidth: 60, textAlign: 'center'},
  price: {marginLeft: 'auto', alignItems: 'flex-end'},
  amounts: {flexGrow: 0, flexBasis: 'auto', alignItems: 'flex-end'},
});
