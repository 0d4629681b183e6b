/*
 * Renders the category tree as nested expandable rows in a sheet with a close button.
 * `renderLevel` calls itself for the subcategories and collects the slugs passed on the way, so a
 * pressed leaf can report its full path through `onOpen`. `openedBranch` works out beforehand
 * which rows start expanded, so that the shown category can be seen at once.
 */
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';

import {Expandable} from '@/components/Expandable/Expandable';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {t} from '@/i18n';
import type {PromotionCategory} from '@/models/promotions';
import {fonts} from '@/theme/fonts';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface VMPromotionsCategoriesProps {
  tree: readonly PromotionCategory[];
  currentCategory?: PromotionCategory;
  /** `parents`: the slugs of the categories above it. */
  onOpen: (category: PromotionCategory, parents: readonly string[]) => void;
  onClose: () => void;
}

/** Content of the sheet with the campaign's categories, on three levels. */
export function VMPromotionsCategories({
  tree,
  currentCategory,
  onOpen,
  onClose,
}: VMPromotionsCategoriesProps) {
  const {height: windowHeight} = useWindowDimensions();
  const opened = openedBranch(tree, currentCategory);

  // `parents` is empty for the top level and grows by one slug with each step down. A leaf under
  // `a` and then `b` is reported with `['a', 'b']`, without its own slug.
  const renderLevel = (categories: readonly PromotionCategory[], parents: readonly string[]) =>
    categories.map((category, index) => {
      // A missing list counts as empty, so such a category is treated as a leaf.
      const children = category.subcategories ?? [];
      const isParent = children.length > 0;
      // Top rows are not indented, and the last of them has no separator; nested rows have both.
      const isTop = parents.length === 0;
      return (
        <Expandable
          key={category.id}
          title={category.name}
          showIcon={isParent}
          withSeparator={!isTop || index < categories.length - 1}
          ifExpanded={opened.includes(category.id)}
          styleText={!isParent && parents.length < 2 && category.id === currentCategory?.id && styles.current}
          style={!isTop && styles.nested}
          onPress={() => isParent || onOpen(category, parents)}
        >
          {isParent && renderLevel(children, [...parents, category.slug])}
        </Expandable>
      );
    });

  return (
    <View style={{maxHeight: windowHeight - 150}}>
      <Text variant="title" role="heading" style={styles.title}>
        {t('promotions:categories')}
      </Text>
      <ScrollView contentContainerStyle={styles.list}>{renderLevel(tree, [])}</ScrollView>
      <VMBottomActionArea isFlat primaryButton={t('misc:close')} onPressPrimaryButton={onClose} />
    </View>
  );
}

/** The parents of the shown category, which begin open. */
function openedBranch(tree: readonly PromotionCategory[], current: PromotionCategory | undefined): number[] {
  // The search covers the two upper levels, where a parent can lie. If parent 20 lies under top
  // category 10, the result is `[10, 20]`; if the parent is 10 itself, it is `[10, 10]`, where the
  // repeat does no harm to `includes`. Without a shown category, or with a parent that is not
  // found, no row starts open.
  const parent = current?.parent_id;
  const holder = tree.find(
    ({id, subcategories}) => id === parent || subcategories?.some(child => child.id === parent),
  );
  return holder && parent !== undefined ? [holder.id, parent] : [];
}

const styles = StyleSheet.create({
  title: {margin: MEDIUM_SIZE},
  list: {paddingHorizontal: MEDIUM_SIZE},
  nested: {paddingLeft: MEDIUM_SIZE},
  current: {fontFamily: fonts.mediumBoldFont},
});
