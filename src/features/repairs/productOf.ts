import type {ProductPreviewProps} from '@/components/ProductPreview/ProductPreview';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';

import type {RepairRecord} from './repairRows';

/** The product of a card, which opens its page. */
export const productOf = ({title = '', sku, image}: RepairRecord): ProductPreviewProps | undefined =>
  title || sku
    ? {
        // What is pressed is the name.
        name: title || `Cod produs: ${sku}`,
        code: title && sku,
        image,
        testID: 'Repairs/Product',
        onPress: sku
          ? () => navigateTo(ScreenRoutes.Product, {productSKU: sku, productName: title})
          : undefined,
      }
    : undefined;
