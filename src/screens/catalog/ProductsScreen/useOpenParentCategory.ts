import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {Services} from '@/gateway/services/Services';
import type {Breadcrumb, ListingResponse} from '@/models/catalogue';
import {navigateTo} from '@/navigation/navigate';
import {useAppNavigation, type ProductsScreenParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';

/** Categories deeper in the tree than this always list products. */
const DEEPEST_PAGE_LEVEL = 4;

/** Opens the parent category as what it is: a listing, or a page of subcategories. Without a parent it is the catalogue. */
export function useOpenParentCategory(
  parent: Breadcrumb | undefined,
  {fromListing, fromProductPage}: Pick<ProductsScreenParams, 'fromListing' | 'fromProductPage'>,
) {
  const navigation = useAppNavigation();

  const openCategory = (categoryKey: string, hasProducts: boolean) => {
    Services.analyticsService.logEvent('Breadcrumb_Products');
    navigateTo(hasProducts ? ScreenRoutes.Products : ScreenRoutes.ProductsSubCategories, {
      categoryKey,
      popToTopOnBack: true,
    });
  };

  return async () => {
    if (!parent) {
      navigation.popToTop();
    } else if (fromListing || (fromProductPage && parent.level > DEEPEST_PAGE_LEVEL)) {
      openCategory(parent.url_key, true);
    } else if (parent.url_key) {
      try {
        const {data} = await orvikAxiosInstance.get<ListingResponse>(
          `/catalog/category/${encodeURIComponent(parent.url_key)}`,
        );
        if (navigation.isFocused()) {
          openCategory(parent.url_key, data.products.length > 0);
        }
      } catch {
        // The listing stays.
      }
    }
  };
}
