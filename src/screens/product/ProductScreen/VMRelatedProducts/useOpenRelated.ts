import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import type {TrackedProduct} from '@/tracking/productEvents';
import {trackProductClick} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

/**
 * Opens a product above the page. Ignores the second tap of a double tap, because the page isn't focused any more.
 * `source` names the list in events.
 */
export function useOpenRelated(source: string, place = 'product details') {
  const navigation = useAppNavigation();
  const {commonEventParams} = useFirebaseEvents();

  return (product: TrackedProduct, index: number) => {
    if (navigation.isFocused()) {
      trackProductClick(product, {source, index}, commonEventParams(source, place));
      navigation.push(ScreenRoutes.Product, {productSKU: String(product.sku), productName: product.name});
    }
  };
}
