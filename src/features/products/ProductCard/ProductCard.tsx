/*
 * Stacks picture, texts, price and cart button into an upright card, which also serves the history
 * and the comparison table through flags that drop or move parts. Marks are looked up by SKU
 * first, because the action hook needs to know whether the product is a favourite. The resulting
 * actions are shared out among the sections, and the card and the product name open the page
 * through the same handler. While an addition or a favourite change is running, a spinner is
 * shown.
 */
import {StyleSheet, TouchableOpacity, useWindowDimensions} from 'react-native';

import {SpinnerLayer} from '@/components/SpinnerLayer/SpinnerLayer';
import {Subject} from '@/components/Touchable/Subject';
import {CardButton} from '@/features/products/cardParts/CardButton';
import type {CardProps} from '@/features/products/cardParts/cardProps';
import {
  cartButtonLabel,
  isSoldOutOnline,
  packageUnitOf,
  sortLabels,
} from '@/features/products/cardParts/cardRules';
import {CardStockLine} from '@/features/products/cardParts/CardStockLine';
import {ProductsListingCardIds} from '@/features/products/cardParts/testIds';
import {useCardActions} from '@/features/products/cardParts/useCardActions';
import {useCardMarks} from '@/features/products/cardParts/useCardMarks';
import {leafCorners} from '@/theme/leafCorners';
import {PlainView} from '@/theme/plainElements';
import {activeOpacity} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';
import {toBani} from '@/utils/prices';

import {ProductImageSection} from './ProductImageSection';
import {ProductInfoSection} from './ProductInfoSection';
import {ProductPriceSection} from './ProductPriceSection';

export interface ProductCardProps extends CardProps {
  /** For recently viewed products: shows only picture and name. */
  inHistory?: boolean;
  /** For the header of the comparison table. */
  inCompare?: boolean;
  /** The small form of that header while the table is scrolled. */
  scrolledDown?: boolean;
  /**
   * Stops the card and the name from opening the page and turns off the dimming on press. The
   * cart, favourite and compare buttons keep their own handlers.
   */
  openItemDisabled?: boolean;
  deleteFromCompare?: boolean;
  /**
   * Gets the card's SKU, which is an empty string if the card was given none. Without this
   * function the delete action does nothing.
   */
  deleteCompareFn?: (productSKU: string) => void;
}

