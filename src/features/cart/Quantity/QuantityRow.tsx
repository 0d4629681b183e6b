import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {StockLabel} from '../CartItem/StockLabel';
import {isProductResealed} from '../model/lineKinds';
import {priceOfPieces} from '../model/priceOfPieces';
import {stockCode} from '../model/stockCode';
import {tellsNewPrice} from '../model/tellsNewPrice';

export type CountedItem = Pick<CartLine, 'base_price' | 'selling_price' | 'quantity'> &
  Partial<Pick<CartLine, 'disabled' | 'pre_order' | 'discount_type' | 'additional_data'>>;

interface QuantityRowProps {
  product: CountedItem;
  /** A whole promo pack. */
  isPack: boolean;
  /** The price of all pieces, if it isn't the quantity times the price of one. */
  total?: number;
  showSoldOut?: boolean;
  /** For an open-box unit: also shows what the product costs new. */
  withNewPrice?: boolean;
  /** How many there are. Top-ups come one at a time. */
  children: ReactNode;
}

/** The number of pieces beside what they cost together. */
export function QuantityRow({
  product,
  isPack,
  total,
  showSoldOut,
  withNewPrice = false,
  children,
}: QuantityRowProps) {
  const {quantity = 0, base_price, selling_price, discount_type, additional_data} = product;
  return (
    <View style={styles.row}>
      {!additional_data?.zivuzer && (
        <View style={styles.pieces}>
          {isPack && <StockLabel showSoldOut={showSoldOut} stock={stockCode(product)} />}
          {children}
        </View>
      )}
      <View style={styles.price}>
        {isPack && <Text variant="captionLabel">{t('product:totalPricePromoPack')}</Text>}
        <ProductPrice
          sellingPrice={total ?? priceOfPieces(selling_price, quantity)}
          basePrice={priceOfPieces(base_price, quantity)}
          discountType={discount_type ?? 'percentage'}
          resealed={isProductResealed(product)}
          withResealedNewPrice={withNewPrice && tellsNewPrice(product)}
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
  price: {marginLeft: 'auto', alignItems: 'flex-end'},
  amounts: {flexGrow: 0, flexBasis: 'auto', alignItems: 'flex-end'},
});
