/*
 * Draws the brand list grouped by first letter, with a strip of letters above it and a sheet of
 * categories over it. `useBrands` supplies the sections and the sheet's state; a press on a row
 * goes to its `openBrand`, which fills the sheet once the categories have arrived. The letters and
 * the list are built from the same `sections` array, so a letter's position is also its section
 * index. An empty list shows the skeleton while loading, otherwise the retry view.
 */
import {useRef} from 'react';
import {SectionList, StyleSheet, TouchableHighlight, useWindowDimensions, View} from 'react-native';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import type {CatalogBrand} from '@/models/catalogue';
import {useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {BrandCategoriesSheet} from './BrandCategoriesSheet';
import {
  BRAND_ROW_HEIGHT,
  layOutSections,
  SECTION_END_HEIGHT,
  SECTION_HEADER_HEIGHT,
  type BrandSection,
} from './brandSections';
import {LetterIndex} from './LetterIndex';
import {useBrands} from './useBrands';

export function BrandsScreen() {
  const {roles} = useTheme();
  const tabBarInset = useTabBarInset();
  const {selectedBrand} = useRouteParams<'BrandsScreen'>() ?? {};
  const {sections, isLoading, reload, brand, isSheetOpen, openBrand, closeSheet} = useBrands(selectedBrand);
  const list = useRef<SectionList<CatalogBrand, BrandSection>>(null);
  // The list looks this up by flat index, counting headers, rows and footers alike, so it must
  // come from the same `sections` that are rendered.
  const layout = layOutSections(sections);

  // Within a section, `itemIndex` 0 is the header and 1 the first row. With sticky headers the
  // list subtracts the header's height, so the jump ends with the header at the top. After a first
  // section of two rows, the second one's first row lies at 50 + 80 + 10 + 50 = 190, and the list
  // scrolls to 140.
  return (
    <Screen title="Branduri" background="surface">
      {sections.length > 0 && (
        <LetterIndex
          letters={sections.map(({letter}) => letter)}
          onPress={sectionIndex => list.current?.scrollToLocation({sectionIndex, itemIndex: 1})}
        />
      )}
      <SectionList<CatalogBrand, BrandSection>
        ref={list}
        sections={sections}
        keyExtractor={({slug}) => slug}
        stickySectionHeadersEnabled
        getItemLayout={(_, index) => layout[index] ?? {index, length: 0, offset: 0}}
        contentContainerStyle={{paddingBottom: tabBarInset}}
        renderSectionHeader={({section}) => (
          <Text role="heading" variant="headline" style={[styles.letter, {backgroundColor: roles.surface}]}>
            {section.letter}
          </Text>
        )}
        renderItem={({item}) => (
          <TouchableHighlight
            accessibilityRole="button"
            testID="Brands/Brand"
            underlayColor={roles.pressed}
            style={styles.brand}
            onPress={() => openBrand(item)}
          >
            <Text variant="body" numberOfLines={1}>
              {item.name} <Text tone="muted">({item.count})</Text>
            </Text>
          </TouchableHighlight>
        )}
        renderSectionFooter={() => <View style={styles.sectionEnd} />}
        ListEmptyComponent={isLoading ? <BrandsSkeleton /> : <LoadFailure onRetry={reload} />}
      />
      <BrandCategoriesSheet brand={brand} isOpen={isSheetOpen} onClose={closeSheet} />
    </Screen>
  );
}

/**
 * Bars as high as the real rows: a window 390 wide gives three of 350 by 40.
 */
function BrandsSkeleton() {
  const {width} = useWindowDimensions();
  const row = {width: width - 40, height: BRAND_ROW_HEIGHT};
  return (
    <SkeletonContent
      isOnSurface
      isLoading
      layout={[row, row, row]}
      containerStyle={{gap: SMALL_SIZE, padding: MEDIUM_SIZE}}
    />
  );
}

/**
 * These heights are the constants that `layOutSections` adds up. A margin or a different height
 * here would make jumps land beside their section.
 */
const styles = StyleSheet.create({
  letter: {
    height: SECTION_HEADER_HEIGHT,
    lineHeight: SECTION_HEADER_HEIGHT,
    paddingHorizontal: DEFAULT_SIZE,
  },
  brand: {height: BRAND_ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: DEFAULT_SIZE},
  sectionEnd: {height: SECTION_END_HEIGHT},
});
