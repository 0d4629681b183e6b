import {useState} from 'react';

import {addProduct} from '@/features/cart/changes/addProduct';
import {showAddedToCart} from '@/features/cart/AddSheetContentV2/showAddedToCart';

/** Puts one piece of an offer into the cart, one offer at a time. */
export function useAddOffer(sku: string) {
  const [addingSellerId, setAddingSellerId] = useState<number>();

  const add = async (sellerId: number) => {
    if (addingSellerId !== undefined) {
      return;
    }
    setAddingSellerId(sellerId);
    const answer = await addProduct({sku, quantity: 1, seller_id: sellerId});
    setAddingSellerId(undefined);
    if (answer) {
      showAddedToCart({sku, seller_id: sellerId});
    }
  };

  return {addingSellerId, add};
}
