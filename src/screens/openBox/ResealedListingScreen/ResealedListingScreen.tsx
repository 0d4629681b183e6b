/*
 * Shows the open-box products as a grid or a list that loads further pages, with sorting, filters
 * and a choice of category. `useResealedListing` holds the choice and the products that go with
 * it, and the bar and the sheets report their changes to it. The tree of categories is a request
 * of its own, so it can fail or succeed apart from the products. `openSheet` names the open sheet,
 * so the two sheets are never asked to show together.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonProducts} from '@/components/SkeletonProducts/SkeletonProducts';
import {CompareProductsSideBar} from '@/features/products/CompareProductsSideBar/CompareProductsSideBar';
import {ListingBar} from '@/features/products/listing/ListingBar';
import {ProductsGrid} from '@/features/products/listing/ProductsGrid';
import {ScrollToTop} from '@/features/products/listing/ScrollToTop';
import {useFinishedLoader} from '@/features/products/listing/useFinishedLoader';
import {useListScroll} from '@/features/products/listing/useListScroll';
import {useProductsViewMode} from '@/features/products/listing/useProductsViewMode';
import {NoResults} from '@/features/products/NoResults/NoResults';
import {useCompareToggle} from '@/features/products/useCompareToggle';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {useReportLists} from '@/features/products/useReportLists';
import {useRequest} from '@/features/requests/useRequest';
import {useFlatMenu} from '@/features/tabBar/useFlatMenu';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {t} from '@/i18n';
import type {ProductListItem, ResealedCategoryNode} from '@/models/catalogue';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {isIOS} from '@/theme/scaling';
import {trackProductClick} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';

import {CategoriesLink} from './CategoriesLink';
import {CategoriesSheet} from './CategoriesSheet';
import {ResealedFilters} from './ResealedFilters/ResealedFilters';
import {SORTING_OPTIONS, WHOLE_CATALOGUE} from './resealedListing';
import {ResealedProduct} from './ResealedProduct';
import {useResealedListing} from './useResealedListing';

/** The filter sheet has closed by then. */
const CATEGORIES_DELAY = 1000; // ms

/**
 * One shared array, so that `products` stays the same value from render to render while there are
 * no items. A new `[]` each time would look like a change to whatever compares it.
 */
const noProducts: ProductListItem[] = [];

const loadTree = async () =>
  (await orvikAxiosInstance.get<ResealedCategoryNode[]>('catalog/resealed/category/tree')).data;

/** The key remounts the listing when another link opens the screen. */
export function ResealedListingScreen() {
  // Missing params become `{}`, which is also the key then. Params with the same content in the
  // same order give the same key, so the listing keeps its state.
  const params = useRouteParams<'ResealedListingScreen'>() ?? {};
  return <ResealedListing key={JSON.stringify(params)} params={params} />;
}

