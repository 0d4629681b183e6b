import type {ReactNode} from 'react';

import {ProductPreview} from '@/components/ProductPreview/ProductPreview';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';

interface ReviewedProductProps {
  product: {sku?: string; name: string; image?: string};
  imageSide: number;
  children?: ReactNode;
}

/** A bought product, with a link to its page. */
export const ReviewedProduct = ({product: {sku, name, image}, imageSide, children}: ReviewedProductProps) => (
  <ProductPreview
    name={name}
    image={image}
    imageSide={imageSide}
    testID="MyReviews/Product"
    onPress={sku ? () => navigateTo(ScreenRoutes.Product, {productSKU: sku, productName: name}) : undefined}
  >
    {children}
  </ProductPreview>
);
