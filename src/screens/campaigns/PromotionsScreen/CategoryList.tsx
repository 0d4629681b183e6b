/*
 * Shows a horizontal row of category chips under a heading and reports presses through `onOpen`.
 * The shown category is moved to the front, and a change of its id scrolls the row back to the
 * start so that it is in view. The row keeps no state of its own: order and selection follow from
 * the props.
 */
import {useEffect, useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {t} from '@/i18n';
import type {PromotionCategory} from '@/models/promotions';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {CategoryName} from './CategoryName';
import {VMPromotionName} from './VMPromotionName';

interface CategoryListProps {
  categories: readonly PromotionCategory[];
  currentCategory?: PromotionCategory;
  isOnDark: boolean;
  onOpen: (category: PromotionCategory) => void;
}

/** The campaign's top categories in a row, the shown one first. */
export function CategoryList({categories, currentCategory, isOnDark, onOpen}: CategoryListProps) {
  const row = useRef<ScrollView>(null);
  const currentId = currentCategory?.id;
  // Filtering by id keeps the shown category from appearing twice, which would also repeat a React
  // key. With categories 1, 2, 3 and 2 shown, the order is 2, 1, 3.
  const chips = currentCategory
    ? [currentCategory, ...categories.filter(({id}) => id !== currentId)]
    : categories;

  useEffect(() => {
    row.current?.scrollTo({x: 0, animated: true});
  }, [currentId]);

  return (
    <View>
      <VMPromotionName name={t('promotions:categories')} isOnDark={isOnDark} />
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {chips.map((category, index) => (
          <CategoryName
            key={category.id}
            label={category.name}
            isSelected={category.id === currentId}
            index={index}
            onPress={() => onOpen(category)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  chips: {gap: 12, paddingHorizontal: DEFAULT_SIZE, paddingVertical: DEFAULT_SIZE},
});
