/*
 * Shows the main page of a brand: top banners, weekly deals, categories, a bottom banner and
 * recommended products, in this order. One request supplies them, and nothing is put inside the
 * frame until its data is there. The refs from `useSectionScroll` go to the frame and its scroll
 * function goes to the categories, so that pressing there can move the page that surrounds them.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {VMSlider} from '@/components/VMSlider/VMSlider';
import {bannerAt} from '@/features/brandPages/bannerAt';
import {BrandPage} from '@/features/brandPages/BrandPage';
import {BrandProducts} from '@/features/brandPages/BrandProducts';
import {isAppleBrand} from '@/features/brandPages/isAppleBrand';
import {SiSBanner} from '@/features/brandPages/SiSBanner';
import {SiSCategories} from '@/features/brandPages/SiSCategories';
import {useOpenBrandProduct} from '@/features/brandPages/useOpenBrandProduct';
import {productCardInputs} from '@/features/products/cardParts/productCardInputs';
import {ProductCard} from '@/features/products/ProductCard/ProductCard';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {ShopInShopPage} from '@/models/promotions';
import {useRouteParams} from '@/navigation/routeParams';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {TopBanners} from './TopBanners';
import {useSectionScroll} from './useSectionScroll';

/** The page of a brand. */
export function ShopInShop() {
  // An empty slug still lets the hooks below run in their fixed order.
  const {slug = ''} = useRouteParams<'ShopInShopScreen'>() ?? {};
  const {isTablet} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const openProduct = useOpenBrandProduct();
  // Shares its first key part with the category page. The second part keeps them apart: here it is
  // the bare slug, there a path that begins with 'cms/shop_in_shop/'.
  const request = useRequest(
    ['brand page', slug],
    async () => (await orvikAxiosInstance.get<ShopInShopPage>(pathOf`cms/shop_in_shop/${slug}`)).data,
    {isPublic: true},
  );
  const {refs, scrollToCategory} = useSectionScroll();
  // Follows the slug in the answer and not the one in the route, so it is decided anew once the
  // data arrives.
  const isAppleTheme = isAppleBrand(request.data?.slug);
  // On phones about two cards fit side by side, but a card is never narrower than 160. A window of
  // 440 gives 440 / 2.2 - 20 = 180, while one of 360 would give about 144 and gets 160. The
  // minimum applies below a width of 396.
  const cardStyle = {
    width: isTablet ? 180 : Math.max(windowWidth / 2.2 - 20, 160),
    marginLeft: SMALL_SIZE,
  };

  const page = request.data;
  // At the bottom a single banner is shown, while `TopBanners` receives the whole list for the
  // top.
  const bottomBanner = bannerAt('bottom', page?.banners);

  // `refs` must reach the same `BrandPage` that holds the categories, or `scrollToCategory` has
  // nothing to scroll or to measure against. The slug passed to the categories falls back to the
  // route's when the answer has an empty one.
  return (
    <BrandPage title={page?.name} request={request} isAppleTheme={isAppleTheme} {...refs}>
      {page && (
        <>
          <TopBanners banners={(page.banners ?? []).filter(({position}) => position === 'top')} />
          {!!page.weekly_deal_products?.length && (
            <View style={styles.deals}>
              <VMSlider
                title="Oferta Saptamanii"
                withProgressIndicator
                data={page.weekly_deal_products}
                keyExtractor={({sku}) => sku}
                render={({item, index}) => (
                  <ProductCard
                    {...productCardInputs(item)}
                    index={index}
                    containerStyle={cardStyle}
                    onPress={() => openProduct(item)}
                  />
                )}
              />
            </View>
          )}
          {!!page.categories?.length && (
            <SiSCategories
              categories={page.categories}
              isAppleTheme={isAppleTheme}
              mainSlug={page.slug || slug}
              scrollToCategory={scrollToCategory}
            />
          )}
          {bottomBanner && <SiSBanner banner={bottomBanner} />}
          {!!page.recommended_products?.length && (
            <BrandProducts
              name={page.name}
              products={page.recommended_products}
              onPress={product => openProduct(product)}
            />
          )}
        </>
      )}
    </BrandPage>
  );
}

const styles = StyleSheet.create({deals: {marginVertical: MEDIUM_SIZE}});
