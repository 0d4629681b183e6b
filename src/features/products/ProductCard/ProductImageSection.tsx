import {StyleSheet, View} from 'react-native';

import {CardBadges} from '@/features/products/cardParts/CardBadges';
import {CardIconButtons} from '@/features/products/cardParts/CardIconButtons';
import {ProductsListingCardIds} from '@/features/products/cardParts/testIds';
import {VMImage} from '@/components/VMImage/VMImage';
import type {ProductLabel} from '@/models/catalogue';
import {themeStyles} from '@/theme/palettes';
import {sharedStyles} from '@/theme/sharedStyles';
import {useTheme} from '@/theme/useTheme';
import {getTestIdAccessibilityLabel} from '@/utils/testIds';

interface ProductImageSectionProps {
  imageURI?: string;
  disabled?: boolean;
  showAddToCart: boolean;
  scrolledDown: boolean;
  firstLabel?: ProductLabel;
  extraBenefits: boolean;
  isSuperPrice: boolean;
  isSpecialCampaign: boolean;
  toggleFavorite?: () => void;
  handleFavoriteToggle: () => void;
  isFavorite: boolean;
  isComparable: boolean;
  handleCompareAction: () => void;
  productInCompareList: boolean;
  deleteFromCompare: boolean;
  deleteCompareFn: () => void;
}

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
  const {isDark} = useTheme();
  return (
    <View
      style={[
        styles.area,
        showAddToCart && styles.largeArea,
        scrolledDown && styles.compactArea,
        isDark && styles.darkArea,
      ]}
    >
      <VMImage
        source={{uri: imageURI}}
        resizeMode="contain"
        testID={ProductsListingCardIds.Image}
        accessibilityLabel={getTestIdAccessibilityLabel(ProductsListingCardIds.Image)}
        style={[
          styles.image,
          showAddToCart && styles.largeImage,
          scrolledDown && styles.compactImage,
          disabled && styles.fadedImage,
        ]}
      />
      {isDark && <View style={[sharedStyles.darkModeVeil, styles.darkArea]} />}
      <CardBadges {...badges} disabled={disabled} style={styles.badges} />
      {!scrolledDown && (
        <View style={styles.icons}>
          <CardIconButtons
            isFavorite={isFavorite}
            onFavorite={toggleFavorite && handleFavoriteToggle}
            productInCompareList={productInCompareList}
            onCompare={isComparable ? handleCompareAction : undefined}
            onRemove={deleteFromCompare ? deleteCompareFn : undefined}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    alignItems: 'center',
    margin: 10,
    marginBottom: 0,
    paddingTop: 10,
    backgroundColor: themeStyles.white,
  },
  largeArea: {paddingTop: 20},
  // The badges have the right side to themselves.
  compactArea: {alignItems: 'flex-start', paddingTop: 0},
  darkArea: {borderRadius: 4},
  image: {width: 90, height: 90},
  largeImage: {width: 100, height: 100, left: -5},
  // It fills the area's corners.
  compactImage: {width: 60, height: 60, left: 0, borderRadius: 4},
  fadedImage: {opacity: 0.5},
  badges: {position: 'absolute', top: -15, right: -10},
  icons: {position: 'absolute', top: -4, left: -4},
});
