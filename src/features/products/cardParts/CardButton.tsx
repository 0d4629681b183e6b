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
  label: string;
  disabled: boolean;
  resealed?: boolean;
  hasVariationsInfo?: boolean;
  /** In the comparison table: a small button with the cart's glyph. */
  glyphOnly?: boolean;
  width?: DimensionValue;
  onPress: () => void;
}

/** The button that buys a card's product, or leads to the choice that must come first. */
export function CardButton({
  label,
  disabled,
  resealed = false,
  hasVariationsInfo = false,
  glyphOnly = false,
  width = '100%',
  onPress,
}: CardButtonProps) {
  const {colors, isDark, isKelda} = useTheme();
  const isOutlined = isKelda && !glyphOnly;
  const isFaded = isKelda && disabled;
  const accent = isDark ? colors.red_400 : colors.red_500;

  const fill = () => {
    if (resealed) {
      return colors.resealedGreen;
    }
    return hasVariationsInfo ? colors.secondaryColor : colors.primaryColor;
  };
  const disabledFill = isDark ? colors.disabledGray : colors.disabledColor;
  const disabledLabel = isDark ? colors.grayOnBlack : themeStyles.mediumGray;
  const filledLabel = hasVariationsInfo && !resealed ? themeStyles.darkGray : colors.white;
  const labelColor = disabled ? disabledLabel : filledLabel;

  return (
    <Touchable
      label={glyphOnly ? ProductsListingCardIds.AddToCart : undefined}
      testID={ProductsListingCardIds.AddToCart}
      disabled={disabled}
      style={[
        styles.button,
        {width: glyphOnly ? 48 : width},
        isOutlined
          ? [styles.outlined, {borderColor: accent, backgroundColor: isDark ? 'transparent' : colors.white}]
          : {backgroundColor: disabled && !isFaded ? disabledFill : fill()},
        isFaded && styles.faded,
      ]}
      onPress={onPress}
    >
      {glyphOnly ? (
        <VMIconFont name={IconsNames.CART} size={IconsFontsSizes.LARGE} color={colors.white} />
      ) : (
        <Text numberOfLines={1} style={[sharedStyles.buttonText, {color: isOutlined ? accent : labelColor}]}>
          {label}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    ...leafCorners,
  },
  outlined: {borderWidth: 2, borderRadius: BORDER_RADIUS, paddingHorizontal: 3},
  faded: {opacity: 0.4},
});
