import {StyleSheet, View} from 'react-native';

import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import type {Id} from '@/models/common';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {StockLabel} from '../CartItem/StockLabel';
import {isProductResealed} from '../model/lineKinds';
import {priceOfPieces} from '../model/linePrice';
import {setQuantity, stepQuantity} from '../changes/quantity';
import {stockCode} from '../model/stockCode';
import {QuantitySelector} from './QuantitySelector';

export type CountedItem = Pick<CartLine, 'sku' | 'seller_id' | 'base_price' | 'selling_price' | 'quantity'> &
  Partial<Pick<CartLine, 'disabled' | 'pre_order' | 'discount_type' | 'additional_data'>>;

interface QuantityProps {
  product: CountedItem;
  /** Given for a whole promo pack. */
  bundleId?: Id;
  /** One of the products of a promo pack, which has a price only. */
  isBundle?: boolean;
  showInputSelector?: boolean;
}

/** How many pieces there are of a line, and what they cost together. */
export function Quantity({product, bundleId, isBundle = false, showInputSelector}: QuantityProps) {
  const {sku, seller_id, quantity = 0, base_price, selling_price, discount_type, additional_data} = product;
  const isPack = bundleId !== undefined;
  const item = {sku, seller_id, bundleId};

  return (
    <View style={styles.row}>
      {!additional_data?.zivuzer && (
        <View style={styles.pieces}>
          {isPack && <StockLabel stock={stockCode(product)} />}
          {!isBundle && (
            <QuantitySelector
              quantity={quantity}
              isSoldOut={stockCode(product) === 0}
              showInputSelector={showInputSelector}
              onStep={step => void stepQuantity(item, step)}
              onType={typed => void setQuantity(item, typed)}
            />
          )}
        </View>
      )}
      <View style={styles.price}>
        {isPack && <Text variant="captionLabel">{t('product:totalPricePromoPack')}</Text>}
        <ProductPrice
          sellingPrice={priceOfPieces(selling_price, quantity)}
          basePrice={priceOfPieces(base_price, quantity)}
          discountType={discount_type ?? 'percentage'}
          resealed={isProductResealed(product)}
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
  price: {marginLeft: 'auto', alignItems: 'flex-end'},
  amounts: {flexGrow: 0, flexBasis: 'auto', alignItems: 'flex-end'},
});
