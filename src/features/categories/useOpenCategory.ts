import {SUBCATEGORIES_DISPLAY_MODE} from '@/constants/constants';
import type {CatalogCategory} from '@/models/catalogue';
import {openShopLink} from '@/navigation/openShopLink';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {clearProductsListStart} from '@/state/listing/actions';
import {useAppDispatch} from '@/state/storeHooks';

import {categoryAddress} from './categoryAddress';

/** Opens a category. Ignores the second tap of a double tap, because the screen isn't focused any more. */
export function useOpenCategory() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  return (category: CatalogCategory) => {
    if (!navigation.isFocused()) {
      return;
    }
    dispatch(clearProductsListStart());
    const address = categoryAddress(category);
    if (address) {
      openShopLink(address);
      return;
    }
    const hasPage = category.display_mode === SUBCATEGORIES_DISPLAY_MODE;
    navigation.push(hasPage ? ScreenRoutes.ProductsSubCategories : ScreenRoutes.Products, {
      categoryKey: category.url_key,
      popToTopOnBack: false,
      subCategoriesNumber: category.subcategories?.length ?? 0,
    });
  };
}
