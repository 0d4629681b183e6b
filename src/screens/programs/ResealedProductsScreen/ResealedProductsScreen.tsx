import {useEffect, useRef, useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SortSheetContent} from '@/components/SortSheetContent/SortSheetContent';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {VMFilterButton} from '@/components/VMFilterButton/VMFilterButton';
import {useFlatMenu} from '@/features/filters/useFlatMenu';
import {ResealedOfferCard} from '@/features/resealed/ResealedOfferCard';
import {t} from '@/i18n';
import type {ResealedOffer} from '@/models/product';
import {useRouteParams} from '@/navigation/routeParams';
import {ModalNames} from '@/navigation/routes';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

import {ResealedFiltersModal} from './ResealedFiltersModal';
import {SORTING_OPTIONS, useResealedOffers} from './useResealedOffers';

/** Shorter lists have no filters. */
const OFFERS_WITHOUT_FILTERS = 5;

const noOffers: ResealedOffer[] = [];

/** All open-box offers of one product. */
export function ResealedProductsScreen() {
  const {
    allResealedProducts: offers = noOffers,
    productName,
    ...product
  } = useRouteParams<'ResealedProductsScreen'>() ?? {};
  const {shownOffers, groups, activeFilters, sorting, changeFilters, changeSorting} =
    useResealedOffers(offers);
  const tabBarInset = useTabBarInset();
  const list = useRef<FlatList<ResealedOffer>>(null);
  const [openSheet, setOpenSheet] = useState<'sorting' | 'filters'>();
  const closeSheet = () => setOpenSheet(undefined);
  useFlatMenu();

  useEffect(() => {
    list.current?.scrollToOffset({offset: 0, animated: true});
  }, [groups, sorting]);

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
          <View style={styles.bar}>
            <VMFilterButton
              withLayoutButton={false}
              activeFilters={activeFilters}
              currentSorting={sorting}
              onSort={() => setOpenSheet('sorting')}
              onFilter={() => setOpenSheet('filters')}
            />
          </View>
        )}
      </View>
      <BottomModal
        white
        name={ModalNames.ProductsSortingSheetContent}
        visible={openSheet === 'sorting'}
        onClose={closeSheet}
      >
        <SortSheetContent
          title={t('components:sort')}
          options={SORTING_OPTIONS}
          currentSelection={sorting}
          onSortChange={option => {
            closeSheet();
            changeSorting(option);
          }}
        />
      </BottomModal>
      <ResealedFiltersModal
        isVisible={openSheet === 'filters'}
        offers={offers}
        groups={groups}
        onClose={closeSheet}
        onChangeFilters={changeFilters}
      />
    </Screen>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  content: {flex: 1},
  list: {flexGrow: 1, padding: DEFAULT_SIZE, paddingBottom: DEFAULT_SIZE + MEDIUM_SIZE},
  gap: {height: SMALL_SIZE},
  // Its rounded corners lie over the end of the list.
  bar: {marginTop: -MEDIUM_SIZE},
});
