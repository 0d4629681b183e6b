import {useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {describeRemoval} from '@/features/filters/filterEvents';
import {type Groups, removeOption, selectedOptions} from '@/features/filters/filterGroups';
import type {FilterOption, FiltersData} from '@/models/filters';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {activeOpacity, DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {trackFilterInteractions} from '@/tracking/tracking';
import {useFirebaseEvents} from '@/tracking/useFirebaseEvents';
import {getFiltersDataForSelectedLayeredNavigation} from '@/utils/filters';

import {AppliedFilterRow} from './AppliedFilterRow';
import {type AppliedFilterGroup, appliedFilterRows, selectApplied} from './appliedFilters';

const ROWS_ALWAYS_SHOWN = 2;
const turning = {duration: 100, easing: Easing.linear};
const fading = {duration: 300, easing: Easing.linear};

interface AppliedFiltersListProps {
  appliedFilters: readonly FilterOption[];
  filterOptions: Groups;
  onFilterChange: (filters: FiltersData) => void;
  setAppliedFilters: (filters: FilterOption[]) => void;
  updateFilters: (filters: FiltersData) => void;
}

/** The applied filters. A press removes one. */
export function AppliedFiltersList({
  appliedFilters,
  filterOptions,
  onFilterChange,
  setAppliedFilters,
  updateFilters,
}: AppliedFiltersListProps) {
  const {roles} = useTheme();
  const {commonEventParams} = useFirebaseEvents();
  const [isExpanded, setIsExpanded] = useState(false);
  const expansion = useSharedValue(0);
  const furtherRowsOpacity = useSharedValue(0);
  const arrowStyle = useAnimatedStyle(() => ({transform: [{rotate: `${expansion.get() * -180}deg`}]}));
  const furtherRowsStyle = useAnimatedStyle(() => ({opacity: furtherRowsOpacity.get()}));

  const groups = selectApplied(filterOptions, appliedFilters);
  const rows = appliedFilterRows(groups);
  const furtherRows = rows.slice(ROWS_ALWAYS_SHOWN);
  if (rows.length === 0) {
    return null;
  }

  const toggle = () => {
    const target = isExpanded ? 0 : 1;
    setIsExpanded(!isExpanded);
    expansion.set(withTiming(target, turning));
    furtherRowsOpacity.set(withDelay(turning.duration, withTiming(target, fading)));
  };

  const onRemoveSubFilter = (label: string, option: FilterOption) => {
    const remaining = removeOption(groups, option.categoryAttributeCode!, option);
    const query = getFiltersDataForSelectedLayeredNavigation(remaining);
    setAppliedFilters(selectedOptions(remaining));
    updateFilters(query);
    onFilterChange(query);
    trackFilterInteractions(
      describeRemoval(remaining, label, option),
      commonEventParams(undefined, 'product lists'),
    );
  };

  const renderRow = (row: AppliedFilterGroup) => (
    <AppliedFilterRow key={row.label} row={row} onRemove={option => onRemoveSubFilter(row.label, option)} />
  );

  return (
    <View style={styles.list}>
      {rows.slice(0, ROWS_ALWAYS_SHOWN).map(renderRow)}
      {isExpanded && furtherRows.length > 0 && (
        <Animated.View style={[styles.furtherRows, furtherRowsStyle]}>
          {furtherRows.map(renderRow)}
        </Animated.View>
      )}
      {furtherRows.length > 0 && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isExpanded}
          activeOpacity={activeOpacity}
          {...touchArea(SMALL_SIZE)}
          style={styles.toggle}
          onPress={toggle}
        >
          <Text style={[styles.toggleText, {color: roles.text}]}>
            {isExpanded
              ? 'Restrange filtrele'
              : `Vezi toate filtrele aplicate (${rows.flatMap(({filters}) => filters).length})`}
          </Text>
          <Animated.View style={arrowStyle}>
            <VMIconFont name="arrow-down" size={18} color={roles.text} />
          </Animated.View>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: {gap: SMALL_SIZE, marginTop: DEFAULT_SIZE, marginHorizontal: DEFAULT_SIZE},
  furtherRows: {gap: SMALL_SIZE},
  toggle: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SMALL_SIZE / 2},
  toggleText: {fontFamily: fonts.mediumFont, fontSize: 13, lineHeight: 18},
});
