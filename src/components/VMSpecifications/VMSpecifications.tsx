/*
 * Lists attribute groups vertically, each as a heading above a table of labels and values. Both
 * levels pass through `byOrder`, so the display follows the `order` numbers and not the order of
 * the incoming data. The list renders a `SpecificationTable` per group, and that component builds
 * its rows directly.
 */
import {FlatList, StyleSheet, View} from 'react-native';

import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import type {ProductAttributeGroup} from '@/models/catalogue';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/**
 * Only the fields used here, with `attributes` optional, so a group without them is accepted and
 * shows its heading above an empty table.
 */
type SpecificationGroup = Pick<ProductAttributeGroup, 'name' | 'order'> &
  Partial<Pick<ProductAttributeGroup, 'attributes'>>;

/**
 * Sorts a copy, because `sort` works in place and would change the caller's data, which is
 * read-only by type. Null and undefined give an empty list, and entries with equal `order` keep
 * their given sequence: orders 2, 1, 2 become 1, 2, 2 with the two 2s unswapped.
 */
const byOrder = <Entry extends {order: number}>(entries: readonly Entry[] | null | undefined) =>
  [...(entries ?? [])].sort((one, other) => one.order - other.order);

/** The specifications of a product, one table per group. */
export function VMSpecifications({infoGroups}: {infoGroups?: readonly SpecificationGroup[] | null}) {
  const {roles} = useTheme();
  // Added as padding inside the scrolled content, so the last table can be scrolled clear of the
  // tab bar.
  const bottom = useTabBarInset();
  return (
    <View style={[styles.screen, {backgroundColor: roles.page}]}>
      <FlatList
        // Has no links, so the keyboard has to reach the list itself to scroll it.
        tabIndex={0}
        data={byOrder(infoGroups)}
        keyExtractor={({name}, index) => `${name}-${index}`}
        renderItem={({item, index}) => <SpecificationTable group={item} isFirst={index === 0} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{paddingBottom: bottom}}
      />
    </View>
  );
}

/**
 * Lines separate rows and don't close the table: of three rows, positions 0 and 1 get one. `rows`
 * is the sorted copy, so the last position is the last row on screen. The position in the key
 * keeps rows with equal labels apart.
 */
function SpecificationTable({group, isFirst}: {group: SpecificationGroup; isFirst: boolean}) {
  const {roles} = useTheme();
  return (
    <View style={[styles.group, isFirst && styles.firstGroup]}>
      <Text accessibilityRole="header" style={[styles.groupName, {color: roles.text}]}>
        {group.name}
      </Text>
      <View style={[styles.table, {backgroundColor: roles.surface}]}>
        {byOrder(group.attributes).map(({label, value}, position, rows) => (
          <View
            key={`${label}-${position}`}
            style={[
              styles.row,
              position < rows.length - 1 && {
                borderBottomWidth: 1,
                borderBottomColor: roles.innerDivider,
              },
            ]}
          >
            <Text style={[styles.label, {color: roles.text}]}>{label}</Text>
            <Text variant="body">{value}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Groups are separated by their bottom margin; only the first needs one above it.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  group: {marginHorizontal: DEFAULT_SIZE, marginBottom: EXTRA_LARGE_SIZE},
  firstGroup: {marginTop: EXTRA_LARGE_SIZE},
  groupName: {marginBottom: SMALL_SIZE, fontFamily: fonts.boldFont, fontSize: 20, lineHeight: 26},
  table: leafCorners,
  row: {padding: MEDIUM_SIZE},
  label: {marginBottom: SMALL_SIZE, fontFamily: fonts.boldFont, fontSize: 14, lineHeight: 18},
});
