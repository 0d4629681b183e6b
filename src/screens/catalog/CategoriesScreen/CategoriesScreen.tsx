import {useScrollToTop} from '@react-navigation/native';
import type {FlashListRef} from '@shopify/flash-list';
import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {HeaderType, VMHeader} from '@/components/VMHeader/VMHeader';
import type {CatalogCategory} from '@/models/catalogue';
import {SkeletonSubcategories} from '@/screens/catalog/SubCategoriesScreen/SkeletonSubcategories';
import {useTheme} from '@/theme/useTheme';

import {CategoryGrid} from './CategoryGrid';
import {useCategories} from './useCategories';

/** The first screen of the products tab. */
export function CategoriesScreen() {
  const {colors} = useTheme();
  const categories = useCategories();
  const grid = useRef<FlashListRef<CatalogCategory>>(null);
  useScrollToTop(grid);

  return (
    <View style={[styles.screen, {backgroundColor: colors.bgColor}]}>
      <VMHeader mode={HeaderType.withSearch} />
      {categories.length > 0 ? (
        <CategoryGrid ref={grid} categories={categories} />
      ) : (
        <SkeletonSubcategories loading />
      )}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
