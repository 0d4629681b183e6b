import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Screen} from '@/components/Screen/Screen';
import {FilterButtons} from '@/features/filters/FilterButtons';
import {FixedFilterHeaderText} from '@/features/filters/FixedFilterHeaderText/FixedFilterHeaderText';
import {MainFilterCategory} from '@/features/filters/MainFilterCategory';
import {ProductsSubFilterCategoryModal} from '@/features/filters/ProductsSubFilterCategoryModal/ProductsSubFilterCategoryModal';
import {ResetFiltersConfirmation} from '@/features/filters/ResetFiltersConfirmation/ResetFiltersConfirmation';
import {t} from '@/i18n';
import type {FilterGroup} from '@/models/filters';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {LoadingOverlay} from './LoadingOverlay';
import {useProductFilters} from './useProductFilters';

/** The promotions are checkboxes above the listing. */
const PROMOTIONS_GROUP = 'promotions';

export function ProductFiltersScreen() {
  const insets = useSafeAreaInsets();
  const filters = useProductFilters();
  const [openGroup, setOpenGroup] = useState<FilterGroup>();
  const [isGroupOpen, setIsGroupOpen] = useState(false);
  const [isQuestionOpen, setIsQuestionOpen] = useState(false);

  const shownGroups = filters.groups.filter(({attribute_code}) => attribute_code !== PROMOTIONS_GROUP);
  const currentGroup = filters.groups.find(
    ({attribute_code}) => attribute_code === openGroup?.attribute_code,
  );

  const open = (group: FilterGroup) => {
    setOpenGroup(group);
    setIsGroupOpen(true);
    if (!filters.areStored) {
      filters.recover();
    }
  };

  return (
    <Screen
      hidesTabBar
      header={
        <View style={{paddingTop: insets.top}}>
          <FixedFilterHeaderText
            text={t('basket:components:filter:title')}
            hideDeleteButton={!filters.hasFilters}
            onShowModal={() => setIsQuestionOpen(true)}
          />
        </View>
      }
    >
      <ScrollView
        style={styles.list}
        contentContainerStyle={[styles.groups, {paddingBottom: BUTTONS_INSET + insets.bottom}]}
      >
        {shownGroups.map((group, index) => (
          <MainFilterCategory
            key={group.attribute_code}
            item={group}
            index={index}
            onPressCategory={open}
            toggleSubFilter={filters.removeOption}
            filterLoading={filters.isLoading}
          />
        ))}
      </ScrollView>
      <FilterButtons
        cancelButtonText={t('misc:close')}
        applyButtonText={t('basket:components:filter:title')}
        handleAbort={filters.close}
        handleApply={filters.apply}
      />
      {filters.isLoading && <LoadingOverlay />}
      <ProductsSubFilterCategoryModal
        visible={isGroupOpen}
        onCloseModal={() => setIsGroupOpen(false)}
        selectedFilterCategory={openGroup}
        options={filters.areStored ? currentGroup?.filters : undefined}
        onPressSubFilter={option => openGroup && filters.pressOption(openGroup, option)}
        onDeleteFilters={() => currentGroup && filters.clearGroup(currentGroup)}
        filterLoading={filters.isLoading}
      />
      <ResetFiltersConfirmation
        visible={isQuestionOpen}
        onClose={() => setIsQuestionOpen(false)}
        onConfirm={filters.clearAll}
      />
    </Screen>
  );
}

const BUTTONS_INSET = 100;

const styles = StyleSheet.create({
  list: {flex: 1, marginTop: DEFAULT_SIZE},
  groups: {paddingTop: 2, paddingHorizontal: MEDIUM_SIZE},
});
