/*
 * Draws the price block of a card from top to bottom: a prefix line for prepay products, one
 * comparison price, the selling price and the monthly instalment. The comparison price is chosen
 * by upperLine, where the first matching case wins. The block grows to fill the free height and
 * aligns its content to the bottom, so the height of the last line decides where the prices stand.
 */
import {StyleSheet} from 'react-native';

import {InstalmentLine} from '@/components/ProductPrice/Instalments';
import {OldPrice} from '@/components/ProductPrice/OldPrice';
import {shouldShowPRPPrice} from '@/components/ProductPrice/priceRules';
import {PRPrice} from '@/components/ProductPrice/PRPrice';
import {ResealedDifference} from '@/components/ProductPrice/ResealedDifference';
import {SellingPrice} from '@/components/ProductPrice/SellingPrice';
import {ProductsListingCardIds} from '@/features/products/cardParts/testIds';
import {t} from '@/i18n';
import type {Num} from '@/models/common';
import {fonts} from '@/theme/fonts';
import {PlainView} from '@/theme/plainElements';
import {Text} from '@/theme/Text';

interface ProductPriceSectionProps {
  sellingPrice: number;
  basePrice?: number;
  /** For open-box offers: the price of a new unit. */
  price?: Num;
  renderDiscountedPrice: boolean;
  discountType?: string | null;
  msrp_price?: number | null;
  resealed: boolean;
  isPrepayProduct: boolean;
  /**
   * packageUnit is shown after this is set; without it the selling price gets no unit, even if
   * packageUnit has a value.
   */
  pricePerPackage?: boolean;
  packageUnit?: string;
  /**
   * A missing value becomes 0, which counts as no instalments.
   */
  installmentsPrice?: number;
  disabled?: boolean;
  showAddToCart: boolean;
  /** Leaves space for the cart button in the lower right corner. */
  besideButton: boolean;
}

export function ProductPriceSection({
  sellingPrice,
  basePrice,
  price,
  renderDiscountedPrice,
  discountType = null,
  msrp_price: msrpPrice,
  resealed,
  isPrepayProduct,
  pricePerPackage = false,
  packageUnit,
  installmentsPrice = 0,
  disabled = false,
  showAddToCart,
  besideButton,
}: ProductPriceSectionProps) {
  // Yields at most one element. An open-box offer that also has renderDiscountedPrice set shows
  // the comparison with a new unit and not the old price, because resealed is tested first.
  const upperLine = () => {
    if (resealed) {
      return <ResealedDifference newPrice={price} sellingPrice={sellingPrice} withDifference={false} />;
    }
    if (renderDiscountedPrice) {
      return (
        <OldPrice
          onCard
          basePrice={basePrice}
          sellingPrice={sellingPrice}
          discountType={discountType}
          disabled={disabled}
        />
      );
    }
    // The PRP is the last choice, reached when the product is neither resealed nor discounted.
    // Returning null leaves no gap above the selling price.
    return shouldShowPRPPrice(sellingPrice, msrpPrice) ? <PRPrice msrpPrice={msrpPrice} /> : null;
  };

  // The instalment wrapper is rendered in every case, but its height depends on the props. Beside
  // the button it is fixed at 40, with or without instalments. Otherwise it is as high as its
  // content: the instalment line, the 14 high placeholder when showAddToCart is set, or nothing.
  return (
    <PlainView
      testID={ProductsListingCardIds.Price}
      style={[
        styles.section,
        showAddToCart && styles.sectionAboveButton,
        besideButton && styles.sectionBesideButton,
      ]}
    >
      {isPrepayProduct && (
        <Text tone="faint" style={styles.from}>
          {t('product:from')}
        </Text>
      )}
      {upperLine()}
      <SellingPrice
        onCard
        sellingPrice={sellingPrice}
        disabled={disabled}
        prefix={resealed ? t('product:from').toLowerCase() : undefined}
        unit={pricePerPackage ? packageUnit : undefined}
      />
      <PlainView style={besideButton && styles.lineBesideButton}>
        {installmentsPrice > 0 ? (
          <InstalmentLine onCard monthlyPrice={installmentsPrice} />
        ) : (
          // Keeps the line free, so that the prices of adjacent cards are aligned.
          showAddToCart && <PlainView style={styles.noInstalments} />
        )}
      </PlainView>
    </PlainView>
  );
}

/**
 * sectionBesideButton comes last in the style list and replaces the bottom padding of 10 with 0,
 * so the 40 high instalment line ends at the section's lower edge. Its right margin of 40 keeps
 * the text away from the corner.
 */
const styles = StyleSheet.create({
  section: {
    flexGrow: 1,
    alignItems: 'flex-start',
    justifyContent: 'flex-end',
    marginHorizontal: 10,
    paddingTop: 20,
    paddingBottom: 10,
  },
  sectionAboveButton: {paddingTop: 15},
  sectionBesideButton: {paddingBottom: 0},
  lineBesideButton: {height: 40, justifyContent: 'center', marginRight: 40},
  noInstalments: {height: 14},
  from: {fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 18},
});
