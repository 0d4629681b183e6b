/*
 * Shows one filter option as a row with a checkbox, its label and its product count. The row
 * doesn't change its own state: a press reports the option through `onPressSubFilter`, and the
 * tick follows `isChecked` from the parent. While counts are loading, an unchecked option is
 * replaced by a skeleton, whereas a checked one remains pressable, so a selection can still be
 * undone.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import type {FilterGroup, FilterOption} from '@/models/filters';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {filterText} from '@/utils/filters';

import {OptionLabel} from './OptionLabel';

/**
 * Shared by the row and its placeholder, so that the list doesn't jump when one replaces the
 * other.
 */
const SUB_FILTER_HEIGHT = 50;

interface SubFilterCategoryProps {
  item: FilterOption;
  /** The group of the option. */
  selectedFilterCategory: Pick<FilterGroup, 'label'>;
  onPressSubFilter: (item: FilterOption) => void;
  /**
   * Decides about the tick and the placeholder; `item.is_selected` isn't read here.
   */
  isChecked: boolean;
  /** The product counts are loading. Only selected options can be pressed meanwhile. */
  filterLoading?: boolean;
  /** Marks the customer's favourite store. */
  favoriteStoreLabel?: boolean;
}

/** A checkbox row for one filter option, with its number of products. */
export function SubFilterCategory({
  item,
  selectedFilterCategory,
  onPressSubFilter,
  isChecked,
  filterLoading = false,
  favoriteStoreLabel = false,
}: SubFilterCategoryProps) {
  const {colors, roles} = useTheme();
  // The skeleton's layout needs a width in numbers, so it is computed from the window and follows
  // a change of its size.
  const {width: windowWidth} = useWindowDimensions();

  // The placeholder has no touchable and no checkbox role, which is what prevents presses during
  // loading.
  if (filterLoading && !isChecked) {
    return (
      <View style={styles.placeholder}>
        <SkeletonContent isLoading layout={[{width: windowWidth - EXTRA_LARGE_SIZE, height: 35}]} />
      </View>
    );
  }
  // The visible content is hidden from screen readers, so the label has to carry both text and
  // count, as in "Apple (7)". For a rating it gives the text in place of the stars. The test ID
  // prefers `attributeSlug`, because options of different attributes can share a slug.
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChecked}
      label={`${filterText(selectedFilterCategory.label, item.label)} (${item.count})`}
      testID={`Filters/Option/${item.attributeSlug ?? item.slug}`}
      style={[styles.row, {borderBottomColor: roles.divider}]}
      onPress={() => onPressSubFilter(item)}
    >
      {/* The row's label already says all of this. */}
      <View aria-hidden style={styles.content}>
        <VMCheckbox checked={isChecked} size={20} />
        {favoriteStoreLabel && <Icons.LocationHeart width={16} height={16} fill={colors.primaryColor} />}
        <View style={styles.label}>
          <OptionLabel
            label={item.label}
            groupLabel={selectedFilterCategory.label}
            color={favoriteStoreLabel ? colors.primaryColor : roles.text}
          />
        </View>
        <Text style={[styles.count, {color: roles.placeholder}]}>{`(${item.count})`}</Text>
      </View>
    </Touchable>
  );
}

/**
 * `label` takes the space that is left, which pushes the count to the right edge and makes long
 * labels wrap within their column.
 */
const styles = StyleSheet.create({
  row: {
    height: SUB_FILTER_HEIGHT,
    justifyContent: 'center',
    marginHorizontal: DEFAULT_SIZE,
    borderBottomWidth: 1,
  },
  placeholder: {height: SUB_FILTER_HEIGHT, justifyContent: 'center', marginHorizontal: DEFAULT_SIZE},
  content: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  label: {flex: 1},
  count: {fontFamily: fonts.regularFont, fontSize: 13, textAlign: 'right'},
});
