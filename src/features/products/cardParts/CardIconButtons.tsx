import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {VMCompareIcon} from '@/components/VMCompareIcon/VMCompareIcon';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMWishlistIcon} from '@/components/VMWishlistIcon/VMWishlistIcon';
import {touchArea} from '@/platform/touchArea';
import {activeOpacity} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {ProductsListingCardIds} from './testIds';

interface CardIconButtonsProps {
  isFavorite: boolean;
  /** None: no heart. */
  onFavorite?: () => void;
  productInCompareList: boolean;
  /** None: no compare button. */
  onCompare?: () => void;
  /** None: no button that takes the product out of the comparison. */
  onRemove?: () => void;
}

/** The column of round buttons at a card's top left corner. */
export function CardIconButtons({
  isFavorite,
  onFavorite,
  productInCompareList,
  onCompare,
  onRemove,
}: CardIconButtonsProps) {
  const {colors} = useTheme();
  return (
    <View style={styles.column}>
      {onFavorite && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={ProductsListingCardIds.Favorite}
          aria-selected={isFavorite}
          testID={ProductsListingCardIds.Favorite}
          activeOpacity={activeOpacity}
          {...buttonArea}
          onPress={onFavorite}
        >
          <VMWishlistIcon isFavorite={isFavorite} />
        </TouchableOpacity>
      )}
      {onCompare && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={ProductsListingCardIds.Compare}
          aria-selected={productInCompareList}
          testID={ProductsListingCardIds.Compare}
          activeOpacity={activeOpacity}
          {...buttonArea}
          onPress={onCompare}
        >
          <VMCompareIcon productInCompareList={productInCompareList} />
        </TouchableOpacity>
      )}
      {onRemove && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={ProductsListingCardIds.RemoveFromCompare}
          testID={ProductsListingCardIds.RemoveFromCompare}
          activeOpacity={activeOpacity}
          {...buttonArea}
          style={styles.remove}
          onPress={onRemove}
        >
          <VMIconFont name="delete" size={25} color={colors.primaryColor} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const buttonArea = touchArea({top: 4, bottom: 4, left: 10, right: 8});

const styles = StyleSheet.create({
  column: {gap: 8},
  remove: {width: 32, alignItems: 'center'},
});
