/*
 * Draws a promo pack of the cart, either as a frame around its products, each with its own
 * services, or as a plain card when it has no products to show. Deleting always concerns the pack
 * as a whole and goes through onDelete, while services are added and listed per product with the
 * pack's id.
 */
import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {PackFrame} from '@/features/cart/CartBundleItem/PackFrame';
import {packPieces} from '@/features/cart/model/packPieces';
import type {SellerSectionEntry} from '@/features/cart/older/sellerSections';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {AddServices} from './AddServices';
import {BasketProduct} from './BasketProduct';
import {BasketQuantity} from './BasketQuantity';
import {BoughtServices} from './BoughtServices';
import {deletionOf, type Deletion} from './deletion';

interface BasketPackProps {
  entry: Extract<SellerSectionEntry, {promo: true}>;
  /** Asks the shopper first. */
  onDelete: (deletion: Deletion) => void;
}

/** A promo pack of the cart. The delete button at its first product deletes the whole pack. */
export function BasketPack({entry, onDelete}: BasketPackProps) {
  const {id, name} = entry.item;
  // Computed once per render and used for both the frame and the comparison with products[0]. That
  // comparison is by identity, so the frame has to pass back the same objects for the delete
  // button to appear.
  const products = packPieces(entry.item);
  const deletePack = () => onDelete(deletionOf(entry));

  // With an empty list, such as a pack whose products are [], there is no first product to carry
  // the delete button, so the card shows the pack's name and a quantity control that gets
  // deletePack.
  return products.length > 0 ? (
    <PackFrame
      products={products}
      renderProduct={product => (
        <View style={styles.product}>
          <BasketProduct
            isInPack
            line={product}
            onDelete={product === products[0] ? deletePack : undefined}
          />
          <AddServices line={product} bundleId={id} />
          <BoughtServices line={product} services={product.child_items ?? []} bundleId={id} />
        </View>
      )}
    />
  ) : (
    <CardFrame style={styles.card}>
      <Text variant="label">{name}</Text>
      <BasketQuantity entry={entry} onDelete={deletePack} />
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  product: {gap: SMALL_SIZE},
  card: {gap: SMALL_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
});
