import {useState} from 'react';
import {FlatList, StyleSheet} from 'react-native';

import type {LayeredNavigationFilter} from '@/models/catalogue';
import type {FiltersData} from '@/models/filters';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {ProductsCategoryCard} from './ProductsCategoryCard';

interface ProductsCategoriesListProps {
  categories: readonly LayeredNavigationFilter[];
  onFilterChange: (filters: FiltersData) => void;
  updateFilters: (filters: FiltersData) => void;
}

/** The categories of the search results. Pressing one replaces all filters with it; pressing it again removes it. */
export function ProductsCategoriesList({
  categories,
  onFilterChange,
  updateFilters,
}: ProductsCategoriesListProps) {
  // The pressed category shows as selected until the next answer brings new categories.
  const [choice, setChoice] = useState<{among: typeof categories; slug?: string}>();
  const chosenSlug =
    choice?.among === categories ? choice.slug : categories.find(({is_selected}) => is_selected)?.slug;

  const choose = ({slug, value}: LayeredNavigationFilter) => {
    const isChosen = slug === chosenSlug;
    const query = {data: isChosen ? '' : `filter=category_ids:${value}`, priceFilterLength: 0};
    setChoice({among: categories, slug: isChosen ? undefined : slug});
    updateFilters(query);
    onFilterChange(query);
  };

  return (
    <FlatList
      horizontal
      data={categories}
      extraData={chosenSlug}
      keyExtractor={({id}) => String(id)}
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
      renderItem={({item, index}) => (
        <ProductsCategoryCard
          index={index}
          label={item.label}
          totalProducts={item.count}
          isSelected={item.slug === chosenSlug}
          onPress={() => choose(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {flexGrow: 0, marginTop: DEFAULT_SIZE},
  content: {gap: 12, paddingHorizontal: DEFAULT_SIZE},
});
