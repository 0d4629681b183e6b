/*
 * Draws the cart button of a card in one of three looks: filled with a label, outlined with a
 * label, or a small filled one with an icon. The theme and hasIconOnly select the look, and the
 * product flags select the colours of the filled ones. A press is passed to onPress, so the caller
 * decides what it does.
 */
import {type DimensionValue, StyleSheet} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {IconsFontsSizes, IconsNames} from '@/constants/enums';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {BORDER_RADIUS} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {ProductsListingCardIds} from './testIds';

interface CardButtonProps {
  /**
   * Still needed when hasIconOnly is set: it isn't drawn then, but Touchable receives it in both
   * cases.
   */
  label: string;
  disabled: boolean;
  resealed?: boolean;
  hasVariationsInfo?: boolean;
  /** A small button without a text, for the comparison table. */
  hasIconOnly?: boolean;
  /**
   * Ignored for the icon button, which has a fixed width of 48.
   */
  width?: DimensionValue;
  onPress: () => void;
}

/** Adds the product of a card to the cart, or opens its page when something has to be selected first. */
export function CardButton({
  label,
  disabled,
  resealed = false,
  hasVariationsInfo = false,
  hasIconOnly = false,
  width = '100%',
  onPress,
}: CardButtonProps) {
  const {colors, isDark, isKelda, roles} = useTheme();
  // The icon button stays filled in the Kelda theme too, because its white icon needs a coloured
  // background.
  const isOutlined = isKelda && !hasIconOnly;
  // Kelda shows the disabled state by opacity and keeps the colours. The other theme swaps the
  // fill and the label colour instead.
  const isFaded = isKelda && disabled;
  const accent = isDark ? colors.red_400 : colors.red_500;

  // resealed is tested first, so an open-box product with variations is green and not in the
  // secondary colour.
  const fill = () => {
    if (resealed) {
      return colors.resealedGreen;
    }
    return hasVariationsInfo ? colors.secondaryColor : colors.primaryColor;
  };
  // The dark label belongs to the secondary fill, so this condition has to match the order of the
  // cases in fill. If one changes, the other must follow.
  const filledLabel = hasVariationsInfo && !resealed ? themeStyles.darkGray : colors.white;
  const labelColor = disabled ? roles.disabledPrimaryText : filledLabel;

  // For a disabled Kelda icon button, isFaded is true and the background still comes from fill,
  // shown at an opacity of 0.4. A disabled button in the other theme gets roles.disabledPrimary.
  // The outlined look uses accent for both border and text, and neither fill nor labelColor
  // affects it.
  return (
    <Touchable
      label={label}
      testID={ProductsListingCardIds.AddToCart}
      disabled={disabled}
      style={[
        styles.button,
        {width: hasIconOnly ? 48 : width},
        isOutlined
          ? [styles.outlined, {borderColor: accent, backgroundColor: isDark ? 'transparent' : colors.white}]
          : {backgroundColor: disabled && !isFaded ? roles.disabledPrimary : fill()},
        isFaded && styles.faded,
      ]}
      onPress={onPress}
    >
      {hasIconOnly ? (
        <VMIconFont name={IconsNames.CART} size={IconsFontsSizes.LARGE} color={colors.white} />
      ) : (
        <Text
          numberOfLines={2}
          style={[sharedStyles.buttonText, styles.label, {color: isOutlined ? accent : labelColor}]}
        >
          {label}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * outlined follows button in the style list, so its equal corners and its padding of 3 replace the
 * leaf corners and the padding of 5.
 */
const styles = StyleSheet.create({
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    ...leafCorners,
  },
  // "Selecteaza varianta" needs two lines on small screens.
  label: {textAlign: 'center'},
  outlined: {borderWidth: 2, borderRadius: BORDER_RADIUS, paddingHorizontal: 3},
  faded: {opacity: 0.4},
});
