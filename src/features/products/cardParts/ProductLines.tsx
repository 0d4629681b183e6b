import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {generateStarList} from '@/components/labels/StarList';
import type {StockStyle} from '@/components/labels/stock';
import {MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME} from '@/constants/constants';
import {fonts} from '@/theme/fonts';
import {themeStyles, toastColors} from '@/theme/palettes';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {ProductsListingCardIds} from './testIds';

interface ProductLinesProps {
  description?: string;
  disabled?: boolean;
  variationInfoText?: string;
  /** None: no stock line. */
  stockStyle?: StockStyle;
  stockIcon?: ReactNode;
  /** None, or not a number: no rating line. */
  rating?: number;
  numberOfReviews?: number;
  productSKU?: string;
  /** The larger looks of the list card. */
  inList?: boolean;
}

/** Name, variants, stock and rating of a card's product. */
export function ProductLines({
  description,
  disabled = false,
  variationInfoText,
  stockStyle,
  stockIcon,
  rating,
  numberOfReviews = 0,
  productSKU,
  inList = false,
}: ProductLinesProps) {
  const {colors} = useTheme();
  const color = disabled ? themeStyles.disabledProductText : colors.textColor;
  const isRated = rating !== undefined && Number.isFinite(rating);
  return (
    <>
      <Text
        testID={ProductsListingCardIds.Title}
        numberOfLines={MAX_NUMBER_OF_LINES_FOR_PRODUCT_NAME}
        style={[styles.name, inList && styles.listName, {color}]}
      >
        {description}
      </Text>
      {!!variationInfoText && (
        <View style={styles.line}>
          <Icons.Variations width={16} height={16} fill={toastColors.variantsGray} />
          <Text style={styles.variations}>{variationInfoText}</Text>
        </View>
      )}
      {stockStyle && (
        <View style={styles.line}>
          {stockIcon}
          <Text style={[styles.stock, {color: stockStyle.color}]}>{stockStyle.status}</Text>
        </View>
      )}
      {isRated && (
        <View accessible style={styles.rating}>
          {generateStarList(rating, inList ? 18 : 14, productSKU)}
          <Text variant="caption" style={[styles.ratingText, {color}]}>
            {rating.toFixed(2)} ({numberOfReviews})
          </Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  name: {minHeight: 55, fontFamily: fonts.mediumBoldFont, fontSize: 14, lineHeight: 18},
  listName: {fontSize: 15, lineHeight: 19},
  line: {flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 5},
  variations: {color: toastColors.variantsGray, fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 18},
  stock: {flexShrink: 0, top: 1, fontFamily: fonts.boldFont, fontSize: 13, lineHeight: 18},
  rating: {flexDirection: 'row', alignItems: 'center', marginTop: 5},
  ratingText: {flexShrink: 0, marginLeft: 5},
});
