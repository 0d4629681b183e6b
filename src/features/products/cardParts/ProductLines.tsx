/*
 * Lists the text lines of a product card in a fixed order: name, variants, stock and rating. The
 * name is rendered in every case, and the others appear when their value is present. The lines are
 * returned in a fragment without a container, so the caller supplies the layout around them.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Icons} from '@/brands/Icons';
import {cardLinkProps} from '@/components/TextLink/linkProps';
import {MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME} from '@/constants/constants';
import {fonts} from '@/theme/fonts';
import {themeStyles, toastColors} from '@/theme/palettes';
import {PlainText, PlainView} from '@/theme/plainElements';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {CardRating} from './CardRating';
import {ProductsListingCardIds} from './testIds';

interface ProductLinesProps {
  description?: string;
  /** Makes the name a link for screen readers and the keyboard. */
  onPressName?: () => void;
  disabled?: boolean;
  variationInfoText?: string;
  stockLine?: ReactNode;
  /** Without it, or when it is NaN, there is no rating line. */
  rating?: number;
  /**
   * Defaults to 0, so a rated product without this value shows "(0)" after its rating.
   */
  numberOfReviews?: number;
  /**
   * Used for the link address of the name, and thus without effect when onPressName is missing.
   */
  productSKU?: string;
  /** The larger texts of the list card. */
  inList?: boolean;
}

/** Name, variants, stock and rating of a product card. */
export function ProductLines({
  description,
  onPressName,
  disabled = false,
  variationInfoText,
  stockLine,
  rating,
  numberOfReviews = 0,
  productSKU,
  inList = false,
}: ProductLinesProps) {
  const {roles} = useTheme();
  // Shared by the name and the rating. The variants line keeps its own grey, and stockLine arrives
  // as a finished element with its own colours.
  const color = disabled ? themeStyles.disabledProductText : roles.text;
  // Tests for a finite number and not for a truthy one, so a rating of 0 is still shown, as
  // "0.00". The comparison with undefined also narrows the type for CardRating.
  const isRated = rating !== undefined && Number.isFinite(rating);
  // Without onPressName the spread adds nothing and the name stays plain text. The SKU is encoded
  // so that it remains one segment of the path: "A/1" becomes "/produs/cpd/A%2F1/". The fallback
  // to an empty string keeps the word "undefined" out of the address. The props after the spread
  // win over equal ones from cardLinkProps.
  return (
    <>
      <Text
        {...(onPressName &&
          cardLinkProps(`/produs/cpd/${encodeURIComponent(productSKU ?? '')}/`, onPressName))}
        testID={ProductsListingCardIds.Title}
        numberOfLines={MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME}
        style={[styles.name, inList && styles.listName, {color}]}
      >
        {description}
      </Text>
      {!!variationInfoText && (
        <PlainView style={styles.line}>
          <Icons.Variations width={16} height={16} fill={toastColors.variantsGray} />
          <PlainText style={styles.variations}>{variationInfoText}</PlainText>
        </PlainView>
      )}
      {stockLine}
      {isRated && (
        <CardRating
          rating={rating}
          numberOfReviews={numberOfReviews}
          color={color}
          starSize={inList ? 18 : 14}
        />
      )}
    </>
  );
}

/**
 * The minimum height of 55 holds three lines of 18, which is 54, so the lines below start at the
 * same height for names of one to three lines. In the list card three lines of 19 take 57 and
 * exceed it.
 */
const styles = StyleSheet.create({
  name: {minHeight: 55, fontFamily: fonts.mediumBoldFont, fontSize: 14, lineHeight: 18},
  listName: {fontSize: 15, lineHeight: 19},
  line: {flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 5},
  variations: {color: toastColors.variantsGray, fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 18},
});
