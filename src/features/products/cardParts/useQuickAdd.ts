import {useState} from 'react';

import {buildSettings} from '@/config/buildSettings';
import {addProduct} from '@/features/cart/changes/addProduct';
import {showAddedToCart} from '@/features/cart/AddSheetContentV2/showAddedToCart';
import {getLoadingState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import type {CardProps, EventPlace} from './cardProps';

type QuickAddInput = Pick<CardProps, 'productSKU' | 'price_seller_id' | 'product'> & {
  place: EventPlace;
  onAdded?: () => void;
};

/** Puts one piece of a card's product into the cart. */
export function useQuickAdd({
  productSKU,
  price_seller_id: sellerId = buildSettings.WEBSITE_SELLER_ID || 1,
  product,
  place,
  onAdded,
}: QuickAddInput) {
  const store = useAppStore();
  // The product and not a flag: a list draws another product in the same card when it is scrolled.
  const [addingSku, setAddingSku] = useState<string>();
  const isAdding = addingSku !== undefined && addingSku === productSKU;

  const addProductToCart = async () => {
    if (!productSKU || isAdding || getLoadingState(store.getState())) {
      return;
    }
    setAddingSku(productSKU);
    const body = {sku: productSKU, quantity: 1, seller_id: sellerId};
    const answer = await addProduct(body, {productName: product?.name, place});
    setAddingSku(current => (current === productSKU ? undefined : current));
    if (answer) {
      showAddedToCart(body);
      onAdded?.();
    }
  };

  return {isAdding, addProductToCart};
}
