import {StyleSheet, View} from 'react-native';

import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {SortOrder} from '@/constants/sorting';
import {findText, t} from '@/i18n';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {buttonCorners} from '@/theme/leafCorners';
import {activeOpacity, DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** A non-breaking space keeps the line, so that both titles are aligned. */
const NO_DETAIL = '\u00a0';

interface VMFilterButtonProps {
  onSort: () => void;
  onFilter: () => void;
  /** True while the listing is a grid: the button then switches to the list. */
  listView?: boolean;
  switchView?: () => void;
  /** Number of applied filters. */
  activeFilters: number;
  currentSorting?: SortOrder | null;
  withLayoutButton?: boolean;
}

/** The bottom bar of a listing: sorting, filters and layout. */
export function VMFilterButton({
  onSort,
  onFilter,
  listView = true,
  switchView,
  activeFilters,
  currentSorting,
  withLayoutButton = true,
}: VMFilterButtonProps) {
  const {colors, isKelda, roles} = useTheme();

  const button = (title: string, detail: string | null | undefined, onPress: () => void) => (
    <VMButton
      width={withLayoutButton ? '40%' : '48%'}
      activeOpacity={activeOpacity}
      buttonStyle={[
        styles.button,
        {backgroundColor: roles.bar, borderColor: isKelda ? colors.filtersButton : colors.secondaryColor},
        buttonCorners,
      ]}
      buttonTextStyle={[styles.title, {color: colors.textColor}]}
      onPress={onPress}
    >
      {title}
      <Text style={[styles.detail, {color: roles.mutedText}]}>{`\n${detail || NO_DETAIL}`}</Text>
    </VMButton>
  );

  return (
    <View style={[styles.bar, {backgroundColor: roles.bar}]}>
      {button(
        t('components:sort'),
        currentSorting &&
          findText(`sortingOptions:${currentSorting.sort_attribute}_${currentSorting.sort_direction}`),
        onSort,
      )}
      {button(
        t('basket:components:filter:title'),
        `${activeFilters} ${activeFilters === 1 ? t('misc:filter') : t('misc:filters')}`,
        onFilter,
      )}
      {withLayoutButton && (
        <Touchable
          label={listView ? 'Arata ca lista' : 'Arata ca grila'}
          testID="ProductsListing/ChangeListingView"
          {...toggleArea}
          onPress={switchView}
        >
          <VMIconFont
            name={listView ? 'list-view' : 'grid-view'}
            size={30}
            color={isKelda ? colors.filtersButton : colors.textColor}
          />
        </Touchable>
      )}
    </View>
  );
}

const toggleArea = touchArea({top: 8, bottom: 8, left: 8, right: 12});

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: MEDIUM_SIZE,
    paddingVertical: DEFAULT_SIZE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    shadowColor: '#000',
    shadowOffset: {width: 0, height: 6},
    shadowOpacity: 0.39,
    shadowRadius: 8.3,
    elevation: 13,
  },
  button: {height: 40, borderWidth: 1.5, paddingVertical: 0, paddingHorizontal: 0},
  title: {fontFamily: fonts.mediumBoldFont, fontSize: 13, lineHeight: 16},
  detail: {fontFamily: fonts.regularFont, fontSize: 10, lineHeight: 14},
});
