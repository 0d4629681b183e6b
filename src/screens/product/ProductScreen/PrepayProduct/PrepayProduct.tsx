import type {TopUp} from '@/features/cart/addToCart/cartItem';
import {besideCards} from '@/features/menus/VMMenuItems/besideCards';
import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import {t} from '@/i18n';
import type {CatalogProduct} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import {RechargeType} from './RechargeType';

interface PrepayProductProps {
  product: CatalogProduct;
  /** The sku from the route's parameters. */
  productSKU: string;
  /** Called on each change: with the top-up when it is complete, otherwise with undefined. */
  onTopUpChange: (topUp: TopUp | undefined) => void;
}

/** The product page's sections for a prepaid top-up: phone number and amount. */
export function PrepayProduct({product, productSKU, onTopUpChange}: PrepayProductProps) {
  const navigation = useAppNavigation();
  const specifications = t('product:tabName:specs');
  return (
    <>
      <VMMenuItems
        isBoldText
        containerStyle={besideCards}
        onPress={() =>
          navigation.push(ScreenRoutes.ProductSpecifications, {
            name: specifications,
            productSKU,
            isPrepay: true,
          })
        }
      >
        {[{children: [{description: specifications, hasArrow: true}]}]}
      </VMMenuItems>
      <RechargeType product={product} onTopUpChange={onTopUpChange} />
    </>
  );
}
