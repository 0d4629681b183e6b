import {useRef, useState} from 'react';

import {addProduct} from '@/features/cart/addProduct';
import {showAddedToCart} from '@/features/cart/AddSheetContentV2/showAddedToCart';
import type {cartItem} from '@/features/product/addToCart/cartItem';
import type {CatalogProduct, OfferSeller} from '@/models/product';
import {socialSdk} from '@/platform/socialSdk';
import {loadingFinish, loadingStart} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {trackProductAddToCart} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {socialProductEvent} from './useProductEvents';

const PLACE = 'product details';

/** Puts the product into the cart, one press at a time. */
export function useAddToCart(product: CatalogProduct | undefined, seller: OfferSeller | undefined) {
  const dispatch = useAppDispatch();
  const {commonEventParams} = useFirebaseEvents();
  const isSending = useRef(false);
  const [isAdding, setIsAdding] = useState(false);

  const addToCart = async (item: ReturnType<typeof cartItem>) => {
    if (!product || isSending.current) {
      return;
    }
    isSending.current = true;
    setIsAdding(true);
    dispatch(loadingStart());
    const answer = await addProduct(item);
    isSending.current = false;
    setIsAdding(false);
    dispatch(loadingFinish());
    if (answer) {
      showAddedToCart(item);
      trackProductAddToCart(
        {
          cart: answer.cart,
          payload: {...item, seller_name: seller?.name, productName: product.name},
          meta: {product, actionQuantity: 1},
        },
        commonEventParams(PLACE, PLACE),
      );
      socialSdk.logEvent(
        'AddedToCart',
        socialProductEvent(product.sku, product.offers?.[0]?.price.selling_price),
      );
    }
  };

  return {addToCart, isAdding};
}
