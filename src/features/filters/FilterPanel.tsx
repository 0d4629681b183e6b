import {type ReactNode, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {t} from '@/i18n';
import type {FilterGroup, FilterOption} from '@/models/filters';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {FilterButtons} from './FilterButtons';
import type {Groups} from './filterGroups';
import {FixedFilterHeaderText} from './FixedFilterHeaderText/FixedFilterHeaderText';
import {LoadingOverlay} from './LoadingOverlay';
import {MainFilterCategory} from './MainFilterCategory';
import {ProductsSubFilterCategoryModal} from './ProductsSubFilterCategoryModal/ProductsSubFilterCategoryModal';
import {ResetFiltersConfirmation} from './ResetFiltersConfirmation/ResetFiltersConfirmation';

interface FilterPanelProps {
  groups: Groups;
  hasFilters: boolean;
  /** The numbers of products are being requested. */
  isLoading?: boolean;
  /** The arrow of a group with selected options points down at them. */
  pointsAtPills?: boolean;
  /** Shown above the groups. */
  firstRow?: ReactNode;
  /** The current options of a group; undefined when the group no longer exists. By default those in `groups`. */
  optionsOf?: (group: FilterGroup) => readonly FilterOption[] | undefined;
  onOpenGroup?: (group: FilterGroup) => void;
  onPressOption: (group: FilterGroup, option: FilterOption) => void;
  onRemoveOption: (group: FilterGroup, option: FilterOption) => void;
  /** Without it a group's sheet has no button that clears it. */
  onClearGroup?: (group: FilterGroup) => void;
  /** For panels that take the pressed options over only when the group's sheet is confirmed. */
  onApplyGroup?: () => void;
  onClearAll: () => void;
  onApply: () => void;
  cancelLabel?: string;
  onCancel: () => void;
}

/** Filter groups with their selected options, a sheet with the options of each group, and the buttons that apply them. */
export function FilterPanel({
  groups,
  hasFilters,
  isLoading = false,
  pointsAtPills,
  firstRow,
  optionsOf = ({attribute_code}) => groups.find(group => group.attribute_code === attribute_code)?.filters,
  onOpenGroup,
  onPressOption,
  onRemoveOption,
  onClearGroup,
  onApplyGroup,
  onClearAll,
  onApply,
  cancelLabel = t('misc:close'),
  onCancel,
}: FilterPanelProps) {
  const insets = useSafeAreaInsets();
  /** As it was when its sheet was opened. */
  const [openGroup, setOpenGroup] = useState<FilterGroup>();
  const [isGroupOpen, setIsGroupOpen] = useState(false);
  const [isQuestionOpen, setIsQuestionOpen] = useState(false);
  const closeGroup = () => setIsGroupOpen(false);

  return (
    <View style={[styles.panel, {paddingTop: insets.top}]}>
      <FixedFilterHeaderText
        text={t('basket:components:filter:title')}
        hideDeleteButton={!hasFilters}
        onShowModal={() => setIsQuestionOpen(true)}
      />
      <ScrollView
        style={styles.list}
        contentContainerStyle={[styles.groups, {paddingBottom: BUTTONS_INSET + insets.bottom}]}
      >
        {firstRow}
        {groups.map((group, index) => (
          <MainFilterCategory
            key={group.attribute_code}
            item={group}
            index={firstRow ? index + 1 : index}
            onPressCategory={pressed => {
              setOpenGroup(pressed);
              setIsGroupOpen(true);
              onOpenGroup?.(pressed);
            }}
            toggleSubFilter={onRemoveOption}
            filterLoading={isLoading}
            pointsAtPills={pointsAtPills}
          />
        ))}
      </ScrollView>
      <FilterButtons
        cancelButtonText={cancelLabel}
        applyButtonText={t('basket:components:filter:title')}
        handleAbort={onCancel}
        handleApply={onApply}
      />
      {isLoading && <LoadingOverlay />}
      <ProductsSubFilterCategoryModal
        visible={isGroupOpen}
        selectedFilterCategory={openGroup}
        options={openGroup && optionsOf(openGroup)}
        filterLoading={isLoading}
        onPressSubFilter={option => openGroup && onPressOption(openGroup, option)}
        onDeleteFilters={onClearGroup && (() => openGroup && onClearGroup(openGroup))}
        onApply={
          onApplyGroup &&
          (() => {
            onApplyGroup();
            closeGroup();
          })
        }
        onCloseModal={closeGroup}
      />
      <ResetFiltersConfirmation
        visible={isQuestionOpen}
        onClose={() => setIsQuestionOpen(false)}
        onConfirm={onClearAll}
      />
    </View>
  );
}

const BUTTONS_INSET = 100;

const styles = StyleSheet.create({
  panel: {flex: 1},
  list: {flex: 1, marginTop: DEFAULT_SIZE},
  groups: {paddingTop: 2, paddingHorizontal: MEDIUM_SIZE},
});
