/*
 * Renders what stands above the store cards: the field that opens the county sheet and, for longer
 * lists, the search by store name. The county, the search text and the choice live in the picker
 * that is passed in; only whether the sheet is open is kept here. A pick in the sheet closes it
 * and goes to the picker, whose new state comes back through the props.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMDropdown} from '@/components/VMDropdown/VMDropdown';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {t} from '@/i18n';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {ALL_REGIONS} from './allRegions';
import {SelectStoreRegion} from './SelectStoreRegion';
import type {useStorePicker} from './useStorePicker';

interface StorePickerHeaderProps {
  /**
   * Typed as whatever the hook returns, so a field renamed or removed there fails type checking
   * here.
   */
  picker: ReturnType<typeof useStorePicker>;
  /**
   * Adds the title, and tells the search field that it sits inside a bottom sheet.
   */
  isInSheet: boolean;
}

/** The county field and the search field. */
export function StorePickerHeader({picker, isInSheet}: StorePickerHeaderProps) {
  const {colors, isDark, roles} = useTheme();
  // Independent of the picker's state, so closing the sheet without a pick leaves the county, the
  // search text and the chosen store as they were.
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const closeSheet = () => setIsSheetOpen(false);

  return (
    <View style={styles.header}>
      {isInSheet && (
        <Text variant="title" accessibilityRole="header" style={styles.title}>
          {t('basket:chooseStore:title')}
        </Text>
      )}
      <Text variant="label">{t('basket:chooseStore:chooseRegion')}</Text>
      <VMDropdown
        label={t('basket:chooseStore:chooseRegion')}
        selected={picker.isEverywhere ? ALL_REGIONS : (picker.region?.name ?? '')}
        containerStyle={styles.dropdown}
        onPress={() => setIsSheetOpen(true)}
      />
      <View style={[styles.line, {backgroundColor: isDark ? colors.grayOnBlack : roles.innerDivider}]} />
      <Text variant="heading" accessibilityRole="header">
        {t('basket:chooseStore:storeList')}
      </Text>
      {picker.isSearchable && (
        <VMTextInput
          bottomSheetContainer={isInSheet}
          testID="Stores/Search"
          placeholderText={t('basket:checkout:searchName')}
          value={picker.searchText}
          onChange={picker.setSearchText}
          icon={<VMIconFont name="search" size={25} color={roles.text} />}
          inputStyle={styles.search}
          containerStyle={styles.searchBox}
        />
      )}
      <SelectStoreRegion
        isOpen={isSheetOpen}
        onClose={closeSheet}
        regions={picker.regions}
        selectedRegion={picker.region ?? undefined}
        onSelect={region => {
          // Closing is up to this handler, since the list only reports the press. Picking the
          // county that is already shown still resets the chosen store and the search text.
          closeSheet();
          picker.onRegionSelected(region);
        }}
        onSelectAll={() => {
          // Same steps as for a single county; the picker then lists the stores of all counties.
          closeSheet();
          picker.onAllRegionSelected();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {gap: SMALL_SIZE, paddingTop: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE},
  title: {marginBottom: 5},
  dropdown: {marginBottom: 0},
  line: {height: 1, marginVertical: 5},
  search: {height: 40},
  searchBox: {marginBottom: 0},
});
