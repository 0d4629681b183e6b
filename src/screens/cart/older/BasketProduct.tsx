/*
 * Draws the product of a cart line as a link with picture, name, stock and further facts, and
 * beside it an optional delete button. It is used for ordinary lines and for products within a
 * pack, which differ in the stock label and the counting of pieces. It changes nothing itself:
 * deleting is left to the onDelete it is given.
 */
import {StyleSheet, View} from 'react-native';

import {opacityByStock} from '@/components/labels/stock';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME} from '@/constants/constants';
import {LinePicture} from '@/features/cart/CartItem/LinePicture';
import {ProductTag} from '@/features/cart/CartItem/ProductTag';
import {StockLabel} from '@/features/cart/CartItem/StockLabel';
import {isProductResealed, productIsGiftCard} from '@/features/cart/model/lineKinds';
import {stockCode} from '@/features/cart/model/stockCode';
import {ProductLink} from '@/features/cart/older/ProductLink';
import type {CartLine} from '@/models/cart';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {lineFacts} from './lineFacts';

interface BasketProductProps {
  line: CartLine;
  /** One of the products of a promo pack. */
  isInPack?: boolean;
  /** Without it there is no delete button. */
  onDelete?: () => void;
}

/**
 * Donations and top-ups show no stock label. A donation is recognised by "donatie" anywhere in the
 * sku, in upper or lower case, so "DONATIE" matches; a top-up by its zivuzer entry.
 */
const saysStock = ({sku, additional_data}: CartLine) => !/donatie/i.test(sku) && !additional_data?.zivuzer;

/** The product of a cart line, with a button that deletes the line. */
export function BasketProduct({line, isInPack = false, onDelete}: BasketProductProps) {
  const {colors} = useTheme();
  const isGiftCard = productIsGiftCard(line);
  const value = line.additional_data?.gift_card?.value;
  // A gift card is named by its value, so 100 gives a name ending in "100 lei". Without a value
  // the name is empty even if the line has one: no name is drawn, and the delete button's label
  // falls back to "produsul".
  const name = isGiftCard ? value && `Card cadou Velmar ${value} lei` : line.name;

  // The delete button stands outside ProductLink, so pressing it does not also open the product.
  // Within a pack the stock label is left out, though the stock code still sets the opacity of the
  // picture and texts.
  return (
    <View style={styles.row}>
      <View style={styles.product}>
        <ProductLink showsResealedOffers line={line}>
          <View style={[styles.row, opacityByStock(stockCode(line))]}>
            <LinePicture line={line} isGiftCard={isGiftCard} countsPieces={isInPack} />
            <View style={styles.texts}>
              {isProductResealed(line) && <ProductTag product={line} />}
              {!!name && (
                <Text variant="label" numberOfLines={MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME}>
                  {name}
                </Text>
              )}
              {!isInPack && saysStock(line) && (
                <StockLabel showSoldOut showInStock={false} stock={stockCode(line)} />
              )}
              {lineFacts(line).map(([label, fact]) => (
                <Text key={label} variant="body" tone="muted" numberOfLines={3}>
                  {label}: <Text variant="label">{fact}</Text>
                </Text>
              ))}
            </View>
          </View>
        </ProductLink>
      </View>
      {onDelete && (
        <Touchable
          label={`Sterge ${name || 'produsul'} din cos`}
          testID="removeElement"
          style={styles.delete}
          onPress={onDelete}
        >
          <VMIconFont name="delete" size={20} color={colors.primaryColor} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The delete button is 44 wide and high around an icon of 20, which leaves (44 - 20) / 2 = 12 on
 * each side. The margins of -12 cancel this at the top and right, so the icon lines up with the
 * row's corner while the area to press stays large.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: SMALL_SIZE},
  product: {flex: 1},
  texts: {flex: 1, gap: 6},
  delete: {
    width: 44,
    height: 44,
    marginTop: -12,
    marginRight: -12,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
