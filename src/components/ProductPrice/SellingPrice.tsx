/*
 * Draws the price to pay as a row of separate texts, so that digits, decimals, currency and unit
 * can differ in size and height. A single label on the row replaces them for screen readers.
 * Colour and font are worked out once and shared by all parts, while the size depends on
 * smallPrice and onCard.
 */
import {StyleSheet} from 'react-native';

import {fonts} from '@/theme/fonts';
import {PlainText, PlainView} from '@/theme/plainElements';
import {isIOS} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';
import {
  displayLocalCurrencyName,
  formatFractionalPart,
  formatIntegralPart,
  formatPriceText,
} from '@/utils/prices';

import {priceColorReducer, type Amount} from './priceRules';
import {PriceTestIds} from './testIds';

interface SellingPriceProps {
  sellingPrice: Amount;
  disabled?: boolean;
  smallPrice?: boolean;
  /** On a card the digits are smaller, and the currency may wrap to the next line. */
  onCard?: boolean;
  /** Text before the price, "de la ". */
  prefix?: string;
  /** For products with a price per unit: "m2" shows "lei/m²". */
  unit?: string;
}

/**
 * Units written with a raised digit. Any other unit has no entry and is printed unchanged.
 */
const superscripts: Partial<Record<string, string>> = {m2: '2', m3: '3'};

/**
 * Draws nothing when there is no price, but a price of 0 still appears, as "0,00 lei".
 */
export function SellingPrice({
  sellingPrice,
  disabled = false,
  smallPrice = false,
  onCard = false,
  prefix,
  unit,
}: SellingPriceProps) {
  const {colors, isKelda} = useTheme();
  // The three undefined arguments fill parameters that priceColorReducer ignores, to reach the
  // palette in fifth place. Left out, the palette would default to themeStyles instead of the
  // current theme.
  const face = {
    color: priceColorReducer(disabled, undefined, undefined, undefined, colors),
    fontFamily: isKelda ? fonts.mediumBoldFont : fonts.boldFont,
  };
  const textStyle = [styles.integralPart, smallPrice && styles.smallIntegralPart, face];
  // For "m2" this is "2", so the unit is drawn as "/m" and a raised 2; for "kg" it is undefined
  // and "/kg" is drawn whole.
  const superscript = unit && superscripts[unit];
  const integralPart = formatIntegralPart(sellingPrice);
  // The formatted text is tested and not the amount, since a check for a falsy amount would also
  // hide a gift that costs 0.
  if (integralPart === '') {
    return null;
  }

  return (
    // Read as one amount, not digit group by digit group.
    <PlainView
      accessible
      role="img"
      aria-label={`${prefix ?? ''}${formatPriceText(sellingPrice)}${unit ? `/${unit}` : ''}`}
      style={[styles.row, onCard && styles.wrappingRow]}
    >
      {prefix && <PlainText style={[face, styles.prefix]}>{prefix}</PlainText>}
      <PlainText testID={PriceTestIds.Integer} style={[textStyle, onCard && styles.cardIntegralPart]}>
        {integralPart},
      </PlainText>
      <PlainText
        testID={PriceTestIds.Decimal}
        style={[styles.fraction, smallPrice && styles.smallFraction, onCard && styles.cardFraction, face]}
      >
        {formatFractionalPart(sellingPrice)}
      </PlainText>
      <PlainText testID={PriceTestIds.Currency} style={[textStyle, styles.currency]}>
        {displayLocalCurrencyName(sellingPrice)}
      </PlainText>
      {unit && <PlainText style={[textStyle, styles.unit]}>/{superscript ? 'm' : unit}</PlainText>}
      {superscript && <PlainText style={[face, styles.superscript]}>{superscript}</PlainText>}
    </PlainView>
  );
}

/**
 * Card styles come after the small ones in the arrays, so the card's font sizes win when both are
 * set. The row aligns its parts at the bottom; the decimals and the raised digit override that to
 * sit at the top.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end'},
  wrappingRow: {flexWrap: 'wrap'},
  prefix: {fontSize: 13, lineHeight: 24},
  integralPart: {fontSize: 20, lineHeight: 26},
  smallIntegralPart: {fontSize: 14, lineHeight: 16},
  fraction: {alignSelf: 'flex-start', fontSize: 12, lineHeight: isIOS ? 19 : 18},
  smallFraction: {fontSize: 8, lineHeight: 10},
  cardIntegralPart: {fontSize: 19},
  cardFraction: {fontSize: 13, lineHeight: isIOS ? 23 : 22},
  currency: {marginLeft: 5},
  unit: {marginLeft: 2},
  superscript: {alignSelf: 'flex-start', fontSize: 10, lineHeight: 13, top: 1},
});
