/*
 * Lists the open-box offers passed in the route's parameters, with a bar for order and filters
 * once there are more than five. useResealedOffers holds the order and the selection; the screen
 * itself only knows whether the filter sheet is open. The sheet gets the unfiltered offers and the
 * applied groups, and what it reports back goes through changeFilters into a new arrangement.
 */
import {useEffect, useRef, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {ListingBar} from '@/features/products/listing/ListingBar';
import {ResealedOfferCard} from '@/features/resealed/ResealedOfferCard';
import {useFlatMenu} from '@/features/tabBar/useFlatMenu';
import {t} from '@/i18n';
import type {ResealedOffer} from '@/models/product';
import {useRouteParams} from '@/navigation/routeParams';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

import {ResealedFiltersModal} from './ResealedFiltersModal';
import {SORTING_OPTIONS, useResealedOffers} from './useResealedOffers';

/** Shorter lists have no filters. */
const OFFERS_WITHOUT_FILTERS = 5;

/**
 * One shared array, so that missing offers don't create a new default on each render.
 */
const noOffers: ResealedOffer[] = [];

/** All open-box offers of one product. */
export function ResealedProductsScreen() {
  // Without parameters the screen shows its empty list. Whatever else the route carries goes to
  // each card as props.
  const {
    allResealedProducts: offers = noOffers,
    productName,
    ...product
  } = useRouteParams<'ResealedProductsScreen'>() ?? {};
  const {shownOffers, arrangement, groups, activeFilters, sorting, changeFilters, changeSorting} =
    useResealedOffers(offers);
  const tabBarInset = useTabBarInset();
  const list = useRef<FlatList<ResealedOffer>>(null);
  const [isFilterSheetOpen, setIsFilterSheetOpen] = useState(false);
  useFlatMenu();

  // Depends on the arrangement object and not on the sort order, because choosing the current
  // order again must scroll too. It also runs once after mounting.
  useEffect(() => {
    list.current?.scrollToOffset({offset: 0, animated: true});
  }, [arrangement]);

  return (
    <Screen title={t('product:resealedProductsTitle')} headerProps={{showSearchIcon: false}}>
      <View style={[styles.content, {marginBottom: tabBarInset}]}>
        <FlatList
          ref={list}
          data={shownOffers}
          keyExtractor={({sku}) => sku}
          renderItem={({item}) => (
            <ResealedOfferCard resealedProduct={item} productFullName={productName} {...product} />
          )}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<VMEmptyListView title="Nu am gasit rezultate dupa cautarea ta." />}
          contentContainerStyle={styles.list}
        />
        {offers.length > OFFERS_WITHOUT_FILTERS && (
          <ListingBar
            sortOptions={SORTING_OPTIONS}
            currentSorting={sorting}
            onSortChange={changeSorting}
            activeFilters={activeFilters}
            onFilter={() => setIsFilterSheetOpen(true)}
          />
        )}
      </View>
      <ResealedFiltersModal
        isVisible={isFilterSheetOpen}
        offers={offers}
        groups={groups}
        onClose={() => setIsFilterSheetOpen(false)}
        onChangeFilters={changeFilters}
      />
    </Screen>
  );
}

/**
 * Defined outside the screen, since a component created during render would be a new type each
 * time and the separators would remount.
 */
const Gap = () => <View style={styles.gap} />;

/**
 * `flexGrow` stretches the content to the list's height when there is little or nothing in it.
 */
const styles = StyleSheet.create({
  content: {flex: 1},
  list: {flexGrow: 1, padding: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE + MEDIUM_SIZE},
  gap: {height: SMALL_SIZE},
});
