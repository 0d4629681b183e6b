/*
 * Shows the counties in a bottom sheet, with a search field above them and a row that stands for
 * all of them. The outer component handles the sheet and its size; the inner one holds the search
 * text and filters the rows by name. The choice itself belongs to the parent: a press only calls
 * back, and the mark moves when a new selectedRegion comes in.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {SortSheetOption} from '@/components/SortSheetContent/SortSheetOption';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {t} from '@/i18n';
import type {Region} from '@/models/stores';
import {ModalNames} from '@/navigation/sheetNames';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {containsText} from '@/utils/text';

import {ALL_REGIONS} from './allRegions';

interface SelectStoreRegionProps {
  /**
   * The parent owns this flag. Neither onSelect nor onSelectAll closes the sheet here, so the
   * parent has to do that in its handlers.
   */
  isOpen: boolean;
  onClose: () => void;
  /**
   * Shown in the given order. The caller has already left out counties without a suitable store.
   */
  regions: readonly Region[];
  /** Undefined for all counties. */
  selectedRegion: Pick<Region, 'id'> | undefined;
  onSelect: (region: Region) => void;
  onSelectAll: () => void;
}

/** The sheet with the counties that have stores. */
export function SelectStoreRegion({isOpen, onClose, ...list}: SelectStoreRegionProps) {
  // The sheet follows the window and leaves 200 free above it: a height of 800 gives a snap point
  // of 600.
  const {height} = useWindowDimensions();
  return (
    <BottomModal
      white
      name={ModalNames.SelectRegionSheetContent}
      visible={isOpen}
      snapPoints={[height - 200]}
      onClose={onClose}
    >
      <RegionList {...list} />
    </BottomModal>
  );
}

/** Unmounts with the sheet, which resets the search text. */
function RegionList({
  regions,
  selectedRegion,
  onSelect,
  onSelectAll,
}: Omit<SelectStoreRegionProps, 'isOpen' | 'onClose'>) {
  const {roles} = useTheme();
  // Added to the 150 below the rows, so that the last one can scroll clear of the bottom edge: an
  // inset of 34 makes 184.
  const {bottom} = useSafeAreaInsets();
  // Narrows the rows while typing. The last row is determined after filtering: with two matches,
  // the one at position 1 gets isLast.
  const [searchText, setSearchText] = useState('');
  return (
    <View style={styles.content}>
      <Text variant="title" accessibilityRole="header" style={styles.title}>
        {t('basket:checkout:selectRegion')}
      </Text>
      <VMTextInput
        autoFocus
        bottomSheetContainer
        testID="Stores/SearchRegion"
        placeholderText={t('basket:checkout:searchRegion')}
        value={searchText}
        onChange={setSearchText}
        icon={<VMIconFont name="search" size={25} color={roles.text} />}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{paddingBottom: bottom + 150}}>
        {'all'.includes(searchText.toLowerCase()) && (
          <SortSheetOption
            label={ALL_REGIONS}
            isMarked={!selectedRegion}
            isLast={false}
            onPress={onSelectAll}
          />
        )}
        {regions
          .filter(({name}) => containsText(name, searchText))
          .map((region, position, shown) => (
            <SortSheetOption
              key={region.id}
              label={region.name}
              isMarked={region.id === selectedRegion?.id}
              isLast={position === shown.length - 1}
              onPress={() => onSelect(region)}
            />
          ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, paddingTop: SMALL_SIZE, paddingHorizontal: MEDIUM_SIZE},
  title: {marginBottom: SMALL_SIZE},
});
