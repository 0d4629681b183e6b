/*
 * Turns a press on a product or subcategory into navigation, with route parameters derived from
 * the pressed item. Both handlers check the focus first and do nothing without it, so a press on a
 * covered listing pushes no second screen. A subcategory leads to a shop link, a product listing
 * or a page of subcategories.
 */
import {hasVendorProductsItem} from '@/components/ProductPrice/priceRules';
import {SUBCATEGORIES_DISPLAY_MODE, ZIVUZER_PRODUCT_TYPE_ID} from '@/constants/constants';
import {categoryAddress} from '@/features/categories/categoryAddress';
import type {CatalogCategory, ProductListItem} from '@/models/catalogue';
import {openShopLink} from '@/navigation/openShopLink';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {clearProductsListStart} from '@/state/listing/actions';
import {useAppDispatch} from '@/state/storeHooks';

/** Opens products and subcategories. After the first press of a double tap the screen has lost the focus. */
export function useOpenFromListing(categoryKey: string | undefined, loadData: () => void) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  // Returns true only if the product screen was pushed, so the caller can tell a used press from
  // an ignored one.
  const openProduct = (product: ProductListItem, isResealedFilterApplied: boolean) => {
    if (!navigation.isFocused()) {
      return false;
    }
    // The variations section is asked for from two variations on: a size of 1, or no
    // variations_info at all, gives false.
    navigation.push(ScreenRoutes.Product, {
      productSKU: product.sku,
      productName: product.name,
      parentUrlKey: categoryKey,
      scrollToResealedSection: isResealedFilterApplied && !hasVendorProductsItem(product.seller_ids),
      scrollToConfigSection: product.type_id === ZIVUZER_PRODUCT_TYPE_ID,
      scrollToVariationsSection: (product.variations_info?.size ?? 0) > 1,
    });
    return true;
  };

  const openSubcategory = (category: CatalogCategory) => {
    if (!navigation.isFocused()) {
      return;
    }
    // An address takes precedence over the display mode, and no Products parameters are passed
    // then.
    const address = categoryAddress(category);
    if (address) {
      dispatch(clearProductsListStart());
      openShopLink(address);
      return;
    }
    // With fromListing set, Back on the pushed listing clears the store and calls onGoBack, here
    // loadData, so that this listing requests its own products again.
    const params = {
      categoryKey: category.url_key,
      popToTopOnBack: false,
      fromListing: true,
      onGoBack: loadData,
      subCategoriesNumber: category.subcategories?.length ?? 0,
    };
    if (category.display_mode !== SUBCATEGORIES_DISPLAY_MODE) {
      dispatch(clearProductsListStart());
      navigation.push(ScreenRoutes.Products, params);
    } else {
      navigation.push(ScreenRoutes.ProductsSubCategories, params);
    }
  };

  return {openProduct, openSubcategory};
}
