/*
 * Shows the category tree as a grid below the search header, with a skeleton or a retry view as
 * long as there are no categories. Coming back to the screen after a failed request starts another
 * one.
 */
import {useScrollToTop} from '@react-navigation/native';
import type {FlashListRef} from '@shopify/flash-list';
import {useRef} from 'react';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useOnReturn} from '@/components/Screen/useOnReturn';
import {CategoryGrid} from '@/features/categories/CategoryGrid';
import {SkeletonSubcategories} from '@/features/categories/SkeletonSubcategories';
import {useCategoryTree} from '@/features/categories/useCategoryTree';
import {SearchHeader} from '@/features/search/SearchHeader';
import type {CatalogCategory} from '@/models/catalogue';

/** The first screen of the products tab. */
export function CategoriesScreen() {
  const {data: categories = [], isLoading, hasFailed, reload} = useCategoryTree();
  const grid = useRef<FlashListRef<CatalogCategory>>(null);
  // Pressing the tab that is already active scrolls the grid to its top.
  useScrollToTop(grid);
  useOnReturn(() => {
    if (hasFailed) {
      void reload();
    }
  });

  // Categories are checked first, so a grid that has content stays visible during a reload or
  // after a failed one.
  const renderContent = () => {
    if (categories.length > 0) {
      return <CategoryGrid ref={grid} categories={categories} />;
    }
    return isLoading ? <SkeletonSubcategories loading /> : <LoadFailure onRetry={reload} />;
  };

  return (
    <Screen title="Produse" header={<SearchHeader />}>
      {renderContent()}
    </Screen>
  );
}
