import {useRef} from 'react';

import {useRouteParams} from '@/navigation/routeParams';

import {ProductPage} from './ProductPage';

/** The key remounts the page for another variant, which resets the selected services and options. */
export function ProductScreen() {
  const {productSKU = ''} = useRouteParams<'ProductScreen'>() ?? {};
  const scrollOffset = useRef(0);
  return <ProductPage key={productSKU} productSKU={productSKU} scrollOffset={scrollOffset} />;
}
