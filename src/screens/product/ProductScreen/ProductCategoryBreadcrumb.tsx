import {ParentCategoryChip} from '@/features/categories/ParentCategoryChip';
import {Services} from '@/gateway/services/Services';
import {navigateTo} from '@/navigation/navigate';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import type {ProductInfoEntry} from '@/state/product/types';

interface ProductCategoryBreadcrumbProps {
  productInfo: ProductInfoEntry;
  /** Whether the parent category opens a listing, and not a page of subcategories. */
  hasCategory: boolean;
  analyticsEvent?: string;
}

/** A link to the product's category. */
export function ProductCategoryBreadcrumb({
  productInfo: {breadcrumbs},
  hasCategory,
  analyticsEvent,
}: ProductCategoryBreadcrumbProps) {
  const navigation = useAppNavigation();
  const {parentUrlKey} = useRouteParams<'ProductScreen'>() ?? {};
  if (!breadcrumbs) {
    return null;
  }
  const parent = breadcrumbs.at(-2);

  const openParent = () => {
    if (!navigation.isFocused()) {
      return;
    }
    if (analyticsEvent) {
      Services.analyticsService.logEvent(analyticsEvent);
    }
    if (parent?.url_key) {
      navigateTo(hasCategory ? ScreenRoutes.Products : ScreenRoutes.ProductsSubCategories, {
        categoryKey: parent.url_key,
        catalogName: parent.name,
        popToTopOnBack: true,
        // The listing from which the product was opened is still in the stack.
        shouldSkipReload: parent.url_key === parentUrlKey,
        fromProductPage: true,
      });
    } else {
      navigation.popToTop();
    }
  };

  return <ParentCategoryChip name={parent?.name} testID="Product/Breadcrumb" onPress={openParent} />;
}
