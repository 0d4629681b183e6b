/*
 * Draws one or two small lines above the price of an open-box offer: what a new unit costs and, on
 * request, how much less the offer costs. Both lines share one layout, with smaller decimals.
 */
import {StyleSheet, View} from 'react-native';

import {fonts} from '@/theme/fonts';
import {isIOS} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {formatFractionalPart, formatIntegralPart, toBani} from '@/utils/prices';

import {isPriced, type Amount} from './priceRules';

interface ResealedDifferenceProps {
  newPrice: Amount;
  /**
   * When it is missing or 0, the line with the difference is left out.
   */
  sellingPrice: Amount;
  withDifference: boolean;
}

/** For open-box offers: the price of a new unit, and the difference to it. */
export function ResealedDifference({newPrice, sellingPrice, withDifference}: ResealedDifferenceProps) {
  // Subtracted in whole bani, because fractions of a leu aren't exact in floating point. For 1000
  // and 700 that is (100000 - 70000) / 100 = 300, shown as "300,00". A dearer offer would give a
  // negative amount.
  const difference = (toBani(newPrice) - toBani(sellingPrice)) / 100;
  return (
    <>
      <ResealedLine label="Nou: " amount={newPrice} />
      {withDifference && isPriced(sellingPrice) && (
        <View style={styles.difference}>
          <ResealedLine label="Diferenta: " amount={difference} />
        </View>
      )}
    </>
  );
}

/**
 * Each line is one accessible element, so its label and amount are read together.
 */
function ResealedLine({label, amount}: {label: string; amount: Amount}) {
  const {roles} = useTheme();
  const color = {color: roles.mutedText};
  return (
    <View accessible style={styles.row}>
      <Text style={[styles.integralPart, color]}>
        {label}
        {formatIntegralPart(amount)},
      </Text>
      <Text style={[styles.fraction, color]}>{formatFractionalPart(amount)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  difference: {marginTop: -5},
  integralPart: {fontFamily: fonts.mediumBoldFont, fontSize: 12, lineHeight: 20},
  fraction: {fontFamily: fonts.mediumBoldFont, fontSize: 9, lineHeight: isIOS ? 17 : 15},
});
