import {StyleSheet, View} from 'react-native';

import {useFeatureFlag} from '@/config/featureFlags';
import {FootPrintsAI} from '@/features/ads/FootPrintsAI';
import {FintaraBanner} from '@/features/credit/FintaraBanner/FintaraBanner';
import type {
  Breadcrumb,
  CatalogCategory,
  LayeredNavigationFilter,
  LayeredNavigationGroup,
} from '@/models/catalogue';
import type {FiltersData} from '@/models/filters';
import type {ProductsScreenParams} from '@/navigation/routeParams';
import {retailMedia} from '@/platform/retailMedia';
import {saveSelectedFilters} from '@/state/listing/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {selectApplied} from './appliedFilters';
import {AppliedFiltersList} from './AppliedFiltersList';
import {isSearchListing} from './listingRules';
import {ProductsBreadcrumb} from './ProductsBreadcrumb';
import {ProductsCategoriesList} from './ProductsCategoriesList';
import {PromotionsFilterSelection} from './PromotionsFilterSelection';
import {SkeletonSubcategoriesCards} from './SkeletonSubcategoriesCards';
import {SubcategoriesCards} from './SubcategoriesCards';

interface ListingHeaderProps {
  params: ProductsScreenParams;
  breadcrumbs: readonly Breadcrumb[] | undefined;
  category?: CatalogCategory;
  isCategoryPending: boolean;
  groups: readonly LayeredNavigationGroup[];
  selectedFilters: readonly LayeredNavigationFilter[];
  hasProducts: boolean;
  isFirstPageLoading: boolean;
  /** A first page is pending. */
  isReloading: boolean;
  onPressSubcategory: (category: CatalogCategory) => void;
  filterProducts: (filters: FiltersData) => void;
  updateFilters: (filters: FiltersData) => void;
}

/** Scrolls with the products. It keeps its height while they reload, so that nothing below it moves. */
export function ListingHeader({
  params,
  breadcrumbs,
  category,
  isCategoryPending,
  groups,
  selectedFilters,
  hasProducts,
  isFirstPageLoading,
  isReloading,
  onPressSubcategory,
  filterProducts,
  updateFilters,
}: ListingHeaderProps) {
  const dispatch = useAppDispatch();
  const isSearch = isSearchListing(params);
  const showsAds = useFeatureFlag().getFeatureFlagValue('footPrintsAI');
  const searchCategories = groups.find(({attribute_code}) => attribute_code === 'category_ids');
  // Until the next answer the groups still have the filters selected that were just cleared.
  const currentGroups = selectApplied(groups, selectedFilters);
  const promotions = currentGroups.find(({attribute_code}) => attribute_code === 'promotions');

  return (
    <>
      <ProductsBreadcrumb
        breadcrumbs={breadcrumbs}
        loading={isFirstPageLoading}
        fromListing={params.fromListing}
        fromProductPage={params.fromProductPage}
      />
      {isFirstPageLoading || isCategoryPending ? (
        <SkeletonSubcategoriesCards loading subCategoriesNumber={params.subCategoriesNumber} />
      ) : (
        !!category?.subcategories?.length && (
          <SubcategoriesCards items={category.subcategories} onPressItem={onPressSubcategory} />
        )
      )}
      {isSearch && searchCategories && hasProducts && (
        <ProductsCategoriesList
          categories={searchCategories.filters}
          onFilterChange={filterProducts}
          updateFilters={updateFilters}
        />
      )}
      {hasProducts && <FintaraBanner style={styles.credit} />}
      {showsAds && hasProducts && !isSearch && (
        <View onLayout={({nativeEvent}) => retailMedia.reportLayout(nativeEvent.layout)}>
          <FootPrintsAI categoryKey={params.categoryKey} style={styles.ads} />
        </View>
      )}
      {promotions && hasProducts && selectedFilters.length === 0 && (
        <PromotionsFilterSelection
          promoFilter={promotions}
          filterOptions={currentGroups}
          onFilterChange={filterProducts}
          isLoading={isReloading}
        />
      )}
      {!isFirstPageLoading && (
        <AppliedFiltersList
          appliedFilters={selectedFilters}
          filterOptions={groups}
          onFilterChange={filterProducts}
          setAppliedFilters={filters => dispatch(saveSelectedFilters(filters))}
          updateFilters={updateFilters}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  ads: {marginTop: DEFAULT_SIZE, marginHorizontal: DEFAULT_SIZE},
  credit: {marginTop: DEFAULT_SIZE},
});
