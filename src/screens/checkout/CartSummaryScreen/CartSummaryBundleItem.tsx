import {PackFrame} from '@/features/cart/CartBundleItem/PackFrame';
import {PackPrice} from '@/features/cart/CartBundleItem/PackPrice';
import {packPieces} from '@/features/cart/model/packPieces';
import {SummaryProductInfo} from '@/features/cart/summary/SummaryProductInfo';
import type {CartBundle} from '@/models/cart';

/** Products that are bought together, at one price. */
export const CartSummaryBundleItem = ({pack}: {pack: CartBundle}) => (
  <PackFrame
    products={packPieces(pack)}
    renderProduct={product => <SummaryProductInfo hidePrice product={product} />}
  >
    <PackPrice pack={pack} />
  </PackFrame>
);
