import type {ProductListItem} from '@/models/catalogue';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {trackProductClick} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

const LIST_NAME = 'shop in shop';

export function useOpenBrandProduct() {
  const navigation = useAppNavigation();
  const {commonEventParams} = useFirebaseEvents();

  return (product: ProductListItem, index?: number) => {
    navigation.navigate(ScreenRoutes.Product, {productSKU: product.sku, productName: product.name});
    trackProductClick(product, {source: LIST_NAME, index}, commonEventParams(LIST_NAME, 'product lists'));
  };
}
