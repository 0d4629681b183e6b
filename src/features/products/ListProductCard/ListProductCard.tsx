/*
 * Lays out a product as a wide card, with the picture and round buttons in one column and badges,
 * texts, price and cart button in the other. Favourite and compare marks are looked up by SKU, and
 * the favourite mark then goes into the hook that supplies the card's actions, so the marks must
 * be read first. Price and button stand either in the text column or in a row of their own below.
 * A spinner appears while an addition or a favourite change is running.
 */
import {StyleSheet, TouchableOpacity, useWindowDimensions, View} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {Subject} from '@/components/Touchable/Subject';
import {VMImage} from '@/components/VMImage/VMImage';
import {CardBadges} from '@/features/products/cardParts/CardBadges';
import {CardButton} from '@/features/products/cardParts/CardButton';
import {CardIconButtons} from '@/features/products/cardParts/CardIconButtons';
import type {CardProps} from '@/features/products/cardParts/cardProps';
import {
  cartButtonLabel,
  isInStoresOnly,
  packageUnitOf,
  sortLabels,
} from '@/features/products/cardParts/cardRules';
import {CardStockLine} from '@/features/products/cardParts/CardStockLine';
import {ProductLines} from '@/features/products/cardParts/ProductLines';
import {ProductsListingCardIds} from '@/features/products/cardParts/testIds';
import {useCardActions} from '@/features/products/cardParts/useCardActions';
import {useCardMarks} from '@/features/products/cardParts/useCardMarks';
import {t} from '@/i18n';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {PriceAndButtonRow} from './PriceAndButtonRow';

/**
 * With neither field set, the price stays in the text column and the stock line is shown. The row
 * that extraOptions adds has its own button, which doesn't depend on showAddToCart.
 */
export interface ListProductCardProps extends CardProps {
  /** Shows the price and a small button in a separate row at the bottom. */
  extraOptions?: boolean;
  /**
   * True unless the caller passes false, which leaves out the stock line.
   */
  showStocksLabels?: boolean;
}

