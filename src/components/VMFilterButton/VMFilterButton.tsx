/*
 * Puts the sorting, filter and layout buttons of a listing into one BottomBar. It keeps no state:
 * the current sorting, the number of filters and the layout come in as props, and presses go back
 * out through the callbacks. The caller must pass new props for the texts and the icon to change.
 */
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import type {SortOrder} from '@/constants/sorting';
import {findText, t} from '@/i18n';
import {touchArea} from '@/platform/touchArea';
import {useTheme} from '@/theme/useTheme';

import {BarButton} from './BarButton';
import {BottomBar} from './BottomBar';

interface VMFilterButtonProps {
  onSort: () => void;
  onFilter: () => void;
  /** True while the listing is a grid: the button then switches to the list. */
  listView?: boolean;
  switchView?: () => void;
  /** Number of applied filters. */
  activeFilters: number;
  /**
   * Null or undefined leaves the second line of the sort button blank.
   */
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
  // Percentages of the bar's inner width. Two buttons of 40% leave 20% for the layout toggle;
  // without it, two of 48% leave a gap of 4% between them.
  const width = withLayoutButton ? '40%' : '48%';

  // The sorting text is looked up by attribute and direction: "price" and "asc" would give the key
  // `sortingOptions:price_asc`. Only a count of exactly 1 takes the singular, so 0 filters is
  // plural. The toggle's icon and label name the layout that a press leads to, not the one on
  // screen.
  return (
    <BottomBar>
      <BarButton
        width={width}
        title={t('components:sort')}
        detail={
          currentSorting &&
          findText(`sortingOptions:${currentSorting.sort_attribute}_${currentSorting.sort_direction}`)
        }
        onPress={onSort}
      />
      <BarButton
        width={width}
        title={t('basket:components:filter:title')}
        detail={`${activeFilters} ${activeFilters === 1 ? t('misc:filter') : t('misc:filters')}`}
        onPress={onFilter}
      />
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
            color={isKelda ? colors.filtersButton : roles.text}
          />
        </Touchable>
      )}
    </BottomBar>
  );
}

/**
 * Created once for the module, since it depends on no props. It is declared below the component
 * but read only when that renders, by which time it exists.
 */
const toggleArea = touchArea({top: 8, bottom: 8, left: 8, right: 12});
