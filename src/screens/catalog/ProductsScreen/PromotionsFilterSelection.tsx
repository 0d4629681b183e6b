/*
 * Renders the options of one promotions filter as a horizontal row of chips, each with a checkbox,
 * a label and an optional picture. A press computes new groups from all filter groups, saves their
 * selected options in the store and passes the matching request data to the parent. The component
 * holds no state: a checkbox changes only when the parent passes a promoFilter with another
 * is_selected.
 */
import {ScrollView, StyleSheet, TouchableOpacity} from 'react-native';

import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {VMImage} from '@/components/VMImage/VMImage';
import {type Groups, pressOption, selectedOptions} from '@/features/filters/filterGroups';
import type {FilterGroup, FilterOption, FiltersData} from '@/models/filters';
import {saveSelectedFilters} from '@/state/listing/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {activeOpacity, DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getFiltersDataForSelectedLayeredNavigation} from '@/utils/filters';
import {getBannerUri} from '@/utils/images';

interface PromotionsFilterSelectionProps {
  promoFilter: FilterGroup;
  /**
   * All groups of the listing, not just the promotions, because the request data built after a
   * press has to keep the filters chosen elsewhere.
   */
  filterOptions: Groups;
  /**
   * Receives the complete filters for the next request, not the single option that was pressed.
   */
  onFilterChange: (filters: FiltersData) => void;
  isLoading: boolean;
}

/** The promotions filter as checkboxes above the products. */
export function PromotionsFilterSelection({
  promoFilter,
  filterOptions,
  onFilterChange,
  isLoading,
}: PromotionsFilterSelectionProps) {
  const {roles} = useTheme();
  const dispatch = useAppDispatch();
  // Stands after the hooks, so that their order stays the same when the options come or go between
  // renders.
  if (promoFilter.filters.length === 0) {
    return null;
  }

  // The saved selection and the request data both come from the same new groups, so they can't
  // disagree. The option is looked up under the attribute code of the promotions group.
  const onPressFilter = (option: FilterOption) => {
    const groups = pressOption(filterOptions, promoFilter.attribute_code, option);
    dispatch(saveSelectedFilters(selectedOptions(groups)));
    onFilterChange(getFiltersDataForSelectedLayeredNavigation(groups));
  };

  // The chip and its checkbox share one handler, so the whole chip can be tapped. The chip is
  // neither accessible nor focusable, which leaves the checkbox as the one control for a screen
  // reader. Both are disabled while loading.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {promoFilter.filters.map(option => (
        <TouchableOpacity
          key={option.slug}
          accessible={false}
          focusable={false}
          activeOpacity={activeOpacity}
          disabled={isLoading}
          style={[styles.chip, sharedStyles.shadowContainer, {backgroundColor: roles.surface}]}
          onPress={() => onPressFilter(option)}
        >
          <VMCheckbox
            checked={option.is_selected}
            disabled={isLoading}
            accessibilityLabel={option.label}
            testID={`ProductsListing/Promotion/${option.slug}`}
            onPress={() => onPressFilter(option)}
          />
          <Text style={[styles.label, {color: roles.text}]}>{option.label}</Text>
          {!!option.image && (
            <VMImage source={{uri: getBannerUri(option.image)}} resizeMode="contain" style={styles.picture} />
          )}
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {flexGrow: 0, marginTop: DEFAULT_SIZE},
  content: {gap: SMALL_SIZE, paddingHorizontal: DEFAULT_SIZE},
  chip: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SMALL_SIZE / 2,
    paddingHorizontal: SMALL_SIZE,
    ...leafCorners,
  },
  label: {fontFamily: fonts.regularFont, fontSize: 13, lineHeight: 18},
  picture: {width: 24, height: 24},
});
