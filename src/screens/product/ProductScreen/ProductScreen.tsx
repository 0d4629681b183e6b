import {useRef} from 'react';

import {useRouteParams} from '@/navigation/routeParams';

import {ProductPage} from './ProductPage';

/** A variant of the product is a page of its own: no choice made for one goes into the cart with another. */
export function ProductScreen() {
  const {productSKU = ''} = useRouteParams<'ProductScreen'>() ?? {};
  const scrollOffset = useRef(0);
  return <ProductPage key={productSKU} productSKU={productSKU} scrollOffset={scrollOffset} />;
}
