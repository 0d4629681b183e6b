import {PackFrame} from '@/features/cart/CartBundleItem/PackFrame';
import {PackPrice} from '@/features/cart/CartBundleItem/PackPrice';
import {SummaryProductInfo} from '@/features/cart/summary/SummaryProductInfo';
import type {CartBundle, CartLine} from '@/models/cart';

interface CartSummaryBundleItemProps {
  cartItems: CartLine[];
  pack: CartBundle;
}

/** Products that are bought together, at one price. */
export const CartSummaryBundleItem = ({cartItems, pack}: CartSummaryBundleItemProps) => (
  <PackFrame
    products={cartItems}
    renderProduct={product => <SummaryProductInfo hidePrice product={product} />}
  >
    <PackPrice pack={pack} />
  </PackFrame>
);
