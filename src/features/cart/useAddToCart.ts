import {useRef, useState} from 'react';

import {whileLoading} from '@/features/requests/whileLoading';

import {type Addition, showAddedToCart} from './AddSheetContentV2/showAddedToCart';
import {type AddedProduct, type AdditionReport, addProduct} from './changes/addProduct';
import {currentCart} from './model/currentCart';

/**
 * Adds products to the cart and opens the sheet that confirms it. Further presses for the same product are ignored until
 * the answer is there. `withLoader` shows the app-wide loader meanwhile.
 */
export function useAddToCart({
  withLoader = false,
  fromReservation,
}: {withLoader?: boolean} & Pick<Addition, 'fromReservation'> = {}) {
  // Skus and not a flag: a list shows another product in the same card when it is scrolled.
  const pending = useRef(new Set<string>());
  const [addingSkus, setAddingSkus] = useState<readonly string[]>([]);

  const add = async (item: AddedProduct, report?: AdditionReport) => {
    const before = currentCart();
    if (await addProduct(item, report)) {
      showAddedToCart({...item, fromReservation, before});
    }
  };

  const addToCart = async (item: AddedProduct, report?: AdditionReport) => {
    const skus = pending.current;
    if (skus.has(item.sku)) {
      return;
    }
    skus.add(item.sku);
    setAddingSkus([...skus]);
    await (withLoader ? whileLoading(() => add(item, report)) : add(item, report));
    skus.delete(item.sku);
    setAddingSkus([...skus]);
  };

  return {addToCart, isAdding: (sku: string) => addingSkus.includes(sku)};
}
