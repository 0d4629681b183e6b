import type {CartBundle} from '@/models/cart';

import {ProductLink} from './ProductLink';
import {PackFrame} from '../CartBundleItem/PackFrame';
import {PackPrice} from '../CartBundleItem/PackPrice';
import {packPieces} from '../model/packPieces';
import {SummaryProductInfo} from '../summary/SummaryProductInfo';

/** A promo pack that is about to be ordered. */
export const OrderSummaryBundleItem = ({bundle}: {bundle: CartBundle}) => (
  <PackFrame
    products={packPieces(bundle)}
    renderProduct={product => (
      <ProductLink line={product}>
        <SummaryProductInfo hidePrice product={product} />
      </ProductLink>
    )}
  >
    <PackPrice pack={bundle} />
  </PackFrame>
);
