/*
 * Lays out a product's picture beside its name and price, compactly enough for the expanded
 * header. `headerProduct` derives the price details from the catalogue data, and this component
 * only passes them on to ProductPrice.
 */
import {StyleSheet, View} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {VMImage} from '@/components/VMImage/VMImage';
import type {CatalogProduct} from '@/models/product';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getImagePath} from '@/utils/images';

import {headerProduct} from './headerProduct';

/** Picture, name and price of a product whose page has been scrolled down. */
export function ProductSummary({product}: {product: CatalogProduct}) {
  const {isDark} = useTheme();
  // The price is taken out of the rest because it also decides whether ProductPrice is drawn. It
  // is undefined for a product without offers or no longer sold, and then only the name remains.
  // `Boolean` matters for a price of 0: a bare 0 would be rendered as text outside a Text, which
  // React Native rejects.
  const {sellingPrice, ...price} = headerProduct(product);
  return (
    <View style={styles.row}>
      <PictureField style={isDark && styles.darkFrame}>
        <VMImage
          source={{uri: getImagePath(product.image, '600x600')}}
          resizeMode="contain"
          width={styles.picture.width}
          style={styles.picture}
        />
      </PictureField>
      <View style={styles.texts}>
        <Text variant="captionLabel" numberOfLines={2}>
          {product.name}
        </Text>
        {Boolean(sellingPrice) && (
          <ProductPrice {...price} sellingPrice={sellingPrice} smallPrice style={styles.price} />
        )}
      </View>
    </View>
  );
}

/**
 * VMImage takes its width from `picture` too, so the size is set in one place. The name column
 * takes the remaining width, and `flex: 0` keeps the price from stretching.
 */
const styles = StyleSheet.create({
  row: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  darkFrame: {padding: 5},
  picture: {width: 50, height: 50},
  texts: {flex: 1},
  price: {flex: 0},
});
