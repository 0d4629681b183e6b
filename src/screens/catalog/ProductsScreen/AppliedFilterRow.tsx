import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {FilterOption} from '@/models/filters';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {activeOpacity, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {filterText} from '@/utils/filters';

import type {AppliedFilterGroup} from './appliedFilters';

interface AppliedFilterRowProps {
  row: AppliedFilterGroup;
  onRemove: (option: FilterOption) => void;
}

export function AppliedFilterRow({row, onRemove}: AppliedFilterRowProps) {
  const {colors, surfaceColor} = useTheme();
  const ground = {backgroundColor: surfaceColor};
  const text = [styles.text, {color: colors.textColor}];
  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <Text style={[text, styles.label]}>{`${row.label}:`}</Text>
      </View>
      {row.filters.map(option => (
        <View key={`${option.attributeSlug}/${option.slug}`} style={[styles.pill, ground]}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`Sterge ${option.label}`}
            testID={`ProductsListing/RemoveFilter/${option.slug}`}
            activeOpacity={activeOpacity}
            {...removeArea}
            onPress={() => onRemove(option)}
          >
            <VMIconFont name="close" size={10} color={colors.textColor} />
          </TouchableOpacity>
          <Text style={text}>{filterText(row.label, option.label)}</Text>
        </View>
      ))}
    </View>
  );
}

const removeArea = touchArea({top: 5, bottom: 5, left: 5, right: 10});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', gap: SMALL_SIZE / 2},
  pill: {
    minHeight: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: SMALL_SIZE,
    borderRadius: 13,
  },
  text: {fontFamily: fonts.regularFont, fontSize: 12, lineHeight: 16},
  label: {marginLeft: -SMALL_SIZE, fontFamily: fonts.mediumBoldFont},
});
