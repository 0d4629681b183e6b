import {StyleSheet, TouchableOpacity} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {VMFilterPill} from '@/components/VMFilterPill/VMFilterPill';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {FilterGroup, FilterOption} from '@/models/filters';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity, DEFAULT_SIZE, isIOS, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface MainFilterCategoryProps {
  item: FilterGroup;
  index: number;
  onPressCategory: (group: FilterGroup) => void;
  toggleSubFilter: (group: FilterGroup, option: FilterOption) => void;
  filterLoading: boolean;
}

/** A filter group with its selected options, which can be removed. */
export function MainFilterCategory({
  item,
  index,
  onPressCategory,
  toggleSubFilter,
  filterLoading,
}: MainFilterCategoryProps) {
  const {colors, roles} = useTheme();
  const chosen = item.filters.filter(({is_selected}) => is_selected);

  const open = () => onPressCategory(item);

  return (
    <Animated.View
      entering={isIOS ? FadeIn.duration(300).delay(50 * index) : undefined}
      style={[styles.card, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        testID={`Filters/Group/${item.attribute_code}`}
        activeOpacity={activeOpacity}
        disabled={filterLoading}
        style={styles.title}
        onPress={open}
      >
        <Text style={[styles.label, {color: colors.textColor}]}>{item.label}</Text>
        <VMIconFont
          name={chosen.length > 0 ? 'arrow-down' : 'arrow-right'}
          size={22}
          color={colors.textColor}
        />
      </TouchableOpacity>
      {chosen.length > 0 && (
        // Apart from the title, so that a screen reader finds each pill.
        <TouchableOpacity
          accessible={false}
          focusable={false}
          activeOpacity={1}
          disabled={filterLoading}
          style={styles.pills}
          onPress={open}
        >
          {chosen.map(option => (
            <VMFilterPill
              key={`${option.attributeSlug}/${option.slug}`}
              category={item.label}
              text={option.label}
              onPress={() => toggleSubFilter(item, option)}
            />
          ))}
        </TouchableOpacity>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: SMALL_SIZE,
    ...leafCorners,
  },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SMALL_SIZE,
    padding: DEFAULT_SIZE,
  },
  label: {flexShrink: 1, fontFamily: fonts.mediumFont, fontSize: 15, lineHeight: 22},
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginTop: -SMALL_SIZE,
    paddingBottom: DEFAULT_SIZE,
    paddingHorizontal: DEFAULT_SIZE,
  },
});
