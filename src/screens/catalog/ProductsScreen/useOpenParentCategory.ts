import type {NavigationState} from '@react-navigation/native';

import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import {Services} from '@/gateway/services/Services';
import type {Breadcrumb, ListingResponse} from '@/models/catalogue';
import {navigateTo} from '@/navigation/navigate';
import {useAppNavigation, type ProductsScreenParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

/** Categories on deeper levels always list products. */
const DEEPEST_PAGE_LEVEL = 4;

/** The number of screens to pop to get back to the category's own screen; 0 when it isn't in the stack. */
function stepsBackTo(categoryKey: string, {routes, index}: NavigationState) {
  const isShownBy = ({name, params}: NavigationState['routes'][number]) =>
    (name === ScreenRoutes.Products || name === ScreenRoutes.ProductsSubCategories) &&
    (params as ProductsScreenParams | undefined)?.categoryKey === categoryKey;
  const position = routes.slice(0, index).findLastIndex(isShownBy);
  return position < 0 ? 0 : index - position;
}

/**
 * Goes back to the parent category if its screen is in the stack. Otherwise opens it: as a listing, or as a page of
 * subcategories. A category without a parent leads to the catalogue.
 */
export function useOpenParentCategory(
  parent: Breadcrumb | undefined,
  {fromListing, fromProductPage}: Pick<ProductsScreenParams, 'fromListing' | 'fromProductPage'>,
) {
  const navigation = useAppNavigation();

  const logOpening = () => Services.analyticsService.logEvent('Breadcrumb_Products');
  const openCategory = (categoryKey: string, hasProducts: boolean) => {
    logOpening();
    navigateTo(hasProducts ? ScreenRoutes.Products : ScreenRoutes.ProductsSubCategories, {
      categoryKey,
      popToTopOnBack: true,
    });
  };

  return async () => {
    const stepsBack = parent ? stepsBackTo(parent.url_key, navigation.getState()) : 0;
    if (!parent) {
      navigation.popToTop();
    } else if (stepsBack > 0) {
      logOpening();
      navigation.pop(stepsBack);
    } else if (parent.url_key && (fromListing || (fromProductPage && parent.level > DEEPEST_PAGE_LEVEL))) {
      openCategory(parent.url_key, true);
    } else if (parent.url_key) {
      try {
        const {data} = await orvikAxiosInstance.get<ListingResponse>(
          pathOf`/catalog/category/${parent.url_key}`,
        );
        if (navigation.isFocused()) {
          openCategory(parent.url_key, data.products.length > 0);
        }
      } catch {
        // The shopper stays on this listing.
      }
    }
  };
}
