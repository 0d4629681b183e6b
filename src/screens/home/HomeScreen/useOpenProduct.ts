import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import type {TrackedProduct} from '@/tracking/productEvents';
import {trackProductClick} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

/** Opens a product of one of home's lists. `source` is the list's name in analytics events. */
export function useOpenProduct(source: string) {
  const navigation = useAppNavigation();
  const {commonEventParams} = useFirebaseEvents();

  return (product: TrackedProduct, position: number) => {
    navigation.navigate(ScreenRoutes.Product, {productSKU: String(product.sku), productName: product.name});
    trackProductClick(product, {source, index: position + 1}, commonEventParams(source, 'home'));
  };
}
