/*
 * Lists the ticked filter options as pills, grouped in rows. Each row begins with a pill for the
 * group itself, followed by one for each ticked option. A press computes new groups with `untick`
 * and hands them to `onChange`; nothing is stored here, so the pills change when the parent passes
 * the new groups back.
 */
import {StyleSheet, View} from 'react-native';

import {VMFilterPill} from '@/components/VMFilterPill/VMFilterPill';
import type {PromotionFilterGroup} from '@/models/promotions';
import {DEFAULT_SIZE} from '@/theme/scaling';

import {untick} from './campaignFilters';

interface FiltersAppliedProps {
  groups: readonly PromotionFilterGroup[];
  onChange: (groups: readonly PromotionFilterGroup[]) => void;
}

/** The applied filters, a row for each group. A press removes one, or all of a group. */
export function FiltersApplied({groups, onChange}: FiltersAppliedProps) {
  // Groups without a tick get no row, but `untick` still receives the full `groups`, so the
  // untouched ones are not lost from what `onChange` gets. Without any tick the component renders
  // nothing, not even its top margin.
  const applied = groups.filter(({options}) => options.some(({is_selected}) => is_selected));
  return (
    applied.length > 0 && (
      <View style={styles.rows}>
        {applied.map(group => (
          <View key={group.attribute_code} style={styles.row}>
            <VMFilterPill
              category=""
              text={`${group.label}:`}
              onPress={() => onChange(untick(groups, group))}
            />
            {group.options
              .filter(({is_selected}) => is_selected)
              .map(option => (
                <VMFilterPill
                  key={`${option.attributeSlug}/${option.slug}`}
                  category={group.label}
                  text={option.label}
                  onPress={() => onChange(untick(groups, group, option))}
                />
              ))}
          </View>
        ))}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  rows: {marginTop: DEFAULT_SIZE, paddingHorizontal: DEFAULT_SIZE},
  row: {flexDirection: 'row', flexWrap: 'wrap'},
});