/** The product card of grids and sliders. */
export function ProductCard(props: ProductCardProps) {
  // The defaults apply to these local names only. Helpers and hooks that receive the whole props
  // object see the caller's values, undefined included.
  const {
    product,
    productSKU = '',
    sellingPrice,
    basePrice,
    discountType,
    disabled = false,
    resealed = false,
    isPrepayProduct = false,
    showAddToCart = false,
    inHistory = false,
    inCompare = false,
    scrolledDown = false,
    openItemDisabled = false,
    category,
    compare,
  } = props;
  const {isDark, roles} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const {isFavorite, productInCompareList, isFavoriteChanging} = useCardMarks(productSKU);
  // Being resealed outranks the category, so such a product isn't reported under its category's
  // name.
  const listName = resealed ? 'Produse resigilate' : category;
  // Without a list name the two reports differ: an addition falls back to "product lists", a
  // favourite change to "favourites". Only the addition carries the selling price.
  const actions = useCardActions({
    card: props,
    isFavorite,
    addition: {
      place: {location: listName || 'product lists', contentGroup: 'product lists'},
      price: sellingPrice,
    },
    favoritePlace: {location: listName || 'favourites', contentGroup: 'product lists'},
    opensOnce: true,
  });
  // Undefined if the caller gave no onPress or switched opening off. The same value goes to the
  // card and to the name, so they can't disagree.
  const openProduct = props.onPress && !openItemDisabled ? actions.openProduct : undefined;

  const {firstLabel, shownCount, hiddenCount} = sortLabels(props.labels);
  // Needs both prices, a discount type and a base price above the selling price. With a type set,
  // 100 against 80 counts as discounted and 80 against 80 doesn't; a missing or zero price rules
  // it out. Both sides go through toBani so that they are compared in the same unit.
  const isDiscounted =
    Boolean(basePrice && sellingPrice && discountType) && toBani(basePrice) > toBani(sellingPrice);

  // The container style comes after the computed width and can replace it, as the offers slider
  // does; otherwise a window of 360 gives 360 / 2 - 20 = 160. With a first label, extra benefits
  // need a second shown label; without one, a hidden label is enough. The price needs a selling
  // price other than zero and is left out for the history and the scrolled header, whereas the
  // cart button depends on showAddToCart alone.
  return (
    <Subject value={props.description}>
      <TouchableOpacity
        accessible={false}
        focusable={false}
        testID={ProductsListingCardIds.CardContainer}
        activeOpacity={isDark || openItemDisabled ? 1 : activeOpacity}
        style={[
          styles.card,
          sharedStyles.shadowContainer,
          {width: windowWidth / 2 - 20, backgroundColor: roles.surface},
          props.containerStyle,
        ]}
        // Not `disabled`: browsers and screen readers would take the card's buttons for disabled too.
        onPress={openProduct}
      >
        <ProductImageSection
          imageURI={props.imageURI}
          disabled={disabled}
          showAddToCart={showAddToCart}
          scrolledDown={scrolledDown}
          firstLabel={firstLabel}
          extraBenefits={firstLabel ? shownCount > 1 : hiddenCount > 0}
          isSuperPrice={product?.discount_type === 'repositioning'}
          isSpecialCampaign={product?.in_special_campaign === 1}
          toggleFavorite={props.toggleFavorite}
          handleFavoriteToggle={actions.toggleFavorite}
          isFavorite={isFavorite}
          isComparable={Boolean(compare) && !isPrepayProduct && !props.isVirtualService}
          handleCompareAction={actions.compare}
          productInCompareList={productInCompareList}
          deleteFromCompare={props.deleteFromCompare ?? false}
          deleteCompareFn={() => props.deleteCompareFn?.(productSKU)}
        />
        <ProductInfoSection
          disabled={disabled}
          description={props.description}
          onPressName={openProduct}
          inHistory={inHistory}
          inCompare={inCompare}
          stockLine={
            <CardStockLine
              stockType={props.stockType}
              pickupAvailable={props.pickupAvailable}
              preorderDate={props.preorderDate}
              resealed={resealed}
              lastInStore={props.last_in_store}
              stockLabel={product?.stock_status_label}
            />
          }
          productSKU={productSKU}
          isPrepayProduct={isPrepayProduct}
          rating={props.rating}
          numberOfReviews={props.numberOfReviews}
          variationInfoText={props.variationInfoText}
        />
        {!!sellingPrice && !inHistory && !scrolledDown && (
          <ProductPriceSection
            sellingPrice={sellingPrice}
            basePrice={basePrice}
            price={product?.price}
            renderDiscountedPrice={isDiscounted}
            discountType={discountType}
            msrp_price={props.msrp_price}
            resealed={resealed}
            isPrepayProduct={isPrepayProduct}
            pricePerPackage={props.pricePerPackage}
            packageUnit={packageUnitOf(props)}
            installmentsPrice={props.installmentsPrice}
            disabled={disabled}
            showAddToCart={showAddToCart}
            besideButton={showAddToCart && inCompare}
          />
        )}
        {showAddToCart && (
          <PlainView style={inCompare && styles.cornerButton}>
            <CardButton
              label={cartButtonLabel(props)}
              disabled={isSoldOutOnline(props)}
              resealed={resealed}
              hasVariationsInfo={props.hasVariationsInfo}
              hasIconOnly={inCompare}
              onPress={actions.buy}
            />
          </PlainView>
        )}
        {(actions.isAdding || isFavoriteChanging) && <SpinnerLayer />}
      </TouchableOpacity>
    </Subject>
  );
}

/**
 * In the comparison the button is positioned absolutely and takes no space in the layout, so the
 * price section is told through besideButton that it shares the bottom of the card.
 */
const styles = StyleSheet.create({
  card: {flexGrow: 1, ...leafCorners},
  cornerButton: {position: 'absolute', right: 0, bottom: 0},
});
