import {StyleSheet, View} from 'react-native';

import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import type {CartLine} from '@/models/cart';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {TradeIn} from './TradeIn';
import {LinePicture} from '../CartItem/LinePicture';
import {ProductTag} from '../CartItem/ProductTag';
import {ExtraServiceCard} from '../ExtraServices/ExtraServiceCard';
import {isProductResealed, productIsGiftCard} from '../model/lineKinds';
import {priceOfPieces} from '../model/priceOfPieces';
import {tellsNewPrice} from '../model/tellsNewPrice';

interface SummaryProductInfoProps {
  product: CartLine;
  hidePrice?: boolean;
  /** For an open-box unit: also shows what the product costs new. */
  withNewPrice?: boolean;
}

/** A line's product with its services. */
export function SummaryProductInfo({
  product,
  hidePrice = false,
  withNewPrice = false,
}: SummaryProductInfoProps) {
  const {name, quantity, base_price, total, discount_type, child_items = []} = product;
  const isResealed = isProductResealed(product);
  return (
    <View style={styles.parts}>
      <View style={styles.row}>
        <LinePicture
          line={product}
          isGiftCard={productIsGiftCard(product)}
          size={65}
          testID="SummaryProduct/Image"
        />
        <View style={styles.texts}>
          {isResealed && (
            <View testID="SummaryProduct/ResealedLabel">
              <ProductTag product={product} />
            </View>
          )}
          <Text variant="label" numberOfLines={2} testID="SummaryProduct/Name">
            {name}
          </Text>
          <View style={styles.amounts}>
            <Text variant="body" testID="SummaryProduct/Qty">
              x{quantity} buc.
            </Text>
            {!hidePrice && (
              <ProductPrice
                sellingPrice={total}
                basePrice={priceOfPieces(base_price, quantity)}
                discountType={discount_type}
                resealed={isResealed}
                withResealedNewPrice={withNewPrice && tellsNewPrice(product)}
                testID="SummaryProduct/Price"
                style={styles.price}
              />
            )}
          </View>
        </View>
      </View>
      {child_items
        .filter(({additional_data}) => !additional_data?.afm)
        .map(service => (
          <ExtraServiceCard key={service.sku} extraService={service} />
        ))}
      {child_items
        .filter(({category}) => category === 'buyback')
        .map(voucher => (
          <TradeIn key={voucher.sku} voucher={voucher} productName={name} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  parts: {gap: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  texts: {flex: 1, gap: 6},
  amounts: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: SMALL_SIZE},
  price: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto', alignItems: 'flex-end'},
});
