import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {FilterButtons} from '@/features/filters/FilterButtons';
import {
  clearAll,
  clearGroup,
  pressOption,
  removeOption,
  selectedOptions,
} from '@/features/filters/filterGroups';
import {FixedFilterHeaderText} from '@/features/filters/FixedFilterHeaderText/FixedFilterHeaderText';
import {MainFilterCategory} from '@/features/filters/MainFilterCategory';
import {ProductsSubFilterCategoryModal} from '@/features/filters/ProductsSubFilterCategoryModal/ProductsSubFilterCategoryModal';
import {ResetFiltersConfirmation} from '@/features/filters/ResetFiltersConfirmation/ResetFiltersConfirmation';
import {t} from '@/i18n';
import type {FilterGroup} from '@/models/filters';
import type {ResealedOffer} from '@/models/product';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {possibleOptions} from './resealedFilters';

interface FiltersProps {
  /** All offers, unfiltered. */
  offers: readonly ResealedOffer[];
  groups: FilterGroup[];
  onClose: () => void;
  onChangeFilters: (groups: FilterGroup[]) => void;
}

/** The filters for counties and stores. */
export function ResealedFiltersModal({isVisible, ...filters}: FiltersProps & {isVisible: boolean}) {
  return (
    <BottomModal
      fullscreen
      white
      swipeable={false}
      snapPoints={WHOLE_WINDOW}
      visible={isVisible}
      onClose={filters.onClose}
    >
      <Filters {...filters} />
    </BottomModal>
  );
}

/** Unmounts with the sheet, which discards unapplied changes. */
function Filters({offers, groups: appliedGroups, onClose, onChangeFilters}: FiltersProps) {
  const insets = useSafeAreaInsets();
  const [groups, setGroups] = useState(appliedGroups);
  /** The selection in the sheet with a group's options, until it is applied there. */
  const [draft, setDraft] = useState(appliedGroups);
  const [openCode, setOpenCode] = useState<string>();
  const [isGroupOpen, setIsGroupOpen] = useState(false);
  const [isQuestionOpen, setIsQuestionOpen] = useState(false);
  const openGroup = draft.find(({attribute_code}) => attribute_code === openCode);

  const open = ({attribute_code}: FilterGroup) => {
    setDraft(groups);
    setOpenCode(attribute_code);
    setIsGroupOpen(true);
  };
  const closeGroup = () => setIsGroupOpen(false);

  return (
    <View style={[styles.content, {paddingTop: insets.top, marginBottom: -insets.bottom}]}>
      <FixedFilterHeaderText
        text={t('basket:components:filter:title')}
        hideDeleteButton={selectedOptions(groups).length === 0}
        onShowModal={() => setIsQuestionOpen(true)}
      />
      <ScrollView style={styles.list} contentContainerStyle={styles.groups}>
        {groups.map((group, index) => (
          <MainFilterCategory
            key={group.attribute_code}
            item={group}
            index={index}
            filterLoading={false}
            onPressCategory={open}
            toggleSubFilter={({attribute_code}, option) =>
              setGroups(current => removeOption(current, attribute_code, option))
            }
          />
        ))}
      </ScrollView>
      <FilterButtons
        cancelButtonText={t('misc:close')}
        applyButtonText={t('basket:components:filter:title')}
        handleAbort={onClose}
        handleApply={() => {
          onChangeFilters(groups);
          onClose();
        }}
      />
      <ProductsSubFilterCategoryModal
        visible={isGroupOpen}
        selectedFilterCategory={openGroup}
        options={openGroup && possibleOptions(offers, groups, openGroup)}
        filterLoading={false}
        onPressSubFilter={option => openCode && setDraft(pressOption(draft, openCode, option))}
        onDeleteFilters={() => openCode && setDraft(clearGroup(draft, openCode))}
        onApply={() => {
          setGroups(draft);
          closeGroup();
        }}
        onCloseModal={closeGroup}
      />
      <ResetFiltersConfirmation
        visible={isQuestionOpen}
        onClose={() => setIsQuestionOpen(false)}
        onConfirm={() => {
          const cleared = clearAll(groups);
          setGroups(cleared);
          onChangeFilters(cleared);
        }}
      />
    </View>
  );
}

const WHOLE_WINDOW = ['100%'];

const styles = StyleSheet.create({
  content: {flex: 1},
  list: {flex: 1, marginTop: DEFAULT_SIZE},
  groups: {paddingTop: 2, paddingHorizontal: MEDIUM_SIZE, paddingBottom: 100},
});
