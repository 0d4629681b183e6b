/*
 * Shows a titled row of product cards, or nothing at all when there are no products, so the title
 * never stands alone. Each list item is turned into card props, and a press hands the item itself
 * back to the parent with its index.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {VMSlider} from '@/components/VMSlider/VMSlider';
import {productCardInputs} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import type {ProductListItem} from '@/models/catalogue';
import {SMALL_SIZE} from '@/theme/scaling';

const MIN_CARD_WIDTH = 160;

interface OffersSliderProps {
  title: string;
  /**
   * SKUs serve as the list's keys, so none may occur twice.
   */
  products: readonly ProductListItem[];
  onPressProduct: (product: ProductListItem, index: number) => void;
}

export function OffersSlider({title, products, onPressProduct}: OffersSliderProps) {
  const {width: windowWidth} = useWindowDimensions();
  // Stands below the hook, which has to run at every render.
  if (products.length === 0) {
    return null;
  }
  // The minimum applies to windows narrower than (160 + 20) * 2.2 = 396. A width of 360 would give
  // about 144 and becomes 160, while 800 gives about 344.
  const cardStyle = {width: Math.max(MIN_CARD_WIDTH, windowWidth / 2.2 - 20), marginLeft: SMALL_SIZE};
  return (
    <View style={styles.slider}>
      <VMSlider
        title={title}
        data={products}
        keyExtractor={({sku}) => sku}
        withProgressIndicator
        render={({item, index}) => (
          <ProductCard
            {...productCardInputs(item)}
            index={index}
            containerStyle={cardStyle}
            onPress={() => onPressProduct(item, index)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({slider: {marginTop: 27}});
