import {StyleSheet, Text, View} from 'react-native';

import {fonts} from '@/theme/fonts';
import {isIOS} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';
import {displayLocalCurrencyName, formatFractionalPart, formatIntegralPart} from '@/utils/prices';

import {priceColorReducer, type Amount} from './priceRules';
import {PriceTestIds} from './testIds';

interface SellingPriceProps {
  sellingPrice: Amount;
  disabled: boolean;
  smallPrice: boolean;
  /** Shown after the currency for products that are priced by the unit. */
  unit?: string;
}

const raisedDigits: Partial<Record<string, string>> = {m2: '2', m3: '3'};

export function SellingPrice({sellingPrice, disabled, smallPrice, unit}: SellingPriceProps) {
  const {colors, isKelda} = useTheme();
  const face = {
    color: priceColorReducer(disabled, undefined, undefined, undefined, colors),
    fontFamily: isKelda ? fonts.mediumBoldFont : fonts.boldFont,
  };
  const textStyle = [styles.integralPart, smallPrice && styles.smallIntegralPart, face];
  const raisedDigit = unit && raisedDigits[unit];

  return (
    <View accessible style={styles.row}>
      <Text testID={PriceTestIds.Integer} style={textStyle}>
        {formatIntegralPart(sellingPrice)},
      </Text>
      <Text testID={PriceTestIds.Decimal} style={[styles.fraction, smallPrice && styles.smallFraction, face]}>
        {formatFractionalPart(sellingPrice)}
      </Text>
      <Text testID={PriceTestIds.Currency} style={[textStyle, styles.currency]}>
        {displayLocalCurrencyName(sellingPrice)}
      </Text>
      {unit && <Text style={[textStyle, styles.unit]}>/{raisedDigit ? 'm' : unit}</Text>}
      {raisedDigit && <Text style={[face, styles.raisedDigit]}>{raisedDigit}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-end'},
  integralPart: {fontSize: 20, lineHeight: 26},
  smallIntegralPart: {fontSize: 14, lineHeight: 16},
  fraction: {alignSelf: 'flex-start', fontSize: 12, lineHeight: isIOS ? 19 : 18},
  smallFraction: {fontSize: 8, lineHeight: 10},
  currency: {marginLeft: 5},
  unit: {marginLeft: 2},
  raisedDigit: {alignSelf: 'flex-start', fontSize: 10, top: -3},
});
