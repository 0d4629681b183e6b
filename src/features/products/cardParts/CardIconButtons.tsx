import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMCompareIcon} from '@/components/VMCompareIcon/VMCompareIcon';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMWishlistIcon} from '@/components/VMWishlistIcon/VMWishlistIcon';
import {touchArea} from '@/platform/touchArea';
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
        <Touchable
          label={ProductsListingCardIds.Favorite}
          aria-selected={isFavorite}
          testID={ProductsListingCardIds.Favorite}
          {...buttonArea}
          onPress={onFavorite}
        >
          <VMWishlistIcon isFavorite={isFavorite} />
        </Touchable>
      )}
      {onCompare && (
        <Touchable
          label={ProductsListingCardIds.Compare}
          aria-selected={productInCompareList}
          testID={ProductsListingCardIds.Compare}
          {...buttonArea}
          onPress={onCompare}
        >
          <VMCompareIcon productInCompareList={productInCompareList} />
        </Touchable>
      )}
      {onRemove && (
        <Touchable
          label={ProductsListingCardIds.RemoveFromCompare}
          testID={ProductsListingCardIds.RemoveFromCompare}
          {...buttonArea}
          style={styles.remove}
          onPress={onRemove}
        >
          <VMIconFont name="delete" size={25} color={colors.primaryColor} />
        </Touchable>
      )}
    </View>
  );
}

const buttonArea = touchArea({top: 4, bottom: 4, left: 10, right: 8});

const styles = StyleSheet.create({
  column: {gap: 8},
  remove: {width: 32, alignItems: 'center'},
});
