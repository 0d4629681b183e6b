/*
 * Connects a card's add button to the cart: `addProductToCart` starts the addition, and `isAdding`
 * tells whether this SKU is on its way.
 */
import {buildSettings} from '@/config/buildSettings';
import type {AdditionReport} from '@/features/cart/changes/addProduct';
import {useAddToCart} from '@/features/cart/useAddToCart';
import {getLoadingState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';

import type {CardProps} from './cardProps';

/** Puts one piece of a card's product into the cart. */
export function useQuickAdd(
  {
    productSKU,
    price_seller_id: sellerId = buildSettings.WEBSITE_SELLER_ID || 1,
    product,
  }: Pick<CardProps, 'productSKU' | 'price_seller_id' | 'product'>,
  report: AdditionReport,
) {
  const store = useAppStore();
  const {addToCart, isAdding} = useAddToCart();
  return {
    isAdding: productSKU !== undefined && isAdding(productSKU),
    addProductToCart: () => {
      // The loading state is read at the press, so a handler from an earlier render still sees the
      // current one.
      if (productSKU && !getLoadingState(store.getState())) {
        const item = {sku: productSKU, quantity: 1, seller_id: sellerId};
        void addToCart(item, {productName: product?.name, ...report});
      }
    },
  };
}
