import {useFeatureFlag} from '@/config/featureFlags';
import {useCompareToggle} from '@/features/products/useCompareToggle';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

import type {LineActions} from './PromotionProductLine';

/** What a campaign's product cards can do. */
export function useLineActions(isTeaserPromo: boolean): LineActions {
  const navigation = useAppNavigation();
  const showAddCartButton = useFeatureFlag().getFeatureFlagValue('addCartButtonPromo');
  const compare = useCompareToggle();
  const toggleFavorite = useGuestFavorite();
  return {
    compare,
    toggleFavorite,
    showAddCartButton,
    isTeaserPromo,
    onPressProduct: ({sku, name}) => {
      // The second tap of a double tap comes after the product has opened.
      if (navigation.isFocused()) {
        navigation.push(ScreenRoutes.Product, {productSKU: sku, productName: name});
      }
    },
  };
}
