/*
 * Shows the product cards in the settings they serve: a listing, sliders, the comparison and the
 * favourites. In the listing and favourites examples each card merges two sets of props for the
 * same item, one with its stock and price and one with its handlers. The favourite and compare
 * handlers come from shared hooks, and the side bar at the end receives no products through props.
 */
import {StyleSheet, View} from 'react-native';

import {useGeneralMessage} from '@/components/GeneralMessage/GeneralMessageProvider';
import {productCardInputs, variationInputs} from '@/features/products/cardParts/productCardInputs';
import {CompareProductsSideBar} from '@/features/products/CompareProductsSideBar/CompareProductsSideBar';
import {ListProductCard} from '@/features/products/ListProductCard/ListProductCard';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import {useCompareHandler} from '@/features/products/useCompareHandler';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {Example} from '@/gallery/Example';
import {listedProducts} from '@/gallery/listedProducts';
import {Section} from '@/gallery/Section';
import type {ProductListItem} from '@/models/catalogue';

/**
 * Derives availability and price from the item. It is sold out only when stock_status and
 * pickup_is_in_stock are both 0, and resealed pieces count only then. Sold out with resealed_count
 * 2 gives resealed true, disabled false and lowest_price; sold out with 0 gives disabled true and
 * the normal price; in stock with 2 still gives the normal price. The derived fields follow the
 * spreads, so they win over spread fields of the same name.
 */
const listingInputs = (item: ProductListItem) => {
  const isSoldOut = item.stock_status === 0 && item.pickup_is_in_stock === 0;
  const resealed = isSoldOut && item.resealed_count > 0;
  return {
    ...productCardInputs(item),
    ...variationInputs(item),
    disabled: isSoldOut && !resealed,
    resealed,
    sellingPrice: resealed ? item.lowest_price : item.price,
  };
};

/**
 * The slider and comparison cards take listedProducts[0] to [3] by position, so that list needs at
 * least four entries. They use productCardInputs alone, without the sold-out and resealed rules of
 * listingInputs. In the mapped examples sku is the React key and must be unique.
 */
export function ProductCardsSection() {
  const {addMessage} = useGeneralMessage();
  const toggleFavorite = useGuestFavorite();
  // Supplies only the text about the limit of four products; the hook decides when to call it.
  const toggleCompare = useCompareHandler(() => addMessage('Poti compara maxim patru produse'));
  // compare and onPress are bound to the item here, while toggleFavorite is handed over unwrapped.
  // Pressing a card shows the product's name as a message instead of navigating.
  const actions = (item: ProductListItem) => ({
    toggleFavorite,
    compare: () => toggleCompare(item),
    onPress: () => addMessage(item.name, 'info'),
  });

  return (
    <Section>
      <Example title="ProductCard in a listing">
        <View style={styles.grid}>
          {listedProducts.map(item => (
            <View key={item.sku} style={styles.cell}>
              <ProductCard
                {...listingInputs(item)}
                {...actions(item)}
                showAddToCart
                containerStyle={styles.fill}
              />
            </View>
          ))}
        </View>
      </Example>
      <Example title="ProductCard in sliders and in the comparison">
        <View style={styles.grid}>
          <View style={styles.cell}>
            <ProductCard {...productCardInputs(listedProducts[0])} containerStyle={styles.fill} />
          </View>
          <View style={styles.cell}>
            <ProductCard
              inHistory
              {...productCardInputs(listedProducts[1])}
              {...actions(listedProducts[1])}
              containerStyle={styles.fill}
            />
          </View>
          <View style={styles.cell}>
            <ProductCard
              inCompare
              showAddToCart
              deleteFromCompare
              {...productCardInputs(listedProducts[2])}
              toggleFavorite={toggleFavorite}
              containerStyle={styles.fill}
            />
          </View>
          <View style={styles.cell}>
            <ProductCard
              inCompare
              scrolledDown
              {...productCardInputs(listedProducts[3])}
              containerStyle={styles.fill}
            />
          </View>
        </View>
      </Example>
      <Example title="ListProductCard in a listing">
        <View style={styles.list}>
          {listedProducts.map(item => (
            <ListProductCard key={item.sku} {...listingInputs(item)} {...actions(item)} showAddToCart />
          ))}
        </View>
      </Example>
      <Example title="ListProductCard among the favourites">
        <View style={styles.list}>
          {listedProducts.map(item => (
            <ListProductCard key={item.sku} {...listingInputs(item)} {...actions(item)} extraOptions />
          ))}
        </View>
      </Example>
      <Example title="CompareProductsSideBar, with the products chosen above">
        <View style={styles.compareBar}>
          <CompareProductsSideBar containerBottom={10} />
        </View>
      </Example>
    </Section>
  );
}

/**
 * Two cells share a row: 45% twice plus the gap of 10 fits once the grid is at least 100 wide, and
 * a third would pass 100%. flexGrow then fills the rest, so a lone last cell stretches over the
 * whole row.
 */
const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', gap: 10},
  cell: {flexGrow: 1, flexBasis: '45%'},
  fill: {width: '100%'},
  list: {gap: 10},
  compareBar: {height: 320, marginRight: -15},
});
