import {besideCards} from '@/features/menus/VMMenuItems/besideCards';
import {VMMenuItems} from '@/features/menus/VMMenuItems/VMMenuItems';
import {t} from '@/i18n';
import type {CatalogProduct} from '@/models/product';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import type {TopUp} from '../addToCart/cartItem';
import {RechargeType} from './RechargeType';

interface PrepayProductProps {
  product: CatalogProduct;
  /** What the page was opened with. */
  productSKU: string;
  /** Hears of each change: the top-up while it is complete, else nothing. */
  onTopUpChange: (topUp: TopUp | undefined) => void;
}

/** The sections of a prepaid top-up: a phone number and an amount in place of everything that goods have. */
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
