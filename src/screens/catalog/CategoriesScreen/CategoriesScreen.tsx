import {useIsFocused, useScrollToTop} from '@react-navigation/native';
import type {FlashListRef} from '@shopify/flash-list';
import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {HeaderType, VMHeader} from '@/components/VMHeader/VMHeader';
import type {CatalogCategory} from '@/models/catalogue';
import {SkeletonSubcategories} from '@/screens/catalog/SubCategoriesScreen/SkeletonSubcategories';
import {getCategoriesListStart} from '@/state/categories/actions';
import {getCategoriesState} from '@/state/selectors';
import {useTheme} from '@/theme/useTheme';

import {CategoryGrid} from './CategoryGrid';

/** The first screen of the products tab. */
export function CategoriesScreen() {
  const {colors} = useTheme();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const categories = useSelector(getCategoriesState);
  const grid = useRef<FlashListRef<CatalogCategory>>(null);
  useScrollToTop(grid);

  // The tab keeps this screen for good: categories that couldn't be read are asked for again on a return to it.
  useEffect(() => {
    if (isFocused && categories.length === 0) {
      dispatch(getCategoriesListStart());
    }
  }, [isFocused, categories, dispatch]);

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
