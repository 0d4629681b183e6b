/*
 * Draws the bottom strip of the wide product card, with the price on one side and a compact button
 * on the other. The price inputs go on to ProductPrice unchanged, but their resealed flag also
 * decides, with the prepaid flag, how the button looks. What a press does is up to the caller.
 */
import {StyleSheet, View} from 'react-native';

import {ProductPrice, type ProductPriceProps} from '@/components/ProductPrice/ProductPrice';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {IconsFontsSizes, IconsNames} from '@/constants/enums';
import {ProductsListingCardIds} from '@/features/products/cardParts/testIds';
import {buttonCorners} from '@/theme/leafCorners';
import {activeOpacity} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface PriceAndButtonRowProps {
  /**
   * Its resealed flag changes the button too, not only the price.
   */
  price: ProductPriceProps;
  label: string;
  /**
   * Controls the button's look here: opacity 0.2, and no dimming when pressed.
   */
  isAddDisabled: boolean;
  isPrepayProduct: boolean;
  onPress: () => void;
}

/** A row with the price and a small button that adds the product to the cart or opens its page. */
export function PriceAndButtonRow({
  price,
  label,
  isAddDisabled,
  isPrepayProduct,
  onPress,
}: PriceAndButtonRowProps) {
  const {colors, roles} = useTheme();
  // Prepaid and resealed products show the label as text, others the cart icon. Touchable gets the
  // label in both cases.
  const showsLabel = isPrepayProduct || price.resealed;
  // Prepaid wins over resealed: a product that is both has the label on the primary colour, not on
  // green.
  const fill = price.resealed && !isPrepayProduct ? colors.resealedGreen : colors.primaryColor;
  return (
    <View style={[styles.row, {borderTopColor: roles.innerDivider}]}>
      <ProductPrice {...price} />
      <Touchable
        label={label}
        testID={ProductsListingCardIds.AddToCart}
        activeOpacity={isAddDisabled ? 1 : activeOpacity}
        style={[styles.button, buttonCorners, {backgroundColor: fill}, isAddDisabled && styles.faded]}
        onPress={onPress}
      >
        {showsLabel ? (
          <Text numberOfLines={1} style={[sharedStyles.buttonText, {color: colors.white}]}>
            {label}
          </Text>
        ) : (
          <VMIconFont name={IconsNames.CART} size={IconsFontsSizes.MEDIUM} color={colors.white} />
        )}
      </Touchable>
    </View>
  );
}

/**
 * The minimum width of 48 less 12 of padding per side leaves 24 for the content; a longer label
 * widens the button.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 5,
    marginHorizontal: 10,
    paddingVertical: 10,
    borderTopWidth: 1,
  },
  button: {
    height: 40,
    minWidth: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  faded: {opacity: 0.2},
});
