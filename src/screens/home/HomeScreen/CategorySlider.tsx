/*
 * Shows the product categories as a slider of cards on the home page. The category tree decides
 * between a placeholder, nothing and the slider, and a press leads either to the category's own
 * address or to the screen of its subcategories.
 */
import {VMSlider} from '@/components/VMSlider/VMSlider';
import {categoryAddress} from '@/features/categories/categoryAddress';
import {categoryPicture} from '@/features/categories/categoryPicture';
import {useCategoryTree} from '@/features/categories/useCategoryTree';
import {VMSimpleProductCard} from '@/features/products/VMSimpleProductCard/VMSimpleProductCard';
import {t} from '@/i18n';
import type {CatalogCategory} from '@/models/catalogue';
import {openTab} from '@/navigation/navigate';
import {openShopLink} from '@/navigation/openShopLink';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {SMALL_SIZE} from '@/theme/scaling';

import {useHomeSizes} from './homeSizes';
import {SkeletonCategory} from './placeholders/SkeletonCategory';

export function CategorySlider() {
  // Without data the list defaults to empty, so loading has to be tested first; otherwise the
  // placeholder would never be reached on a first load. A request that ends without data leaves no
  // block on the page.
  const {data: categories = [], isLoading} = useCategoryTree();
  const navigation = useAppNavigation();
  const {cardWidth} = useHomeSizes();

  if (isLoading) {
    return <SkeletonCategory />;
  }
  if (categories.length === 0) {
    return null;
  }

  const open = (category: CatalogCategory) => {
    // Not every category has an address to open. One without it is opened by its url_key on the
    // subcategories screen instead.
    const address = categoryAddress(category);
    if (address) {
      openShopLink(address);
    } else {
      navigation.navigate(ScreenRoutes.ProductsSubCategories, {categoryKey: category.url_key});
    }
  };

  return (
    <VMSlider
      title={t('home:categories')}
      cta={t('home:seeAll')}
      onCtaPress={() => openTab(TabRoutes.ProductsTab, ScreenRoutes.ProductsCategories)}
      withProgressIndicator
      data={categories}
      keyExtractor={({id}) => String(id)}
      render={({item}) => (
        <VMSimpleProductCard
          description={item.name}
          imageURI={categoryPicture(item)}
          containerStyle={{width: cardWidth, marginLeft: SMALL_SIZE}}
          onPress={() => open(item)}
        />
      )}
    />
  );
}
