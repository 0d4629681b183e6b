/*
 * Draws the card of one saved item: product details, the price for all its pieces, and a row of
 * actions that move it to the cart, mark it as a favourite or delete it. The card keeps no state
 * of its own. The item's sku links the busy layer to the move, so one card can be covered while
 * the others stay usable.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {CardFrame} from '@/components/Card/CardFrame';
import {ProductPrice} from '@/components/ProductPrice/ProductPrice';
import {Subject} from '@/components/Touchable/Subject';
import {BusyLayer} from '@/features/cart/BusyLayer';
import {DeleteItem} from '@/features/cart/CartItem/DeleteItem';
import {FavouriteItem} from '@/features/cart/CartItem/FavouriteItem';
import {LineAction} from '@/features/cart/CartItem/LineAction';
import {ProductInfo} from '@/features/cart/CartItem/ProductInfo';
import {removeProductForToLater} from '@/features/cart/changes/savedItems';
import {isProductResealed} from '@/features/cart/model/lineKinds';
import {priceOfPieces} from '@/features/cart/model/priceOfPieces';
import {tellsNewPrice} from '@/features/cart/model/tellsNewPrice';
import {t} from '@/i18n';
import type {CartLine} from '@/models/cart';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** An item that was saved for later, and where it can go from there. `index` is its position in the list. */
export function SavedItem({item, index}: {item: CartLine; index: number}) {
  const {roles} = useTheme();
  // The quantity counts as 0 when it is missing, and the price calculation below is given that 0.
  const {id, sku, seller_id, selling_price, base_price, quantity = 0, promo, discount_type} = item;
  // Both prices are for the whole quantity, so 2 pieces at a base_price of 150 give 300, and a
  // price that can't be worked out is passed on as 0. Without a discount_type the discount is
  // shown as a percentage. Boolean(promo) keeps an empty string from being rendered outside a
  // Text, which React Native does not allow. Moving to the cart identifies the item by seller and
  // id; the sku goes along as the key that BusyLayer also gets.
  return (
    <Subject value={item.name}>
      <CardFrame style={styles.card}>
        <BusyLayer item={sku} />
        <ProductInfo product={item} />
        <View style={styles.price}>
          {Boolean(promo) && <Text variant="captionLabel">{t('product:totalPricePromoPack')}</Text>}
          <ProductPrice
            sellingPrice={priceOfPieces(selling_price, quantity) ?? 0}
            basePrice={priceOfPieces(base_price, quantity) ?? 0}
            discountType={discount_type ?? 'percentage'}
            resealed={isProductResealed(item)}
            withResealedNewPrice={tellsNewPrice(item)}
            testID="SavedItem/Price"
          />
        </View>
        <View style={[styles.actions, {borderTopColor: roles.divider}]}>
          <LineAction
            icon={Icons.ShoppingCartIcon}
            testID="SavedItem/MoveToCart"
            onPress={() => void removeProductForToLater(seller_id, id, sku)}
          >
            {t('misc:moveToCart')}
          </LineAction>
          <FavouriteItem fromSaveForLater product={item} index={index} />
          <DeleteItem fromSaveForLater product={item} />
        </View>
      </CardFrame>
    </Subject>
  );
}

/**
 * The card has no bottom padding, so the row of actions reaches its lower edge, and the row's top
 * border separates it from the price.
 */
const styles = StyleSheet.create({
  card: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, paddingBottom: 0},
  price: {alignItems: 'flex-end'},
  actions: {flexDirection: 'row', gap: SMALL_SIZE, borderTopWidth: 1},
});
