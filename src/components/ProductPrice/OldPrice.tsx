/*
 * Draws the former price struck through and, outside the inline layout, a badge with the discount.
 * It doesn't judge whether the old price is worth showing: ProductPrice asks hasOldPrice first.
 * The badge text comes from discountBadge, which may give none, and then the price stands alone.
 */
import {StyleSheet} from 'react-native';

import {fonts} from '@/theme/fonts';
import {themeStyles} from '@/theme/palettes';
import {PlainText, PlainView} from '@/theme/plainElements';
import {isIOS} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';
import {formatFractionalPart, formatIntegralPart, formatPriceText} from '@/utils/prices';

import {discountBadge, type Amount} from './priceRules';

interface OldPriceProps {
  basePrice: Amount;
  /**
   * Needed only to work out the badge; the amount itself is drawn by SellingPrice.
   */
  sellingPrice: Amount;
  /**
   * Decides how the badge is worded: for 1000 against 899.99, "percentage" gives "-10%" and
   * "fixed" gives "-100 lei".
   */
  discountType: string | null;
  disabled: boolean;
  smallPrice?: boolean;
  /**
   * Leaves out the badge and adds a margin on the right, where the selling price follows in the
   * same row.
   */
  inline?: boolean;
  /** On a card the badge is larger and may wrap to the next line. */
  onCard?: boolean;
}

/** The struck-through price with the discount badge. */
export function OldPrice({
  basePrice,
  sellingPrice,
  discountType,
  disabled,
  smallPrice = false,
  inline = false,
  onCard = false,
}: OldPriceProps) {
  const {colors, isKelda, roles} = useTheme();

  const color = disabled ? themeStyles.disabledProductText : roles.faintText;
  // Also undefined when the selling price is 0, or when the discount rounds to 0: 10000 against
  // 9950 is half a percent, so the old price appears without a badge.
  const badge = inline ? undefined : discountBadge(discountType, basePrice, sellingPrice);
  const badgeColor = isKelda ? roles.page : colors.secondaryColor;
  const badgeTextColor = isKelda ? colors.slate_400 : themeStyles.darkGray;

  // Screen readers get the row as one element. Its label ends in "Pret nou:" to lead into the
  // selling price, which has to be the next element for the sentence to make sense.
  return (
    <PlainView
      accessible
      role="img"
      aria-label={`Pret vechi ${formatPriceText(basePrice)}${badge ? `, ${badge}` : ''}. Pret nou:`}
      style={[styles.row, onCard && styles.wrappingRow, inline && styles.gapAfter]}
    >
      <PlainView style={styles.price}>
        <PlainText style={[styles.integralPart, smallPrice && styles.smallIntegralPart, {color}]}>
          {formatIntegralPart(basePrice)},
        </PlainText>
        <PlainText style={[styles.fraction, smallPrice && styles.smallFraction, {color}]}>
          {formatFractionalPart(basePrice)}
        </PlainText>
      </PlainView>
      {badge && (
        <PlainView
          style={[styles.badge, {backgroundColor: disabled ? themeStyles.disabledProductText : badgeColor}]}
        >
          <PlainText
            style={[
              styles.badgeText,
              onCard && styles.cardBadgeText,
              {
                fontFamily: isKelda ? fonts.regularFont : fonts.boldFont,
                color: disabled ? 'white' : badgeTextColor,
              },
            ]}
          >
            {badge}
          </PlainText>
        </PlainView>
      )}
    </PlainView>
  );
}

/**
 * Shared by both parts of the price, because they are separate text elements and each needs its
 * own line through it.
 */
const struckThrough = {
  fontFamily: fonts.regularFont,
  textDecorationLine: 'line-through',
  textDecorationStyle: 'solid',
} as const;

/**
 * The small variants follow the normal ones in the style arrays and override just what they name.
 * That is why smallFraction sets top back to 0: the 1.5 of fraction would otherwise remain.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end', columnGap: 5},
  wrappingRow: {flexWrap: 'wrap'},
  gapAfter: {marginRight: 10},
  price: {flexDirection: 'row'},
  integralPart: {...struckThrough, fontSize: 14, lineHeight: 20},
  smallIntegralPart: {fontSize: 12, lineHeight: 14},
  fraction: {...struckThrough, fontSize: 11, lineHeight: isIOS ? 16 : 15, top: 1.5},
  smallFraction: {fontSize: 8, lineHeight: 10, top: 0},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 5,
    paddingVertical: 2,
    borderBottomLeftRadius: 5,
    borderTopRightRadius: 5,
  },
  badgeText: {fontSize: 10, lineHeight: 14},
  cardBadgeText: {fontSize: 12, lineHeight: 16},
});
