/*
 * Shows the county and store filters in a sheet and keeps two selections of its own besides the
 * applied one. Pressing an option changes `draft`, applying a group copies that to `groups`, and
 * applying the sheet passes `groups` to the caller. Opening a group restarts the draft from
 * `groups`, so choices that were left unapplied there are dropped.
 */
import {useState} from 'react';

import {
  clearAll,
  clearGroup,
  pressOption,
  removeOption,
  selectedOptions,
} from '@/features/filters/filterGroups';
import {FilterPanel} from '@/features/filters/FilterPanel';
import {FilterSheet} from '@/features/filters/FilterSheet';
import type {FilterGroup} from '@/models/filters';
import type {ResealedOffer} from '@/models/product';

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
    <FilterSheet visible={isVisible} onClose={filters.onClose}>
      <Filters {...filters} />
    </FilterSheet>
  );
}

/** Unmounts with the sheet, which discards unapplied changes. */
function Filters({offers, groups: appliedGroups, onClose, onChangeFilters}: FiltersProps) {
  // The prop is read only on mount; later changes of it don't reach an open sheet.
  const [groups, setGroups] = useState(appliedGroups);
  /** The selection in the sheet with a group's options, until it is applied there. */
  const [draft, setDraft] = useState(appliedGroups);

  return (
    <FilterPanel
      groups={groups}
      hasFilters={selectedOptions(groups).length > 0}
      optionsOf={({attribute_code}) => {
        // The ticks come from the draft, but which options remain depends on what is applied in
        // the sheet: with "cluj" applied as the county, only stores in Cluj are offered.
        const group = draft.find(drafted => drafted.attribute_code === attribute_code);
        return group && possibleOptions(offers, groups, group);
      }}
      onOpenGroup={() => setDraft(groups)}
      onPressOption={({attribute_code}, option) => setDraft(pressOption(draft, attribute_code, option))}
      onRemoveOption={({attribute_code}, option) =>
        setGroups(current => removeOption(current, attribute_code, option))
      }
      onClearGroup={({attribute_code}) => setDraft(clearGroup(draft, attribute_code))}
      onApplyGroup={() => setGroups(draft)}
      onClearAll={() => {
        // Clearing reaches the list at once and leaves the sheet open, so the sheet's own copy has
        // to be cleared too.
        const cleared = clearAll(groups);
        setGroups(cleared);
        onChangeFilters(cleared);
      }}
      onApply={() => {
        onChangeFilters(groups);
        onClose();
      }}
      onCancel={onClose}
    />
  );
}
