import {StackActions} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME} from '@/constants/constants';
import {brandWord} from '@/i18n/editionWords';
import type {CartLine} from '@/models/cart';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {LinePicture} from './LinePicture';
import {ProductTag} from './ProductTag';
import {StockLabel} from './StockLabel';
import {getProductSKUForResealed, isProductResealed, productIsGiftCard} from '../model/lineKinds';
import {stockCode} from '../model/stockCode';

interface ProductInfoProps {
  product: CartLine;
  /** One of the products of a promo pack. */
  isBundle?: boolean;
  showInStock?: boolean;
  /** In a sheet, where a press opens nothing. */
  summaryModal?: boolean;
}

const resealedReasons = ({additional_data}: CartLine): string => {
  const reasons = additional_data?.resealed_reasons;
  return Array.isArray(reasons) ? reasons.join('. ') : typeof reasons === 'string' ? reasons : '';
};

/** Picture and name of a line's product. A press opens the product page. */
export function ProductInfo({
  product,
  isBundle = false,
  showInStock = true,
  summaryModal = false,
}: ProductInfoProps) {
  const {roles} = useTheme();
  const navigation = useAppNavigation();
  const isGiftCard = productIsGiftCard(product);
  const reasons = isProductResealed(product) && resealedReasons(product);
  const name = isGiftCard
    ? `Card cadou ${brandWord} ${product.additional_data?.gift_card?.value} lei`
    : product.name;

  const content = (
    <>
      <LinePicture line={product} isGiftCard={isGiftCard} countsPieces={isBundle} />
      <View style={styles.texts}>
        <ProductTag product={product} />
        <Text variant="label" numberOfLines={MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME}>
          {name}
        </Text>
        {!!reasons && (
          <Text variant="caption" tone="muted" style={[styles.reasons, {borderTopColor: roles.divider}]}>
            {reasons}
          </Text>
        )}
        {!isBundle && (
          <StockLabel
            stock={stockCode(product)}
            preorderReleaseDate={product.preorder_release_date}
            showInStock={showInStock}
          />
        )}
      </View>
    </>
  );

  return isGiftCard || summaryModal ? (
    <View style={styles.row}>{content}</View>
  ) : (
    <Touchable
      role="link"
      ignoresDoubleTap
      testID="Cart/Product"
      activeOpacity={1}
      style={styles.row}
      onPress={() =>
        // The sheet of an addition may lie over another product's page, which `navigate` would replace.
        navigation.dispatch(
          StackActions.push(ScreenRoutes.Product, {productSKU: getProductSKUForResealed(product)}),
        )
      }
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: SMALL_SIZE},
  texts: {flex: 1, gap: 6},
  reasons: {paddingTop: 6, borderTopWidth: 1},
});
