import {StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMCompareIcon} from '@/components/VMCompareIcon/VMCompareIcon';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMWishlistIcon} from '@/components/VMWishlistIcon/VMWishlistIcon';
import {touchArea} from '@/platform/touchArea';
import {PlainView} from '@/theme/plainElements';
import {useTheme} from '@/theme/useTheme';

import {ProductsListingCardIds} from './testIds';

interface CardIconButtonsProps {
  isFavorite: boolean;
  /** Without it there is no heart. */
  onFavorite?: () => void;
  productInCompareList: boolean;
  /** Without it there is no compare button. */
  onCompare?: () => void;
  /** Without it there is no delete button. */
  onRemove?: () => void;
}

/** The round buttons at the top left corner of a card's picture. */
export function CardIconButtons({
  isFavorite,
  onFavorite,
  productInCompareList,
  onCompare,
  onRemove,
}: CardIconButtonsProps) {
  const {colors, isDark} = useTheme();
  return (
    <PlainView style={[styles.column, isDark && styles.darkColumn]}>
      {onFavorite && (
        <Touchable
          label="Adauga la favorite"
          isPressed={isFavorite}
          testID={ProductsListingCardIds.Favorite}
          {...buttonArea}
          onPress={onFavorite}
        >
          <VMWishlistIcon isFavorite={isFavorite} />
        </Touchable>
      )}
      {onCompare && (
        <Touchable
          label="Compara"
          isPressed={productInCompareList}
          testID={ProductsListingCardIds.Compare}
          {...buttonArea}
          onPress={onCompare}
        >
          <VMCompareIcon productInCompareList={productInCompareList} />
        </Touchable>
      )}
      {onRemove && (
        <Touchable
          label="Scoate din comparatie"
          testID={ProductsListingCardIds.RemoveFromCompare}
          {...buttonArea}
          style={styles.remove}
          onPress={onRemove}
        >
          <VMIconFont name="delete" size={25} color={colors.primaryColor} />
        </Touchable>
      )}
    </PlainView>
  );
}

const buttonArea = touchArea({top: 4, bottom: 4, left: 10, right: 8});

const styles = StyleSheet.create({
  column: {position: 'absolute', top: -4, left: -4, gap: 8},
  // The picture's background is visible in dark mode, and the buttons must not stick out of it.
  darkColumn: {top: 5, left: 5},
  remove: {width: 32, alignItems: 'center'},
});
