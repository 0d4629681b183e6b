/*
 * Shows the options of one group as a list of checkbox rows, with a search field for long lists
 * and a bar of buttons at the bottom. A press on a row goes out through `onPressSubFilter`, and
 * the new selection comes back in `options`; the component itself stores just the search text and
 * the list that the last sorting was based on. `shownOptions` combines these into the visible
 * rows. While `filterLoading` is true the old sorting is kept, and it catches up once loading
 * ends.
 */
import {FlashList} from '@shopify/flash-list';
import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {FixedFilterHeaderText} from '@/features/filters/FixedFilterHeaderText/FixedFilterHeaderText';
import {SubFilterCategory} from '@/features/filters/SubFilterCategory/SubFilterCategory';
import {t} from '@/i18n';
import type {FilterGroup} from '@/models/filters';
import {useGeneralState} from '@/state/generalState/GeneralStateProvider';
import {fonts} from '@/theme/fonts';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {ProductsSubFilterCategoryModalProps} from './ProductsSubFilterCategoryModal';
import {shownOptions} from './shownOptions';

/**
 * The favourite store is looked up in the group with this code and ignored in others.
 */
const STORES_GROUP = 'stock_stores_ids';
/** Longer lists have a search field. */
const MAX_OPTIONS_WITHOUT_SEARCH = 10;
/**
 * The list's footer has this height plus the bottom inset, so that the last rows can be scrolled
 * clear of the buttons: with an inset of 34 it is 112.
 */
const BUTTON_BAR_HEIGHT = 78;

interface OptionsOfGroupProps extends Omit<
  ProductsSubFilterCategoryModalProps,
  'visible' | 'selectedFilterCategory'
> {
  /**
   * Supplies the title and decides about the search field, while the rows come from `options`. As
   * the group is fixed at opening, the field doesn't come and go when the options change.
   */
  group: FilterGroup;
}

/** Mounted while the sheet is open, so the search text is reset each time. */
export function OptionsOfGroup({
  group,
  options,
  onPressSubFilter,
  onDeleteFilters,
  onCloseModal,
  onApply = onCloseModal,
  filterLoading,
}: OptionsOfGroupProps) {
  const {roles} = useTheme();
  const insets = useSafeAreaInsets();
  const {favoriteStore} = useGeneralState();
  const [searchText, setSearchText] = useState('');

  // An empty store name becomes undefined as well, so it can't match an option with an empty
  // label.
  const favoriteLabel =
    group.attribute_code === STORES_GROUP ? favoriteStore?.storeName || undefined : undefined;
  // The list is sorted again when the answer arrives, so that a pressed row doesn't move immediately.
  const [ordering, setOrdering] = useState(options);
  // Setting state during rendering makes React render again at once, before the children. The
  // comparison ends this after one extra pass, because the two are then the same array.
  if (!filterLoading && ordering !== options) {
    setOrdering(options);
  }
  const rows = shownOptions(options ?? [], searchText, favoriteLabel, ordering);

  // Lets the effect call the latest `onCloseModal` without listing it as a dependency, so a new
  // callback from the parent doesn't run the effect again.
  const close = useEffectEvent(onCloseModal);
  // True for an empty list but not for undefined options, so the sheet closes itself just in the
  // first case.
  const isEmpty = options?.length === 0;
  useEffect(() => {
    if (isEmpty) {
      close();
    }
  }, [isEmpty]);

  // An option's own `isFavoriteStore` takes precedence, even when it is false; the label is
  // compared only if the flag is missing. `extraData` makes the list draw its rows again when
  // loading starts or ends, although `data` may hold the same options.
  return (
    <View style={[styles.content, {paddingTop: insets.top + MEDIUM_SIZE}]}>
      <FixedFilterHeaderText
        fromSubCategory
        text={group.label}
        hideDeleteButton={!onDeleteFilters || !options?.some(({is_selected}) => is_selected)}
        onShowModal={onDeleteFilters}
      />
      {group.filters.length > MAX_OPTIONS_WITHOUT_SEARCH && (
        <VMTextInput
          bottomSheetContainer
          testID="Filters/Search"
          placeholderText={t('components:searchBrandFilter')}
          value={searchText}
          onChange={setSearchText}
          containerStyle={styles.search}
        />
      )}
      <FlashList
        data={rows}
        extraData={filterLoading}
        keyExtractor={({slug, attributeSlug}) => `${attributeSlug}/${slug}`}
        renderItem={({item}) => (
          <SubFilterCategory
            item={item}
            selectedFilterCategory={group}
            isChecked={item.is_selected}
            filterLoading={filterLoading}
            favoriteStoreLabel={item.isFavoriteStore ?? item.label === favoriteLabel}
            onPressSubFilter={onPressSubFilter}
          />
        )}
        // Selected rows move to the top, and the list must not scroll after them.
        maintainVisibleContentPosition={{disabled: true}}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        ListEmptyComponent={
          searchText === '' ? null : (
            <Text style={[styles.noMatch, {color: roles.text}]}>
              Nu am gasit rezultate dupa cautarea: <Text style={styles.searchText}>{searchText}</Text>
            </Text>
          )
        }
        ListFooterComponent={<View style={{height: BUTTON_BAR_HEIGHT + insets.bottom}} />}
      />
      <VMBottomActionArea
        insets={insets}
        primaryButton={t('misc:apply')}
        secondaryButton={t('misc:back')}
        onPressPrimaryButton={onApply}
        onPressSecondaryButton={onCloseModal}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  search: {marginHorizontal: DEFAULT_SIZE, marginBottom: SMALL_SIZE},
  noMatch: {
    marginTop: MEDIUM_SIZE,
    marginHorizontal: DEFAULT_SIZE,
    fontFamily: fonts.regularFont,
    fontSize: 15,
    lineHeight: 21,
  },
  searchText: {fontFamily: fonts.boldFont},
});
