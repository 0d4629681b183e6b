/*
 * Shows the recommended price as "PRP: 1.200,00 lei", optionally followed by an info icon that
 * explains the abbreviation in a message. The amount is split into three texts so that the
 * decimals can be smaller, and one label on their container reads them out as a whole.
 */
import {StyleSheet, View} from 'react-native';

import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {t} from '@/i18n';
import {themeStyles} from '@/theme/palettes';
import {isIOS} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {textVariants} from '@/theme/textVariants';
import {useTheme} from '@/theme/useTheme';
import {
  displayLocalCurrencyName,
  formatFractionalPart,
  formatIntegralPart,
  formatPriceText,
} from '@/utils/prices';

import type {Amount} from './priceRules';
import {PRPriceTestIDs} from './testIds';

interface PRPriceProps {
  /**
   * May be missing by its type, but ProductPrice draws this component only when both prices are
   * set and the selling price is the lower one.
   */
  msrpPrice?: Amount;
  hasInfotip?: boolean;
}

/** The manufacturer's recommended price. */
export function PRPrice({msrpPrice, hasInfotip = false}: PRPriceProps) {
  const {roles} = useTheme();
  const {addMessage} = useGeneralMessage();
  const textStyle = [textVariants.label, {color: roles.text}];
  // The icon stays outside the accessible view: inside it, screen readers would treat both as one
  // element and couldn't reach the button.
  return (
    <View style={styles.row}>
      <View
        accessible
        role="img"
        aria-label={`Pret recomandat de producator: ${formatPriceText(msrpPrice)}`}
        testID={PRPriceTestIDs.FullPrice}
        style={styles.price}
      >
        <Text style={textStyle}>PRP: {formatIntegralPart(msrpPrice)}</Text>
        <Text style={[textStyle, styles.fraction]}>,{formatFractionalPart(msrpPrice)}</Text>
        <Text style={textStyle}> {displayLocalCurrencyName(msrpPrice)}</Text>
      </View>
      {hasInfotip && (
        <VMIconFont
          name="info"
          size={18}
          color={themeStyles.mediumGray}
          style={styles.info}
          label="Ce inseamna PRP"
          onPress={() => addMessage(t('product:prpDescription'), 'info')}
        />
      )}
    </View>
  );
}

/**
 * The price may shrink and wrap, which keeps the icon within the row when space is short.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  price: {flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap'},
  fraction: {fontSize: 11, lineHeight: isIOS ? 17 : 16},
  info: {marginLeft: 5, top: 2},
});
