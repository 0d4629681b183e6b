/*
 * Walks through the tree of categories level by level. The state holds just a key and a direction;
 * `buildData` derives the rows from them, and the first row describes the level as a whole. A
 * press on a row with subcategories goes down, a press on another row selects it, and the header's
 * back button goes up. Moving between levels leaves the listed category as it is.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import Animated, {SlideInLeft} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMHeader} from '@/components/VMHeader/VMHeader';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {ResealedCategoryNode} from '@/models/catalogue';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {buildData, type MenuRow} from './categoryLevels';

/**
 * Padding that lets the last row scroll clear of the button beneath the menu. The bottom inset is
 * added to it: an inset of 34 gives 112.
 */
const BUTTON_BAR_HEIGHT = 78;

export interface ResealedCategoriesMenuProps {
  /** The categories of the first level. */
  categories?: readonly ResealedCategoryNode[];
  /** The listed category; empty for the whole catalogue. */
  activeSlug: string;
  onSelectSubcategory: (slug: string, label: string) => void;
}

/** The categories of the open-box catalogue, one level at a time. */
export function ResealedCategoriesMenu({
  categories = [],
  activeSlug,
  onSelectSubcategory,
}: ResealedCategoriesMenuProps) {
  const {roles} = useTheme();
  const insets = useSafeAreaInsets();
  // `activeSlug` only sets where the menu starts: a later change of it doesn't move a mounted
  // menu.
  const [level, setLevel] = useState({key: activeSlug, isUp: false});
  const rows = buildData(categories, level.key, level.isUp);
  // The first row speaks for the level, so `buildData` has to return at least one row, also when
  // there are no categories.
  const [{url_key: levelKey, isFirstLevel, listingLabel}] = rows;

  const press = ({url_key, name, subcategories, ...row}: MenuRow) => {
    if (subcategories?.length) {
      setLevel({key: url_key, isUp: false});
    } else {
      onSelectSubcategory(url_key, row.listingLabel ?? name);
    }
  };

  return (
    <>
      <VMHeader
        showSearchIcon={false}
        title={isFirstLevel ? 'Categorii de produse resigilate' : listingLabel}
        withCustomBackButton={!isFirstLevel}
        customBackAction={() => setLevel({key: levelKey, isUp: true})}
      />
      <ScrollView
        // A level starts at its top, and its rows slide in.
        key={levelKey}
        contentContainerStyle={[styles.rows, {paddingBottom: BUTTON_BAR_HEIGHT + insets.bottom}]}
      >
        {rows.map((row, index) => {
          // The listed category is dimmed and can't be chosen again. One with subcategories stays
          // pressable, because it leads to the next level.
          const isShown = row.url_key === activeSlug && !row.subcategories?.length;
          // The index keeps the keys apart when two rows share a `url_key`. It also staggers the
          // entrance: the third row starts after 100 ms.
          return (
            <Animated.View key={row.url_key + index} entering={SlideInLeft.duration(300).delay(50 * index)}>
              <Touchable
                disabled={isShown}
                testID={`Resealed/Category/${row.isAllButton ? 'all' : row.url_key}`}
                style={[styles.row, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
                onPress={() => press(row)}
              >
                <Text variant="label" tone={isShown ? 'faint' : 'normal'} style={styles.name}>
                  {row.name}
                </Text>
                {!!row.subcategories?.length && (
                  <VMIconFont name="arrow-right" size={22} color={roles.text} />
                )}
              </Touchable>
            </Animated.View>
          );
        })}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  rows: {gap: SMALL_SIZE, paddingTop: DEFAULT_SIZE, paddingHorizontal: MEDIUM_SIZE},
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SMALL_SIZE,
    padding: DEFAULT_SIZE,
    ...leafCorners,
  },
  name: {flexShrink: 1},
});
