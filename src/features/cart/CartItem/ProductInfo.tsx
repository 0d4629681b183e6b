import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {VMImage} from '@/components/VMImage/VMImage';
import {MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME} from '@/constants/constants';
import {brandWord} from '@/i18n/editionWords';
import type {CartLine} from '@/models/cart';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {themeStyles} from '@/theme/palettes';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getImagePath} from '@/utils/images';

import {getProductSKUForResealed, isProductResealed, productIsGiftCard} from '../lineKinds';
import {stockCode} from '../stockCode';
import {ProductTag} from './ProductTag';
import {StockLabel} from './StockLabel';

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

/** Picture and name of what a line holds. A press opens the product's page. */
export function ProductInfo({
  product,
  isBundle = false,
  showInStock = true,
  summaryModal = false,
}: ProductInfoProps) {
  const {colors, roles} = useTheme();
  const navigation = useAppNavigation();
  const isGiftCard = productIsGiftCard(product);
  const reasons = isProductResealed(product) && resealedReasons(product);
  const name = isGiftCard
    ? `Card cadou ${brandWord} ${product.additional_data?.gift_card?.value} lei`
    : product.name;

  const content = (
    <>
      {isGiftCard && <VMIcon name={iconsNames.giftcard} resizeMode="contain" customStyles={styles.picture} />}
      {!isGiftCard && !!product.image && (
        <View>
          <View style={styles.ground}>
            <VMImage
              source={{uri: getImagePath(product.image)}}
              resizeMode="contain"
              width={90}
              style={styles.picture}
            />
          </View>
          {isBundle && product.quantity > 1 && (
            <View style={[styles.count, {backgroundColor: colors.primaryColor}]}>
              <Text variant="captionLabel" style={styles.countText}>
                {product.quantity}x
              </Text>
            </View>
          )}
        </View>
      )}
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
        navigation.navigate(ScreenRoutes.Product, {productSKU: getProductSKUForResealed(product)})
      }
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: SMALL_SIZE},
  ground: {overflow: 'hidden', borderRadius: 4, backgroundColor: themeStyles.white},
  picture: {width: 90, height: 90},
  count: {
    position: 'absolute',
    top: -4,
    left: -4,
    minWidth: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
  },
  countText: {color: themeStyles.white},
  texts: {flex: 1, gap: 6},
  reasons: {paddingTop: 6, borderTopWidth: 1},
});
