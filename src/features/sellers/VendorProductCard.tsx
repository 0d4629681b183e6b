/*
 * Draws one offer as a card, from the picture and seller to the price and cart button. The stock
 * status drives two things separately: whether a label is shown and whether the button sells.
 * `SellerLine` decides if the name is a link, and `StockLabel` turns the status into an icon and
 * coloured text. The parent supplies the data and handles the press on the seller.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {CardFrame} from '@/components/Card/CardFrame';
import {generateStockIcon, generateStockStyle} from '@/components/labels/stock';
import {PictureField} from '@/components/PictureField/PictureField';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMImage} from '@/components/VMImage/VMImage';
import {AddOfferButton} from '@/features/cart/addToCart/AddOfferButton';
import {BenefitMenu} from '@/features/products/benefits/BenefitMenu';
import {isMarketplaceSeller} from '@/features/products/model/offers';
import {t} from '@/i18n';
import type {OfferSeller, ProductBenefit, ProductOffer} from '@/models/product';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getImagePath} from '@/utils/images';

/** Sold out, or only available in some stores. */
const NOT_FOR_SALE: readonly (number | undefined)[] = [0, 4];

interface VendorProductCardProps {
  /** The product's sku. */
  sku: string;
  offer: ProductOffer;
  productImage?: string;
  /** The benefits of this seller. */
  benefits?: ProductBenefit[];
  hasSpecialCampaignLabel: boolean;
  /**
   * Takes effect only for marketplace sellers; for others the name is plain text.
   */
  onPressSellerName: () => void;
}

/** One seller's offer. */
export function VendorProductCard({
  sku,
  offer: {seller, stock, price},
  productImage,
  benefits = [],
  hasSpecialCampaignLabel,
  onPressSellerName,
}: VendorProductCardProps) {
  // The seller and stock checks compare with `undefined` instead of testing for truth, because
  // status 0 is a real value: sold out, with a label to show. Statuses 0 and 4 make the button not
  // for sale, whereas an undefined status leaves it for sale. `seller_id` ties the cart item to
  // this offer, since other sellers offer the same sku.
  return (
    <CardFrame style={styles.card}>
      <PictureField style={styles.picture}>
        <VMImage source={{uri: getImagePath(productImage)}} resizeMode="contain" style={styles.image} />
      </PictureField>
      <View style={styles.info}>
        {seller.id !== undefined && <SellerLine seller={seller} onPress={onPressSellerName} />}
        <View style={styles.labels}>
          {stock.status !== undefined && <StockLabel stock={stock} />}
          {hasSpecialCampaignLabel && <Icons.BlackFridayListingLabel width={69} height={18} />}
        </View>
        {benefits.length > 0 && <BenefitMenu isNarrow benefits={benefits} glyph="hasArrow" />}
        <View style={styles.actions}>
          <ProductPrice
            sellingPrice={price.selling_price}
            basePrice={price.base_price}
            discountType={price.discount_type}
            msrpPrice={price.msrp_price}
          />
          <AddOfferButton
            product={{sku, quantity: 1, seller_id: seller.id}}
            label={`${t('misc:addToCart')}, ${t('product:selledBy')} ${seller.name}`}
            isForSale={!NOT_FOR_SALE.includes(stock.status)}
            testID="Product/AddOffer"
          />
        </View>
      </View>
    </CardFrame>
  );
}

/** The name of a marketplace seller leads to the seller's page. */
function SellerLine({seller, onPress}: {seller: OfferSeller; onPress: () => void}) {
  const {colors} = useTheme();
  // Both branches below share this text, so linked and plain names read the same. A false `isLink`
  // leaves a false style, which React Native ignores.
  const line = (isLink: boolean) => (
    <Text variant="body">
      {t('product:selledBy')}{' '}
      <Text variant="label" style={isLink && [styles.link, {color: colors.vendorBlue}]}>
        {seller.name}
      </Text>
    </Text>
  );
  // Only this branch adds the pressable wrapper, so the shop's own name isn't announced as a link.
  return isMarketplaceSeller(seller) ? (
    <Touchable role="link" ignoresDoubleTap testID="Product/OfferSeller" onPress={onPress}>
      {line(true)}
    </Touchable>
  ) : (
    line(false)
  );
}

/**
 * The icon and the text are derived from the same status and store availability, so they must be
 * given the same arguments. The card renders this only when the status is defined.
 */
function StockLabel({stock}: {stock: ProductOffer['stock']}) {
  // `status` is the text to display here, unlike the code in `stock.status`.
  const {status, color} = generateStockStyle(stock.status, stock.available_in_store);
  return (
    <View style={styles.stock}>
      {generateStockIcon(stock.status, undefined, stock.available_in_store)}
      <Text variant="caption" style={{color}}>
        {status}
      </Text>
    </View>
  );
}

/**
 * `info` takes the width that the picture leaves. `flex-start` keeps the picture at the top when
 * the text makes the card taller, and `flexWrap` moves a label to the next line when both don't
 * fit.
 */
const styles = StyleSheet.create({
  card: {flexDirection: 'row', gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: SMALL_SIZE},
  picture: {alignSelf: 'flex-start'},
  image: {width: 90, height: 90},
  info: {flex: 1, gap: 6},
  link: {textDecorationLine: 'underline'},
  labels: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SMALL_SIZE},
  stock: {flexDirection: 'row', alignItems: 'center', gap: 4},
  actions: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 48},
});
