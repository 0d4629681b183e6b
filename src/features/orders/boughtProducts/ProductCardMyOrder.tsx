import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {CardRows} from '@/components/CardInfo/CardRows';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {Touchable} from '@/components/Touchable/Touchable';
import {GIFT_CARD_SKU} from '@/constants/constants';
import {LinePicture} from '@/features/cart/CartItem/LinePicture';
import {LineTag} from '@/features/cart/CartItem/LineTag';
import {StarPicker} from '@/features/reviews/form/StarPicker';
import {t} from '@/i18n';
import type {OrderItem} from '@/models/orders';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {catalogueSku} from '@/utils/catalogueSku';
import {formatPriceText} from '@/utils/prices';

import {CopyableNumber} from '../CopyableNumber';
import {ExpandButton} from '../ExpandButton';
import type {Stars} from './useProductReview';

const MAX_NAME_LINES = 3;
const STAR_SIZE = 32;

interface ProductCardMyOrderProps {
  product: OrderItem;
  /** Open the review form. While they are pending, their place is kept, so that nothing moves when they come. */
  stars?: Stars;
  /** The customer agreed to take the piece on display. */
  showExposedProductNotice?: boolean;
}

function nameOf({product_name, product_sku, additional_data}: OrderItem): string {
  const value = product_sku === GIFT_CARD_SKU && additional_data.gift_card?.value;
  return value ? `${product_name} ${value} lei` : product_name;
}

/** A bought product. */
export function ProductCardMyOrder({
  product,
  stars,
  showExposedProductNotice = false,
}: ProductCardMyOrderProps) {
  const {roles} = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const {product_sku, product_name, price, qty_ordered, row_total, additional_data} = product;
  const isGiftCard = product_sku === GIFT_CARD_SKU;
  const name = nameOf(product);
  const lineAbove = [styles.part, styles.lineAbove, {borderTopColor: roles.divider}];

  return (
    <CardFrame>
      <View style={[styles.part, styles.row]}>
        <Touchable
          ignoresDoubleTap
          disabled={isGiftCard}
          testID={`Order/Product/${product_sku}`}
          style={[styles.row, styles.product]}
          onPress={() =>
            navigateTo(ScreenRoutes.Product, {
              productSKU: catalogueSku(product_sku, additional_data.resealed_code),
              productName: product_name,
            })
          }
        >
          <LinePicture
            line={{image: additional_data.image_url ?? '', quantity: qty_ordered}}
            isGiftCard={isGiftCard}
            size={48}
          />
          <View style={styles.texts}>
            {!!additional_data.resealed_code && <LineTag kind="resealed" />}
            {!!additional_data.is_reserve_last_on_shelf && showExposedProductNotice && (
              <LineTag kind="lastInStore" />
            )}
            <Text variant="label" numberOfLines={MAX_NAME_LINES}>
              {name}
            </Text>
          </View>
        </Touchable>
        <ExpandButton isOpen={isOpen} name={name} onPress={() => setIsOpen(!isOpen)} />
      </View>
      {isOpen && (
        <View style={lineAbove}>
          <View style={styles.code}>
            <Text variant="body">{t('myAccount:myOrders:orderDetails:sku')}</Text>
            <CopyableNumber name="codul">{product_sku}</CopyableNumber>
          </View>
          <CardRows
            details={[
              {label: t('myAccount:twoXDifference:price'), info: formatPriceText(price)},
              {label: t('myAccount:twoXDifference:quantity'), info: qty_ordered},
              {label: t('myAccount:twoXDifference:subTotal'), info: formatPriceText(row_total)},
            ]}
          />
        </View>
      )}
      {stars && (
        <View style={[lineAbove, styles.rating]}>
          <Text variant="body" numberOfLines={1}>
            {t('myAccount:myReviews:rateProduct')}
          </Text>
          {stars === 'pending' ? (
            <SkeletonContent isOnSurface isLoading layout={[{width: 6 * STAR_SIZE, height: STAR_SIZE}]} />
          ) : (
            <StarPicker rating={0} size={STAR_SIZE} label={`Nota pentru ${name}`} onChange={stars} />
          )}
        </View>
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  part: {gap: SMALL_SIZE, paddingVertical: DEFAULT_SIZE, paddingHorizontal: SMALL_SIZE},
  lineAbove: {borderTopWidth: 1},
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  product: {flex: 1},
  texts: {flex: 1, gap: SMALL_SIZE / 2},
  code: {flexDirection: 'row', justifyContent: 'space-between', gap: SMALL_SIZE},
  rating: {alignItems: 'center'},
});
