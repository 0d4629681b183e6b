import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {fonts} from '@/theme/fonts';
import {activeOpacity, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {renderFilterPillPrice} from '@/utils/filters';

import type {AppliedFilterGroup} from './appliedFilters';

const PRICE_GROUP = 'Pret';

interface AppliedFilterRowProps {
  row: AppliedFilterGroup;
  onRemove: (slug: string) => void;
}

export function AppliedFilterRow({row, onRemove}: AppliedFilterRowProps) {
  const {colors, isDark} = useTheme();
  const ground = {backgroundColor: isDark ? colors.primaryBlack : colors.white};
  const text = [styles.text, {color: colors.textColor}];
  return (
    <View style={styles.row}>
      <View style={styles.pill}>
        <Text style={[text, styles.label]}>{`${row.label}:`}</Text>
      </View>
      {row.filters.map(({slug, label}) => (
        <View key={slug} style={[styles.pill, ground]}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`Sterge ${label}`}
            testID={`ProductsListing/RemoveFilter/${slug}`}
            activeOpacity={activeOpacity}
            hitSlop={removeHitSlop}
            onPress={() => onRemove(slug)}
          >
            <VMIconFont name="close" size={10} color={colors.textColor} />
          </TouchableOpacity>
          <Text style={text}>{row.label === PRICE_GROUP ? renderFilterPillPrice(label) : label}</Text>
        </View>
      ))}
    </View>
  );
}

const removeHitSlop = {top: 5, bottom: 5, left: 5, right: 10};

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
