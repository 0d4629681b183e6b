/*
 * Shows one category of a brand's shop, read from the backend by the two slugs of the route. The
 * single request feeds both the frame, which gets the whole request object, and the sections
 * inside it: banners, subcategories and recommended products. A section without data is left out,
 * except that a missing top banner is replaced by an empty space.
 */
import {StyleSheet, View} from 'react-native';

import {bannerAt} from '@/features/brandPages/bannerAt';
import {BrandPage} from '@/features/brandPages/BrandPage';
import {BrandProducts} from '@/features/brandPages/BrandProducts';
import {isAppleBrand} from '@/features/brandPages/isAppleBrand';
import {SiSBanner} from '@/features/brandPages/SiSBanner';
import {SiSCategories} from '@/features/brandPages/SiSCategories';
import {useOpenBrandProduct} from '@/features/brandPages/useOpenBrandProduct';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {ShopInShopCategoryPage} from '@/models/promotions';
import {useRouteParams} from '@/navigation/routeParams';
import {MEDIUM_SIZE} from '@/theme/scaling';

/** A category on the page of a brand. */
export function ShopInShopCategory() {
  // With the defaults the hooks below run in the same order even when the route has no parameters.
  const {mainSlug = '', categorySlug = ''} = useRouteParams<'ShopInShopCategoryScreen'>() ?? {};
  const openProduct = useOpenBrandProduct();
  // The slug can hold several levels. It is split first because `pathOf` encodes a slash inside a
  // value: 'tv/led' has to become '/tv/led' and not '/tv%2Fled'.
  const levels = categorySlug.split('/').map(level => pathOf`/${level}`);
  const path = pathOf`cms/shop_in_shop/${mainSlug}/category` + levels.join('');
  // The path is part of the key, so categories don't share a cached answer.
  const request = useRequest(
    ['brand page', path],
    async () => (await orvikAxiosInstance.get<ShopInShopCategoryPage>(path)).data,
    {isPublic: true},
  );
  // Taken from the route, so the theme is known before the answer arrives.
  const isAppleTheme = isAppleBrand(mainSlug);

  const {category, recommended_products: products} = request.data ?? {};
  const topBanner = bannerAt('top', category?.banners);
  const bottomBanner = bannerAt('bottom', category?.banners);

  // The `!!` before a length matters: a bare 0 would be rendered as text, which React Native
  // refuses outside a `Text`.
  return (
    <BrandPage
      title={category?.name}
      request={request}
      activeUrl={`shop/${mainSlug}/${categorySlug}`}
      isAppleTheme={isAppleTheme}
    >
      {topBanner ? <SiSBanner banner={topBanner} /> : <View style={styles.space} />}
      {!!category?.children?.length && (
        <SiSCategories
          categories={category.children}
          isAppleTheme={isAppleTheme}
          mainSlug={mainSlug}
          categorySlug={categorySlug}
        />
      )}
      {bottomBanner && <SiSBanner banner={bottomBanner} />}
      {!!products?.length && (
        <BrandProducts name={category?.name ?? ''} products={products} onPress={openProduct} />
      )}
    </BrandPage>
  );
}

const styles = StyleSheet.create({space: {height: MEDIUM_SIZE}});
