/*
 * Draws a suggested product as a row with its picture, name, rating and price. The optional parts
 * are worked out from the product: the stars are left out when there is nothing to average, and
 * the price when there is no selling price. The press goes to SuggestionRow as it is, so the
 * caller decides what it opens.
 */
import {StyleSheet, View} from 'react-native';

import {generateStarList} from '@/components/labels/StarList';
import {PictureField} from '@/components/PictureField/PictureField';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {VMImage} from '@/components/VMImage/VMImage';
import {averageRating} from '@/features/products/cardParts/productCardInputs';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getImagePath} from '@/utils/images';

import {SuggestionRow} from './SuggestionRow';
import type {Suggested} from './suggestionTargets';

interface ProductSuggestionProps {
  product: Suggested<'products'>;
  onPress: () => void;
}

export function ProductSuggestion({product, onPress}: ProductSuggestionProps) {
  const {roles} = useTheme();
  // A missing or zero base_price is replaced by the selling price further down: with a selling
  // price of 80 and no base price, ProductPrice gets 80 for both.
  const {name, image, selling_price, base_price, discount_type, reviews_value, reviews_count} = product;
  // Both numbers must be nonzero, so averageRating isn't called with a count of 0. The 0 used
  // instead also means "no rating", which is why the stars depend on rating > 0.
  const rating = reviews_value && reviews_count ? averageRating(reviews_value, reviews_count) : 0;
  // Decides the unit as well: a price_unit such as "lei/cutie" is split at the slash and "cutie"
  // is passed on. Without a slash, or for a product not priced this way, the unit stays undefined.
  const isPricedPerPackage = product.price_visibility === 'PerFactor';

  return (
    <SuggestionRow testID="Search/Product" onPress={onPress}>
      <PictureField style={styles.frame}>
        <VMImage
          source={{uri: getImagePath(image)}}
          resizeMode="contain"
          width={styles.picture.width}
          style={styles.picture}
        />
      </PictureField>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.name, {color: roles.text}]}>
          {name}
        </Text>
        {rating > 0 && (
          <View style={styles.rating}>
            {generateStarList(rating, 13)}
            <Text style={[styles.ratingText, {color: roles.placeholder}]}>
              {`${rating.toFixed(2)} (${reviews_count})`}
            </Text>
          </View>
        )}
        {!!selling_price && (
          <ProductPrice
            smallPrice
            inline
            sellingPrice={selling_price}
            basePrice={base_price || selling_price}
            discountType={discount_type}
            pricePerPackage={isPricedPerPackage}
            packageUnit={isPricedPerPackage ? product.price_unit?.split('/')[1] : undefined}
            style={styles.price}
          />
        )}
      </View>
    </SuggestionRow>
  );
}

/**
 * The picture's width is also passed to VMImage as a prop, so changing it here changes both. The
 * texts take the width that the picture leaves, which makes a long name wrap within the row.
 */
const styles = StyleSheet.create({
  frame: {padding: 3, ...leafCorners},
  picture: {width: 50, height: 50},
  texts: {flex: 1, gap: 3},
  name: {fontFamily: fonts.regularFont, fontSize: 13, lineHeight: 18},
  rating: {flexDirection: 'row', alignItems: 'center', gap: 1},
  ratingText: {marginLeft: 5, fontFamily: fonts.regularFont, fontSize: 12},
  price: {flex: 0},
});