/** The products with open-box units, of the whole catalogue or of a category. */
function ResealedListing({params}: {params: NonNullable<ReturnType<typeof useRouteParams>>}) {
  const navigation = useAppNavigation();
  const tabBarInset = useTabBarInset();
  const {commonEventParams} = useFirebaseEvents();
  // Undefined while both sheets are closed.
  const [openSheet, setOpenSheet] = useState<'categories' | 'filters'>();
  const closeSheet = () => setOpenSheet(undefined);

  // This hook has to come first, because the next two take `resetOffset` and `scrollToTop` from
  // it.
  const {listRef, isFarFromTop, scrollToTop, resetOffset, onScroll} = useListScroll<ProductListItem>();
  const {isGrid, switchView} = useProductsViewMode(resetOffset);
  const {choice, list, meta, groups, activeFilters, changeSort, changeFilters, changeCategory} =
    useResealedListing(params, scrollToTop);
  const tree = useRequest(['resealed categories'], loadTree, {isPublic: true});
  const toggleFavorite = useGuestFavorite('error', t('misc:login'));
  const compare = useCompareToggle();
  useFinishedLoader();
  useFlatMenu();

  const products = list.items ?? noProducts;
  // Undefined until an answer brings it, and the header then has no subtitle. A total of 0 is
  // shown.
  const total = list.extra?.meta?.items;
  // With `||` an empty label falls back to the catalogue's name too.
  const title = choice.categoryLabel || WHOLE_CATALOGUE;
  // `list.items` is passed beside `products` because it is still undefined before the first
  // answer, where `products` is already an empty array.
  useReportLists('product lists', list.items, [{source: title, products}]);

  const openProduct = (product: ProductListItem, index: number) => {
    // After the first press of a double tap the screen has lost the focus.
    if (navigation.isFocused()) {
      const place = commonEventParams(WHOLE_CATALOGUE, 'product lists');
      trackProductClick(product, {source: 'produse resigilate', index}, place);
      navigation.push(ScreenRoutes.Product, {productSKU: product.sku, productName: product.name});
    }
  };

  // For a total of 7 the whole catalogue reads "7 produse" and a category "7 produse resigilate".
  const subtitleKey = choice.categorySlug ? 'products:screenSubtitleResealed' : 'products:screenSubtitle';
  const renderPlaceholder = () => {
    // Checked before the failure and the empty result, so that "no products" is said only when the
    // request neither runs nor has failed.
    if (list.isLoading) {
      return <SkeletonProducts loading gridViewMode={isGrid} />;
    }
    return list.hasFailed ? (
      <LoadFailure
        onRetry={() => {
          // One press repairs both requests. The tree is asked for again only if it failed, since
          // otherwise its categories are still there.
          void list.reload();
          if (tree.hasFailed) {
            void tree.reload();
          }
        }}
      />
    ) : (
      <NoResults errorMessage={t('products:noResealed')} />
    );
  };

  // The link to the categories needs products and a tree that hasn't failed. The bar also stays
  // when there are only filter groups, so that filters which leave no product can still be
  // changed.
  return (
    <Screen
      title={title}
      headerProps={{
        subtitle: total === undefined ? undefined : t(subtitleKey, {numberOfProducts: total}),
      }}
    >
      <View style={[styles.content, {marginBottom: tabBarInset}]}>
        <ProductsGrid
          ref={listRef}
          products={products}
          isGrid={isGrid}
          isLoading={list.isLoadingMore}
          hasMore={list.hasMore}
          header={
            products.length > 0 && !tree.hasFailed ? (
              <CategoriesLink onPress={() => setOpenSheet('categories')} />
            ) : null
          }
          placeholder={renderPlaceholder()}
          renderProduct={(product, index) => (
            <ResealedProduct
              product={product}
              index={index}
              isGrid={isGrid}
              onPress={openProduct}
              toggleFavorite={toggleFavorite}
              compare={compare}
            />
          )}
          onEndReached={list.loadMore}
          onScroll={onScroll}
        />
        {(products.length > 0 || groups.length > 0) && (
          <ListingBar
            sortOptions={SORTING_OPTIONS}
            currentSorting={meta}
            onSortChange={changeSort}
            activeFilters={activeFilters}
            onFilter={() => setOpenSheet('filters')}
            view={{isGrid, switchView}}
          />
        )}
        <ScrollToTop isShown={isFarFromTop} onPress={scrollToTop} />
      </View>
      <CompareProductsSideBar containerBottom={isIOS ? 230 : 210} />
      <CategoriesSheet
        isVisible={openSheet === 'categories'}
        categories={tree.data}
        activeSlug={choice.categorySlug}
        onSelectSubcategory={(slug, label) => {
          // The menu only reports the choice, so the sheet has to be closed here.
          closeSheet();
          changeCategory(slug, label);
        }}
        onClose={closeSheet}
      />
      <ResealedFilters
        isVisible={openSheet === 'filters'}
        filterOptions={groups}
        categorySlug={choice.categorySlug}
        selectedCategory={choice.categoryLabel}
        onSave={changeFilters}
        onClose={closeSheet}
        onOpenCategories={() => {
          // Closing the filters first also drops their unapplied changes.
          closeSheet();
          // The focus is checked when the timer fires and not when it is set: if another screen
          // was opened within that second, the sheet stays closed.
          setTimeout(() => navigation.isFocused() && setOpenSheet('categories'), CATEGORIES_DELAY);
        }}
        onDeleteCategory={() => changeCategory('', WHOLE_CATALOGUE)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});
