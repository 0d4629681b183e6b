import {ScrollView, StyleSheet, TouchableOpacity} from 'react-native';
import {useDispatch} from 'react-redux';

import {VMCheckbox} from '@/components/VMCheckbox/VMCheckbox';
import {VMImage} from '@/components/VMImage/VMImage';
import type {LayeredNavigationGroup} from '@/models/catalogue';
import type {FiltersData} from '@/models/filters';
import {saveSelectedFilters} from '@/state/listing/actions';
import {fonts} from '@/theme/fonts';
import {activeOpacity, BORDER_RADIUS, DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {
  computeSelectedFiltersForLayeredNavigation,
  getFiltersDataForSelectedLayeredNavigation,
} from '@/utils/filters';
import {getBannerUri} from '@/utils/images';

import {markFilter} from './appliedFilters';

interface PromotionsFilterSelectionProps {
  promoFilter: LayeredNavigationGroup;
  filterOptions: readonly LayeredNavigationGroup[];
  onFilterChange: (filters: FiltersData) => void;
  isLoading: boolean;
}

/** The promotions of a listing, to be ticked without the filter screen. */
export function PromotionsFilterSelection({
  promoFilter,
  filterOptions,
  onFilterChange,
  isLoading,
}: PromotionsFilterSelectionProps) {
  const {colors, isDark} = useTheme();
  const dispatch = useDispatch();
  if (promoFilter.filters.length === 0) {
    return null;
  }

  const onPressFilter = (slug: string, isSelected: boolean) => {
    const isPromotions = (group: LayeredNavigationGroup) =>
      group.attribute_code === promoFilter.attribute_code;
    const groups = markFilter(filterOptions, isPromotions, slug, !isSelected);
    dispatch(saveSelectedFilters(computeSelectedFiltersForLayeredNavigation(groups)));
    onFilterChange(getFiltersDataForSelectedLayeredNavigation(groups));
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.content}
    >
      {promoFilter.filters.map(({slug, label, image, is_selected}) => (
        <TouchableOpacity
          key={slug}
          accessible={false}
          activeOpacity={activeOpacity}
          disabled={isLoading}
          style={[
            styles.chip,
            sharedStyles.shadowContainer,
            {backgroundColor: isDark ? colors.primaryBlack : colors.white},
          ]}
          onPress={() => onPressFilter(slug, is_selected)}
        >
          <VMCheckbox
            checked={is_selected}
            disabled={isLoading}
            accessibilityLabel={label}
            testID={`ProductsListing/Promotion/${slug}`}
            onPress={() => onPressFilter(slug, is_selected)}
          />
          <Text style={[styles.label, {color: colors.textColor}]}>{label}</Text>
          {!!image && (
            <VMImage source={{uri: getBannerUri(image)}} resizeMode="contain" style={styles.picture} />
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
    borderTopRightRadius: BORDER_RADIUS,
    borderBottomLeftRadius: BORDER_RADIUS,
  },
  label: {fontFamily: fonts.regularFont, fontSize: 13, lineHeight: 18},
  picture: {width: 24, height: 24},
});
