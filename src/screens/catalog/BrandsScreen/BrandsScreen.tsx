import {useRef} from 'react';
import {SectionList, StyleSheet, TouchableHighlight, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Icons} from '@/brands/Icons';
import {SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {VMHeader} from '@/components/VMHeader/VMHeader';
import {BOTTOM_TABS_HEIGHT} from '@/constants/constants';
import {t} from '@/i18n';
import type {CatalogBrand} from '@/models/catalogue';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {fonts} from '@/theme/fonts';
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
  const {colors, isDark} = useTheme();
  const insets = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const {selectedBrand} = useRouteParams<'BrandsScreen'>() ?? {};
  const {sections, hasFailed, brand, isSheetOpen, openBrand, closeSheet} = useBrands(selectedBrand);
  const list = useRef<SectionList<CatalogBrand, BrandSection>>(null);
  const layout = layOutSections(sections);
  const ground = isDark ? colors.bgColor : colors.white;

  return (
    <View style={[styles.screen, {backgroundColor: ground}]}>
      <VMHeader navigationRef={navigation} title="Branduri" />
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
        contentContainerStyle={{paddingBottom: BOTTOM_TABS_HEIGHT + insets.bottom}}
        renderSectionHeader={({section}) => (
          <Text role="heading" style={[styles.letter, {color: colors.textColor, backgroundColor: ground}]}>
            {section.letter}
          </Text>
        )}
        renderItem={({item}) => (
          <TouchableHighlight
            accessibilityRole="button"
            testID="Brands/Brand"
            underlayColor={isDark ? colors.inputBackground : colors.bgColor}
            style={styles.brand}
            onPress={() => openBrand(item)}
          >
            <Text numberOfLines={1} style={[styles.name, {color: colors.textColor}]}>
              {item.name} <Text style={{color: colors.searchInput}}>({item.count})</Text>
            </Text>
          </TouchableHighlight>
        )}
        renderSectionFooter={() => <View style={styles.sectionEnd} />}
        ListEmptyComponent={hasFailed ? <LoadFailure /> : <BrandsSkeleton />}
      />
      <BrandCategoriesSheet brand={brand} isOpen={isSheetOpen} onClose={closeSheet} />
    </View>
  );
}

function LoadFailure() {
  const {colors} = useTheme();
  return (
    <View style={styles.failure}>
      <Icons.ErrorIcon />
      <Text style={[styles.failureText, {color: colors.textColor}]}>
        {t('myAccount:returnProducts:errorMessage')}
      </Text>
    </View>
  );
}

function BrandsSkeleton() {
  const {width} = useWindowDimensions();
  const row = {width: width - 40, height: BRAND_ROW_HEIGHT};
  return (
    <SkeletonContent
      isLoading
      layout={[row, row, row]}
      containerStyle={{gap: SMALL_SIZE, padding: MEDIUM_SIZE}}
    />
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  letter: {
    height: SECTION_HEADER_HEIGHT,
    lineHeight: SECTION_HEADER_HEIGHT,
    paddingHorizontal: DEFAULT_SIZE,
    fontFamily: fonts.boldFont,
    fontSize: 24,
  },
  brand: {height: BRAND_ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: DEFAULT_SIZE},
  name: {fontFamily: fonts.regularFont, fontSize: 15},
  sectionEnd: {height: SECTION_END_HEIGHT},
  failure: {alignItems: 'center', gap: MEDIUM_SIZE, padding: 40},
  failureText: {fontFamily: fonts.regularFont, fontSize: 16, lineHeight: 24, textAlign: 'center'},
});
