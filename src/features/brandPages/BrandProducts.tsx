/*
 * Shows recommended products as a heading and a wrapping grid of cards. It holds no state:
 * products come from the caller, and a tap goes back to it with the product and its position.
 */
import {StyleSheet, View} from 'react-native';

import {productCardInputs} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import type {ProductListItem} from '@/models/catalogue';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface BrandProductsProps {
  /** The brand or its category. */
  name: string;
  products: readonly ProductListItem[];
  /**
   * The index counts from 0 in the order of the products given.
   */
  onPress: (product: ProductListItem, index: number) => void;
}

/** The products that a brand's page recommends, in two columns. */
export function BrandProducts({name, products, onPress}: BrandProductsProps) {
  // The SKU is the key, so a product may occur once in the list. The index and the press handler
  // follow the spread inputs and therefore win over properties of the same name. An empty list
  // still shows the heading.
  return (
    <View>
      <Text variant="title" role="heading" style={styles.heading}>
        Produse {name} recomandate
      </Text>
      <View style={styles.grid}>
        {products.map((product, index) => (
          <ProductCard
            key={product.sku}
            {...productCardInputs(product)}
            index={index}
            onPress={() => onPress(product, index)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {marginHorizontal: MEDIUM_SIZE, marginBottom: SMALL_SIZE},
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
});
