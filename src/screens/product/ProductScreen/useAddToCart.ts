/*
 * Sends a finished cart item to the cart and reports the addition. The lock surrounds the whole
 * sequence: isAdding is set, addProduct runs inside whileLoading, and an answer leads first to the
 * confirmation and then to the tracking events. Without an answer, nothing is shown or reported
 * here.
 */
import {useState} from 'react';

import {addProduct} from '@/features/cart/changes/addProduct';
import {showAddedToCart} from '@/features/cart/AddSheetContentV2/showAddedToCart';
import type {cartItem} from '@/features/product/addToCart/cartItem';
import {useLock} from '@/features/requests/useLock';
import {whileLoading} from '@/features/requests/whileLoading';
import type {Cart} from '@/models/cart';
import type {CatalogProduct, OfferSeller} from '@/models/product';
import {socialSdk} from '@/platform/socialSdk';
import {trackProductAddToCart} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {socialProductEvent} from './useProductEvents';

/**
 * Derived from the function that builds the item, so the type follows its changes.
 */
type CartItem = ReturnType<typeof cartItem>;

const PLACE = 'product details';

/** Adds the product to the cart. Further presses are ignored while the request is pending. */
export function useAddToCart(product: CatalogProduct | undefined, seller: OfferSeller | undefined) {
  const {commonEventParams} = useFirebaseEvents();
  const runAlone = useLock();
  const [isAdding, setIsAdding] = useState(false);

  // Takes the product as an argument because addToCart has already ruled out undefined. The cart
  // is the one from addProduct's answer.
  const reportAddition = (cart: Cart, item: CartItem, bought: CatalogProduct) => {
    trackProductAddToCart(
      {
        cart,
        payload: {...item, seller_name: seller?.name, productName: bought.name},
        meta: {product: bought, actionQuantity: 1},
      },
      commonEventParams(PLACE, PLACE),
    );
    socialSdk.logEvent(
      'AddedToCart',
      socialProductEvent(bought.sku, bought.offers?.[0]?.price.selling_price),
    );
  };

  const addToCart = async (item: CartItem) => {
    if (!product) {
      return;
    }
    await runAlone(async () => {
      setIsAdding(true);
      await whileLoading(async () => {
        // During the wait, product and seller remain those of the render in which the button was
        // pressed, so the events describe what was added even if the page has changed since.
        const answer = await addProduct(item);
        if (answer) {
          showAddedToCart(item);
          reportAddition(answer.cart, item, product);
        }
      });
      setIsAdding(false);
    });
  };

  return {addToCart, isAdding};
}