/** The product card of lists, with the picture on the left. */
export function ListProductCard(props: ListProductCardProps) {
  // These defaults hold for this component only. The hook and the helpers that get the whole props
  // object still see undefined for a field that was left out.
  const {
    product,
    productSKU = '',
    stockType,
    disabled = false,
    resealed = false,
    isPrepayProduct = false,
    showAddToCart = false,
    extraOptions = false,
    showStocksLabels = true,
    category,
    compare,
  } = props;
  const {isDark, isTablet, roles} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const {isFavorite, productInCompareList, isFavoriteChanging} = useCardMarks(productSKU);
  // Resealed products are reported under one list name, whatever their category. Without a
  // category the card counts as part of the favourites screen.
  const listName = resealed ? 'produse resigilate' : category;
  // A category "Laptops" gives location "Laptops" and group "product lists"; an empty or missing
  // one gives "favourite_screen" and "favourites".
  const place = {
    location: listName || 'favourite_screen',
    contentGroup: listName ? 'product lists' : 'favourites',
  };
  // Additions to the cart and favourite changes are reported with the same place here. ProductCard
  // gives them different fallbacks.
  const actions = useCardActions({card: props, isFavorite, addition: {place}, favoritePlace: place});
  // Undefined without an onPress from the caller, so neither the card nor the name opens anything
  // then.
  const openProduct = props.onPress && actions.openProduct;
  // All three conditions must hold. A disabled card keeps its button enabled if it is resealed or
  // if isInStoresOnly says no to its stock type.
  const isAddDisabled = isInStoresOnly(stockType) && disabled && !resealed;

  // Extra benefits are flagged when any label is hidden or more than one is shown, so one shown
  // and one hidden label are enough.
  const {firstLabel, shownCount, hiddenCount} = sortLabels(props.labels);
  // On a tablet the picture follows the window: a width of 800 gives 800 / 4 - 20 = 180. Elsewhere
  // it is 90.
  const pictureSize = isTablet ? windowWidth / 4 - 20 : 90;
  // Both layouts spread these inputs, so a price field added here reaches both. The disabled flag
  // is left out because they treat it differently: the text column passes it as it is, while the
  // bottom row drops it for resealed products.
  const priceInputs = {
    sellingPrice: props.sellingPrice,
    basePrice: props.basePrice,
    discountType: props.discountType,
    resealed,
    price: product?.price,
    pricePerPackage: props.pricePerPackage,
    packageUnit: packageUnitOf(props),
    installmentsPrice: props.installmentsPrice,
  };

  // The touchable isn't accessible itself, since an accessible parent would merge its children
  // into one element and hide the inner buttons from screen readers. In dark mode an active
  // opacity of 1 means that a press doesn't dim the card. Compare is offered only if the caller
  // asks for it and the product is neither prepaid nor a virtual service.
  return (
    <Subject value={props.description}>
      <TouchableOpacity
        accessible={false}
        focusable={false}
        testID={ProductsListingCardIds.CardContainer}
        activeOpacity={isDark ? 1 : activeOpacity}
        style={[
          styles.card,
          sharedStyles.shadowContainer,
          {backgroundColor: roles.surface},
          props.containerStyle,
        ]}
        onPress={openProduct}
      >
        <View style={styles.row}>
          <View style={styles.pictureColumn}>
            <PictureField style={styles.pictureField}>
              <VMImage
                source={{uri: props.imageURI}}
                resizeMode="contain"
                testID={ProductsListingCardIds.Image}
                style={[{width: pictureSize, height: pictureSize}, disabled && styles.fadedPicture]}
              />
            </PictureField>
            <CardIconButtons
              isFavorite={isFavorite}
              onFavorite={actions.toggleFavorite}
              productInCompareList={productInCompareList}
              onCompare={compare && !isPrepayProduct && !props.isVirtualService ? actions.compare : undefined}
            />
          </View>
          <View style={styles.info}>
            <CardBadges
              inList
              firstLabel={firstLabel}
              extraBenefits={hiddenCount > 0 || shownCount > 1}
              isSuperPrice={product?.discount_type === 'repositioning'}
              isSpecialCampaign={product?.in_special_campaign === 1}
              disabled={disabled}
              style={styles.badges}
            />
            <ProductLines
              inList
              description={props.description}
              onPressName={openProduct}
              disabled={disabled}
              variationInfoText={props.variationInfoText}
              stockLine={
                showStocksLabels && (
                  <CardStockLine
                    stockType={props.stockType}
                    pickupAvailable={props.pickupAvailable}
                    preorderDate={props.preorderDate}
                    resealed={resealed}
                    lastInStore={props.last_in_store}
                    stockLabel={product?.stock_status_label}
                  />
                )
              }
              rating={isPrepayProduct ? undefined : props.rating}
              numberOfReviews={props.numberOfReviews}
              productSKU={productSKU}
            />
            {!extraOptions && (
              <View style={styles.price}>
                {isPrepayProduct && (
                  <Text tone="faint" style={styles.from}>
                    {t('product:from')}
                  </Text>
                )}
                <ProductPrice
                  {...priceInputs}
                  disabled={disabled}
                  msrpPrice={props.msrp_price}
                  testID={ProductsListingCardIds.Price}
                />
              </View>
            )}
            {showAddToCart && (
              <View style={styles.button}>
                <CardButton
                  label={cartButtonLabel(props)}
                  disabled={isAddDisabled}
                  resealed={resealed}
                  hasVariationsInfo={props.hasVariationsInfo}
                  width={isTablet ? '50%' : '100%'}
                  onPress={actions.buy}
                />
              </View>
            )}
          </View>
        </View>
        {extraOptions && (
          <PriceAndButtonRow
            price={{...priceInputs, disabled: disabled && !resealed}}
            label={cartButtonLabel(props)}
            isAddDisabled={isAddDisabled}
            isPrepayProduct={isPrepayProduct}
            onPress={actions.buy}
          />
        )}
        {(actions.isAdding || isFavoriteChanging) && <SpinnerLayer />}
      </TouchableOpacity>
    </Subject>
  );
}

/**
 * The badges' negative margins work against the row's padding of 10: -10 on the right takes them
 * to the card's edge, and -15 at the top lifts them 5 points above it. Changing the padding shifts
 * them. The info column takes twice the flex share of the picture column.
 */
const styles = StyleSheet.create({
  card: leafCorners,
  row: {flexDirection: 'row', padding: 10, gap: 10},
  pictureColumn: {flex: 1, alignSelf: 'flex-start'},
  // Aligned right, because the round buttons are on the left.
  pictureField: {alignItems: 'flex-end', paddingVertical: 15},
  fadedPicture: {opacity: 0.5},
  info: {flex: 2},
  badges: {alignSelf: 'flex-end', marginTop: -15, marginRight: -10, marginBottom: 5},
  price: {marginTop: 15},
  from: {fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 18},
  button: {marginTop: 20},
});
