/*
 * Puts one product listing on screen: header, grid, placeholder, sort and filter bar, and the
 * button back to the top. The route params go to useProducts, which hands back the loading
 * functions and the current choice of filters and order, while useStoredListing supplies the
 * products, groups and meta that are rendered. A press in the bar, the header or the Back control
 * ends in filterProducts or sortProducts, so they work on the same choice. The scroll hook runs
 * before the view mode and product hooks because both take one of its functions.
 */
import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {isResealedFilterApplied} from '@/components/ProductPrice/priceRules';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonProducts} from '@/components/SkeletonProducts/SkeletonProducts';
import {VMHeader} from '@/components/VMHeader/VMHeader';
import type {SortingOption} from '@/constants/sorting';
import {useCategory} from '@/features/categories/useCategory';
import {CompareProductsSideBar} from '@/features/products/CompareProductsSideBar/CompareProductsSideBar';
import {ListedProduct} from '@/features/products/listing/ListedProduct';
import {ListingBar} from '@/features/products/listing/ListingBar';
import {ProductsGrid} from '@/features/products/listing/ProductsGrid';
import {ScrollToTop} from '@/features/products/listing/ScrollToTop';
import {useFinishedLoader} from '@/features/products/listing/useFinishedLoader';
import {useListScroll} from '@/features/products/listing/useListScroll';
import {useProductsViewMode} from '@/features/products/listing/useProductsViewMode';
import {NoResults} from '@/features/products/NoResults/NoResults';
import {useCompareToggle} from '@/features/products/useCompareToggle';
import {useGuestFavorite} from '@/features/products/useGuestFavorite';
import {useFlatMenu} from '@/features/tabBar/useFlatMenu';
import {t} from '@/i18n';
import type {ProductListItem} from '@/models/catalogue';
import {type ProductsScreenParams, useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {saveSelectedFilters} from '@/state/listing/actions';
import {selectedFiltersOf} from '@/state/listing/selectedFilters';
import {useAppDispatch} from '@/state/storeHooks';
import {isIOS} from '@/theme/scaling';
import {trackProductClick, trackSortInteractions} from '@/tracking/tracking';
import {filterPathOf, getSortOptionsBySource, listingOf} from '@/utils/listing';

import {ListingHeader} from './ListingHeader';
import {choiceToUndo, hasFurtherPage, isSearchListing, listedCategory, listingTitle} from './listingRules';
import {useListingBack} from './useListingBack';
import {useListingEvents} from './useListingEvents';
import {useOpenFromListing} from './useOpenFromListing';
import {useOpeningPlaceholder} from './useOpeningPlaceholder';
import {useProducts} from './useProducts';
import {useStoredListing} from './useStoredListing';

/**
 * One shared object, so that a screen opened without params gets the same identity at each render.
 * An object literal in the fallback would look like new params to whatever compares them by
 * reference.
 */
const NO_PARAMS: ProductsScreenParams = {};

/** The products of a category, of a search or of a seller. */
export function ProductsScreen() {
  const params = useRouteParams<'ProductsScreen'>() ?? NO_PARAMS;
  const {q, categoryKey} = params;
  const {source} = listingOf(params);
  const navigation = useAppNavigation();
  const tabBarInset = useTabBarInset();
  const dispatch = useAppDispatch();

  const categoryRecord = useCategory(categoryKey);
  const {listRef, isFarFromTop, scrollToTop, resetOffset, onScroll} = useListScroll<ProductListItem>();
  const {isGrid, switchView} = useProductsViewMode(resetOffset);
  // The choice is what the listing is requested with. It can be ahead of the stored groups and
  // meta below, which describe the last answer.
  const {
    isOpening,
    hasFailed,
    loadData,
    loadAgain,
    filterProducts,
    sortProducts,
    handleLoadMore,
    updateFilters,
    scrollToTopFlatlist,
    choice,
  } = useProducts(params, scrollToTop);
  const {
    meta,
    breadcrumbs,
    groups,
    selectedFilters,
    products,
    hasProducts,
    isLoading,
    isReloading,
    isFirstPageLoading,
  } = useStoredListing(isOpening);
  // Without a breadcrumb for categoryKey, the category is undefined and isCategoryPending is
  // false, even if the record itself has been loaded.
  const {category, isCategoryPending} = listedCategory(categoryKey, breadcrumbs, categoryRecord);
  const {listName, eventParams} = useListingEvents({params, products, meta, category});
  const {openProduct, openSubcategory} = useOpenFromListing(categoryKey, loadData);
  const toggleProductFav = useGuestFavorite();
  const compare = useCompareToggle();
  const showsOpeningPlaceholder = useOpeningPlaceholder(params.withDelay);
  useFinishedLoader();
  useFlatMenu();

  // Counted from the stored groups, so it can lag behind the choice until the next answer is in.
  // That is why choiceToUndo gets both and uses this count only when the choice has no filters of
  // its own.
  const activeFilters = selectedFiltersOf(groups).length;
  const isResealed = isResealedFilterApplied(choice.filters);

  // Used by the sort bar and by Back, so an order undone with Back is tracked as a sort
  // interaction too.
  const changeSort = (option: SortingOption) => {
    trackSortInteractions(option, eventParams);
    sortProducts(option);
  };
  // Each Back undoes one step, and the returned boolean tells whether there was one. With a brand
  // filter and the price order chosen, the first call clears the filter; if the choice then still
  // has the price order, the next one restores the best sellers order, and the one after that
  // returns false.
  const goBack = useListingBack(params, () => {
    const undone = choiceToUndo(choice, activeFilters);
    if (undone && 'filters' in undone) {
      // The saved selection is emptied in a seller's listing as well, although undone.filters
      // still holds the seller there: the shopper didn't select the seller.
      dispatch(saveSelectedFilters([]));
      filterProducts(undone.filters);
    } else if (undone) {
      changeSort(undone.sort);
    }
    return undone !== undefined;
  });

  const pressProduct = (product: ProductListItem, index: number) => {
    // The result of openProduct decides about the tracking: a press for which it returns a falsy
    // value isn't counted as a product click.
    if (openProduct(product, isResealed)) {
      trackProductClick(product, {source: listName, index}, eventParams);
    }
  };

  // Hands over the order from the choice, not from meta, so an order whose answer is still on its
  // way isn't lost.
  const openFilters = () =>
    navigation.navigate(ScreenRoutes.ProductFilters, {
      q,
      categoryKey,
      sortOptions: choice.sort,
      scrollToTopFlatlist,
    });

  const renderPlaceholder = () => {
    // Loading is checked before failure, so an error is shown only when no skeleton is due. The
    // opening placeholder can keep the skeleton up after isLoading has turned false.
    if (isLoading || showsOpeningPlaceholder) {
      return <SkeletonProducts loading gridViewMode={isGrid} />;
    }
    if (hasFailed) {
      return <LoadFailure onRetry={loadAgain} />;
    }
    // Only a search term without a filter path gets the message about no results. An empty
    // category, or a link with filters, shows nothing here.
    return q && !filterPathOf(params) ? <NoResults searchingKeyword={q} /> : null;
  };

  // Blank during the first page, when the subtitle with the number of products is left out too.
  // Afterwards the last breadcrumb wins over catalogName, and that over the search term.
  const title = isFirstPageLoading ? '' : listingTitle(params, breadcrumbs);

  return (
    <Screen
      title={title}
      header={
        <VMHeader
          navigationRef={navigation}
          title={title}
          subtitle={
            meta && !isFirstPageLoading
              ? t('products:screenSubtitle', {numberOfProducts: meta.items})
              : undefined
          }
          customBackAction={goBack}
        />
      }
    >
      <View style={[styles.content, {marginBottom: tabBarInset}]}>
        <ProductsGrid
          ref={listRef}
          products={products}
          isGrid={isGrid}
          isLoading={isLoading}
          hasMore={hasFurtherPage(meta)}
          header={
            <ListingHeader
              params={params}
              breadcrumbs={breadcrumbs}
              category={category}
              isCategoryPending={isCategoryPending}
              groups={groups}
              selectedFilters={selectedFilters}
              hasProducts={hasProducts}
              isFirstPageLoading={isFirstPageLoading}
              isReloading={isReloading}
              onPressSubcategory={openSubcategory}
              filterProducts={filterProducts}
              updateFilters={updateFilters}
            />
          }
          placeholder={renderPlaceholder()}
          renderProduct={(product, index) => (
            <ListedProduct
              product={product}
              index={index}
              isGrid={isGrid}
              isResealedFilterApplied={isResealed}
              category={isSearchListing(params) ? 'rezultate cautare' : listName}
              onPress={pressProduct}
              toggleFavorite={toggleProductFav}
              compare={compare}
            />
          )}
          onEndReached={handleLoadMore}
          onScroll={onScroll}
        />
        {(hasProducts || choice.filters) && (
          <ListingBar
            sortOptions={getSortOptionsBySource(source)}
            currentSorting={meta}
            onSortChange={changeSort}
            activeFilters={activeFilters}
            onFilter={openFilters}
            view={{isGrid, switchView}}
          />
        )}
        <ScrollToTop isShown={isFarFromTop} onPress={() => scrollToTop()} />
      </View>
      <CompareProductsSideBar containerBottom={isIOS ? 230 : 250} />
    </Screen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}});
