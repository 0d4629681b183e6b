/*
 * Draws one cart line for the summary: a row with picture, name, number of pieces and price, and
 * below it the line's child items. The children pass through two separate filters, one for extra
 * services and one for trade-ins, whose text also names the new product. Nothing here reads the
 * store; all data comes from the product that is passed in.
 */
import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {VMImage} from '@/components/VMImage/VMImage';
import {MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME} from '@/constants/constants';
import {ProductTag} from '@/features/cart/CartItem/ProductTag';
import {ExtraServiceCard} from '@/features/cart/ExtraServices/ExtraServiceCard';
import {isProductResealed, productIsGiftCard} from '@/features/cart/lineKinds';
import {priceOfPieces} from '@/features/cart/linePrice';
import type {CartLine, CartServiceLine} from '@/models/cart';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getImagePath} from '@/utils/images';

/**
 * Width and height of the product's picture, also for the gift card icon. Trade-in pictures have
 * their own size of 90.
 */
const PICTURE_SIZE = 65;

interface SummaryProductInfoProps {
  product: CartLine;
  /**
   * Leaves out the price only; the number of pieces stays.
   */
  hidePrice?: boolean;
}

/** What a line holds, and what was bought with it. */
export function SummaryProductInfo({product, hidePrice = false}: SummaryProductInfoProps) {
  // The default lets both filters below run on a line whose child_items is undefined. It doesn't
  // replace null.
  const {name, quantity, base_price, total, discount_type, child_items = []} = product;
  const isResealed = isProductResealed(product);
  // total is passed on as it is, while base_price first goes through priceOfPieces with the
  // quantity, so a change to either must keep the two comparable. The filters for children are
  // independent, one going by additional_data.afm and the other by category: a buyback with afm
  // set appears only as a trade-in, and another child with afm set isn't drawn.
  return (
    <View style={styles.parts}>
      <View style={styles.row}>
        <ProductPicture product={product} />
        <View style={styles.texts}>
          {isResealed && <ProductTag product={product} />}
          <Text variant="label" numberOfLines={MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME}>
            {name}
          </Text>
          <View style={styles.amounts}>
            <Text variant="body">x{quantity} buc.</Text>
            {!hidePrice && (
              <ProductPrice
                sellingPrice={total}
                basePrice={priceOfPieces(base_price, quantity)}
                discountType={discount_type}
                resealed={isResealed}
                withResealedNewPrice={false}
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

/**
 * The gift card check comes first, so a gift card gets the icon even if it has an image. Another
 * product without an image gets nothing, and its texts then use the full width of the row.
 */
function ProductPicture({product}: {product: CartLine}) {
  if (productIsGiftCard(product)) {
    return <VMIcon name={iconsNames.giftcard} resizeMode="contain" customStyles={styles.picture} />;
  }
  return product.image ? (
    <View style={styles.ground}>
      <VMImage
        source={{uri: getImagePath(product.image)}}
        resizeMode="contain"
        width={PICTURE_SIZE}
        style={styles.picture}
      />
    </View>
  ) : null;
}

/** What the shopper hands over for the new product. */
const TradeIn = ({voucher, productName}: {voucher: CartServiceLine; productName: string}) => (
  <View style={styles.row}>
    {!!voucher.image && (
      <View style={styles.ground}>
        <VMImage
          source={{uri: getImagePath(voucher.image)}}
          resizeMode="contain"
          width={90}
          style={styles.tradedPicture}
        />
      </View>
    )}
    <Text variant="body" style={styles.texts}>
      {voucher.name} pentru {productName}
    </Text>
  </View>
);

/**
 * ground needs its hidden overflow to cut the square image to the rounded corners. texts takes the
 * width that the picture leaves, so long names wrap inside the row, and price neither grows nor
 * shrinks beside the number of pieces.
 */
const styles = StyleSheet.create({
  parts: {gap: SMALL_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  ground: {overflow: 'hidden', borderRadius: 4, backgroundColor: themeStyles.white},
  picture: {width: PICTURE_SIZE, height: PICTURE_SIZE},
  tradedPicture: {width: 90, height: 90},
  texts: {flex: 1, gap: 6},
  amounts: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: SMALL_SIZE},
  price: {flexGrow: 0, flexShrink: 0, flexBasis: 'auto', alignItems: 'flex-end'},
});
