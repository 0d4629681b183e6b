/*
 * Draws the monthly instalment in two layouts: a line of small print, and a wrapping row of larger
 * text that can end in a link to the details. Both print the amount they are given without
 * checking it, so the caller has to leave them out when there is no instalment, as ProductPrice
 * does for amounts that aren't above 0.
 */
import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface InstalmentsProps {
  /**
   * Printed as a plain number, so 45.5 reads "45.5 lei", with a point and no padding to two
   * decimals.
   */
  monthlyPrice: number;
  /**
   * Fades the text in both layouts; in the box it also removes the link, even when a handler is
   * given.
   */
  disabled?: boolean;
}

/** The monthly instalment on a card. */
export function InstalmentLine({
  monthlyPrice,
  disabled = false,
  onCard = false,
}: InstalmentsProps & {onCard?: boolean}) {
  const {roles} = useTheme();
  return (
    <Text style={[styles.line, {color: roles.text}, disabled && styles.disabled]}>
      De la <Text style={onCard ? styles.mediumBold : styles.bold}>{monthlyPrice} lei</Text>/luna
    </Text>
  );
}

/** The monthly instalment on the product page, with a link to its details. */
export function InstalmentBox({
  monthlyPrice,
  disabled,
  onPressDetails,
}: InstalmentsProps & {onPressDetails?: () => void}) {
  const {roles} = useTheme();
  return (
    <View style={styles.box}>
      <Text style={[styles.boxText, {color: roles.text}, disabled && styles.disabled]}>
        In rate de la <Text style={styles.bold}>{monthlyPrice} de lei pe luna.</Text>
      </Text>
      {onPressDetails && !disabled && (
        <Touchable {...touchArea(sharedStyles.hitSlop)} onPress={() => onPressDetails()}>
          <Text tone="link" style={styles.details}>
            Detalii
          </Text>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The box wraps, so on a narrow screen the link moves below the text instead of being squeezed.
 */
const styles = StyleSheet.create({
  line: {fontFamily: fonts.regularFont, fontSize: 11, lineHeight: 14},
  bold: {fontFamily: fonts.boldFont},
  mediumBold: {fontFamily: fonts.mediumBoldFont},
  disabled: {opacity: 0.7},
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 5,
  },
  boxText: {fontFamily: fonts.regularFont, fontSize: 14},
  details: {fontFamily: fonts.mediumBoldFont, fontSize: 14, textDecorationLine: 'underline'},
});
