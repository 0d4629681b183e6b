import {deleteProduct} from '@/features/cart/changes/deleteProduct';
import type {SellerSectionEntry} from '@/features/cart/older/sellerSections';

/** Takes something out of the cart, once the shopper has confirmed it. */
export type Deletion = () => Promise<unknown>;

export const deletionOf =
  ({promo, item}: SellerSectionEntry): Deletion =>
  () =>
    promo
      ? deleteProduct({sku: String(item.id), seller_id: item.seller_id, quantity: item.quantity}, item.id)
      : deleteProduct(item);
