/*
 * Puts together the price block of a product: at most one comparison price, then the selling
 * price, then small print about units or packages, then the monthly instalment. The rules in
 * priceRules decide which comparison applies, and the child components do the drawing. The parts
 * are independent, so a missing selling price removes just its own line and not, for example, the
 * instalment.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {InstalmentBox, InstalmentLine} from './Instalments';
import {OldPrice} from './OldPrice';
import {hasOldPrice, isPriced, shouldShowPRPPrice, type Amount} from './priceRules';
import {PRPrice} from './PRPrice';
import {ResealedDifference} from './ResealedDifference';
import {SellingPrice} from './SellingPrice';

export interface ProductPriceProps {
  sellingPrice?: Amount;
  /** The old price. */
  basePrice?: Amount;
  /** For an open-box offer: what the product costs new. */
  price?: Amount;
  /**
   * Null or an empty value means no old price at all; leaving it out counts as "percentage".
   */
  discountType?: string | null;
  /** The manufacturer's recommended price. */
  msrpPrice?: Amount;
  /**
   * Hides the old price without letting the recommended price take its place.
   */
  hideDiscount?: boolean;
  /** Greys the price of a product that can't be bought. */
  disabled?: boolean;
  resealed?: boolean;
  /**
   * False removes the comparison from an open-box offer altogether.
   */
  withResealedNewPrice?: boolean;
  withDifferenceResealed?: boolean;
  hasInfoTip?: boolean;
  smallPrice?: boolean;
  /** In one row, without the discount badge. */
  inline?: boolean;
  /**
   * Ignored when pricePerPackage is set.
   */
  pricePerUnit?: string;
  /**
   * Adds packageUnit to the selling price and puts packagePrice on a line below.
   */
  pricePerPackage?: boolean;
  packageUnit?: string;
  /**
   * Printed as it comes: 112.28 reads "112.28 lei/buc", unlike the formatted selling price.
   */
  packagePrice?: Amount;
  installmentsPrice?: number | null;
  /**
   * Its name isn't shown; it only has to be present for the details link to appear.
   */
  installmentsProvider?: string;
  onPressInstallmentsProvider?: () => void;
  fromPDP?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  accessibilityLabel?: string;
}

export function ProductPrice({
  sellingPrice,
  basePrice,
  price,
  discountType = 'percentage',
  msrpPrice,
  hideDiscount = false,
  disabled = false,
  resealed = false,
  withResealedNewPrice = true,
  withDifferenceResealed = false,
  hasInfoTip = false,
  smallPrice = false,
  inline = false,
  pricePerUnit,
  pricePerPackage = false,
  packageUnit,
  packagePrice,
  installmentsPrice,
  installmentsProvider,
  onPressInstallmentsProvider,
  fromPDP = false,
  style,
  testID = '',
  accessibilityLabel = '',
}: ProductPriceProps) {
  const {roles} = useTheme();
  // A missing or zero price falls back to the base price. With price 1000 and basePrice 900, the
  // offer is compared with 1000.
  const newPrice = isPriced(price) ? price : basePrice;
  // Undefined becomes NaN and null becomes 0; neither is above 0, so no instalment is drawn.
  const monthlyPrice = Number(installmentsPrice);

  // The first rule that applies wins: open-box, old price, recommended price.
  const comparison = () => {
    if (resealed && !withResealedNewPrice) {
      return null;
    }
    // Without a new price there is no usable base price either, so an open-box offer that gets
    // past this can only show the recommended price.
    if (resealed && isPriced(newPrice)) {
      return (
        <ResealedDifference
          newPrice={newPrice}
          sellingPrice={sellingPrice}
          withDifference={withDifferenceResealed}
        />
      );
    }
    // A hidden old price returns null here instead of going on. At 1000 with an old price of 1100,
    // a recommended price of 1200 therefore stays hidden too.
    if (hasOldPrice(basePrice, sellingPrice, discountType)) {
      return hideDiscount ? null : (
        <OldPrice
          basePrice={basePrice}
          sellingPrice={sellingPrice}
          discountType={discountType}
          disabled={disabled}
          smallPrice={smallPrice}
          inline={inline}
        />
      );
    }
    return shouldShowPRPPrice(sellingPrice, msrpPrice) ? (
      <PRPrice msrpPrice={msrpPrice} hasInfotip={hasInfoTip} />
    ) : null;
  };

  return (
    <View
      testID={testID || undefined}
      accessibilityLabel={accessibilityLabel || undefined}
      style={[styles.block, inline && styles.inline, style]}
    >
      {comparison()}
      <SellingPrice
        sellingPrice={sellingPrice}
        disabled={disabled}
        smallPrice={smallPrice}
        unit={pricePerPackage ? packageUnit : undefined}
      />
      {Boolean(pricePerUnit) && !pricePerPackage && (
        <Text style={[styles.smallPrint, {color: roles.faintText}]}>{pricePerUnit}</Text>
      )}
      {pricePerPackage && isPriced(packagePrice) && (
        <Text style={[styles.smallPrint, {color: roles.text}]}>{packagePrice} lei/buc</Text>
      )}
      {monthlyPrice > 0 && !fromPDP && <InstalmentLine monthlyPrice={monthlyPrice} disabled={disabled} />}
      {monthlyPrice > 0 && fromPDP && (
        <InstalmentBox
          monthlyPrice={monthlyPrice}
          disabled={disabled}
          onPressDetails={installmentsProvider ? onPressInstallmentsProvider : undefined}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {flex: 1, justifyContent: 'center'},
  inline: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start'},
  smallPrint: {marginTop: 5, fontFamily: fonts.regularFont, fontSize: 10},
});
