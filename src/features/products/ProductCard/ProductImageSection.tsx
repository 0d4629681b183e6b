/*
 * Draws the picture part of a product card: the image, the badges laid over its right side and the
 * icon buttons. The props it names drive the picture and the buttons, while the remaining ones are
 * collected and handed on to CardBadges. The two flags showAddToCart and scrolledDown choose the
 * sizes through style lists, in which a later entry wins over an earlier one.
 */
import {StyleSheet} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {VMImage} from '@/components/VMImage/VMImage';
import {CardBadges} from '@/features/products/cardParts/CardBadges';
import {CardIconButtons} from '@/features/products/cardParts/CardIconButtons';
import {ProductsListingCardIds} from '@/features/products/cardParts/testIds';
import type {ProductLabel} from '@/models/catalogue';
import {PlainView} from '@/theme/plainElements';

interface ProductImageSectionProps {
  imageURI?: string;
  disabled?: boolean;
  showAddToCart: boolean;
  scrolledDown: boolean;
  firstLabel?: ProductLabel;
  extraBenefits: boolean;
  isSuperPrice: boolean;
  isSpecialCampaign: boolean;
  /**
   * Tested for presence and not called here. The heart runs handleFavoriteToggle, and without this
   * prop CardIconButtons gets no handler and leaves the heart out.
   */
  toggleFavorite?: () => void;
  handleFavoriteToggle: () => void;
  isFavorite: boolean;
  isComparable: boolean;
  handleCompareAction: () => void;
  productInCompareList: boolean;
  deleteFromCompare: boolean;
  deleteCompareFn: () => void;
}

/**
 * A prop that isn't destructured here ends up in badges and so reaches CardBadges. The picture
 * needs disabled too, which takes it out of that rest object, so it has to be passed to the badges
 * separately.
 */
export function ProductImageSection({
  imageURI,
  disabled = false,
  showAddToCart,
  scrolledDown,
  toggleFavorite,
  handleFavoriteToggle,
  isFavorite,
  isComparable,
  handleCompareAction,
  productInCompareList,
  deleteFromCompare,
  deleteCompareFn,
  ...badges
}: ProductImageSectionProps) {
  // The order of the styles matters when both flags are set: the image is then 60 by 60 and not
  // 100 by 100, and the left value of 0 in compactImage cancels the shift of -5.
  return (
    <PlainView style={styles.area}>
      <PictureField
        style={[styles.field, showAddToCart && styles.largeField, scrolledDown && styles.compactField]}
      >
        <VMImage
          source={{uri: imageURI}}
          resizeMode="contain"
          testID={ProductsListingCardIds.Image}
          style={[
            styles.image,
            showAddToCart && styles.largeImage,
            scrolledDown && styles.compactImage,
            disabled && styles.fadedImage,
          ]}
        />
      </PictureField>
      <CardBadges {...badges} disabled={disabled} style={styles.badges} />
      {!scrolledDown && (
        <CardIconButtons
          isFavorite={isFavorite}
          onFavorite={toggleFavorite && handleFavoriteToggle}
          productInCompareList={productInCompareList}
          onCompare={isComparable ? handleCompareAction : undefined}
          onRemove={deleteFromCompare ? deleteCompareFn : undefined}
        />
      )}
    </PlainView>
  );
}

const styles = StyleSheet.create({
  area: {margin: 10, marginBottom: 0},
  field: {alignItems: 'center', paddingTop: 10},
  largeField: {paddingTop: 20},
  // Aligned left, because the badges are on the right.
  compactField: {alignItems: 'flex-start', paddingTop: 0},
  image: {width: 90, height: 90},
  largeImage: {width: 100, height: 100, left: -5},
  compactImage: {width: 60, height: 60, left: 0},
  fadedImage: {opacity: 0.5},
  badges: {position: 'absolute', top: -15, right: -10},
});
