import {useScrollToTop} from '@react-navigation/native';
import type {FlashListRef} from '@shopify/flash-list';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {SearchHeader} from '@/features/search/SearchHeader';
import type {CatalogCategory} from '@/models/catalogue';
import {SkeletonSubcategories} from '@/features/categories/SkeletonSubcategories';
import {useTheme} from '@/theme/useTheme';

import {CategoryGrid} from '@/features/categories/CategoryGrid';
import {useCategories} from './useCategories';

/** The first screen of the products tab. */
export function CategoriesScreen() {
  const {colors} = useTheme();
  const categories = useCategories();
  const grid = useRef<FlashListRef<CatalogCategory>>(null);
  useScrollToTop(grid);

  return (
    <View style={[styles.screen, {backgroundColor: colors.bgColor}]}>
      <SearchHeader />
      {categories.length > 0 ? (
        <CategoryGrid ref={grid} categories={categories} />
      ) : (
        <SkeletonSubcategories loading />
      )}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
