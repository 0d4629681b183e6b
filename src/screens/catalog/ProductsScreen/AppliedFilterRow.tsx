import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {FilterOption} from '@/models/filters';
import {SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {filterText} from '@/utils/filters';

import type {AppliedFilterGroup} from './appliedFilters';

interface AppliedFilterRowProps {
  row: AppliedFilterGroup;
  onRemove: (option: FilterOption) => void;
}

export function AppliedFilterRow({row, onRemove}: AppliedFilterRowProps) {
  const {roles} = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <Text variant="captionLabel" style={styles.label}>{`${row.label}:`}</Text>
      </View>
      {row.filters.map(option => (
        <Touchable
          key={`${option.attributeSlug}/${option.slug}`}
          label={`Sterge ${option.label}`}
          testID={`ProductsListing/RemoveFilter/${option.slug}`}
          style={[styles.pill, {backgroundColor: roles.surface}]}
          onPress={() => onRemove(option)}
        >
          <VMIconFont name="close" size={10} color={roles.text} />
          <Text variant="caption">{filterText(row.label, option.label)}</Text>
        </Touchable>
      ))}
    </View>
  );
}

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
  label: {marginLeft: -SMALL_SIZE},
});
