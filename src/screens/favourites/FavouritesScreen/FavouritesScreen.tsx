/*
 * Shows a signed-in customer's favourites as a paged list of cards, and anyone else an invitation
 * to sign in. The hook supplies the list with its loading and failure states, and each product is
 * turned into card inputs while rendering. The comparison bar lies over both variants. The header
 * leaves out the count until the total is known, so that an unloaded list is not announced as
 * empty.
 */
import {useScrollToTop} from '@react-navigation/native';
import {useRef} from 'react';
import {type FlatList, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {Icons} from '@/brands/Icons';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {SkeletonProducts} from '@/components/SkeletonProducts/SkeletonProducts';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {VMHeader} from '@/components/VMHeader/VMHeader';
import {CompareProductsSideBar} from '@/features/products/CompareProductsSideBar/CompareProductsSideBar';
import {useFinishedLoader} from '@/features/products/listing/useFinishedLoader';
import {ListProductCard} from '@/features/products/ListProductCard/ListProductCard';
import {useCompareToggle} from '@/features/products/useCompareToggle';
import {PagedList} from '@/features/requests/PagedList';
import {isConsultant} from '@/features/session/staff';
import {t} from '@/i18n';
import type {ProductListItem} from '@/models/catalogue';
import {navigateTo, openTab} from '@/navigation/navigate';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes, TabRoutes} from '@/navigation/routes';
import {getAuthInfoState} from '@/state/selectors';
import {DEFAULT_SIZE, isIOS, SMALL_SIZE} from '@/theme/scaling';

import {favouriteCardInputs} from './favouriteCardInputs';
import {useFavourites} from './useFavourites';

/** The tab with the customer's favourites. */
export function FavouritesScreen() {
  const navigation = useAppNavigation();
  const tabBarInset = useTabBarInset();
  const customer = useSelector(getAuthInfoState)?.customer;
  const {totalItems, list} = useFavourites();
  const listRef = useRef<FlatList<ProductListItem>>(null);
  const compare = useCompareToggle();
  // Pressing the tab again while it is open scrolls this list to its top.
  useScrollToTop(listRef);
  useFinishedLoader();

  const openProduct = ({sku, name}: ProductListItem) => {
    // After the first press of a double tap the screen has lost the focus.
    if (navigation.isFocused()) {
      // Pushing adds a new product screen even if one is already on the stack.
      navigation.push(ScreenRoutes.Product, {productSKU: sku, productName: name});
    }
  };

  // One product has a text of its own. The fallback to 0 is never seen, because the header drops
  // the subtitle while the total is undefined.
  const subtitle =
    totalItems === 1
      ? t('favourites:singleProduct')
      : t('favourites:subtitle', {numberOfProducts: totalItems ?? 0});

  // The style of the list's content depends on whether there are products: cards get gaps and
  // padding, while the placeholder and the empty message get the whole height. The bottom padding
  // stands last in the array, so it overrides that of the cards and keeps the last one clear of
  // the tab bar.
  return (
    <Screen
      header={
        <VMHeader title={t('favourites:title')} subtitle={totalItems === undefined ? undefined : subtitle} />
      }
    >
      {customer ? (
        <PagedList
          ref={listRef}
          list={list}
          keyOf={({sku}) => sku}
          renderItem={product => (
            <ListProductCard
              {...favouriteCardInputs(product)}
              index={list.items?.indexOf(product)}
              compare={() => compare(product)}
              onPress={() => openProduct(product)}
            />
          )}
          skeleton={<SkeletonProducts loading gridViewMode={false} />}
          empty={<NoFavourites isConsultant={isConsultant(customer)} />}
          canBePulled
          moreLabel={t('product:loadMore')}
          contentContainerStyle={[
            list.items?.length ? styles.cards : styles.whole,
            {paddingBottom: tabBarInset + DEFAULT_SIZE},
          ]}
        />
      ) : (
        <VMEmptyListView
          icon={Icons.EmptyFavorite}
          title={t('favourites:noAccountScreen:title')}
          subtitle={t('favourites:noAccountScreen:subtitle')}
          buttonChildren={t('favourites:noAccountScreen:button')}
          onButtonPress={() => navigateTo(ScreenRoutes.Login)}
        />
      )}
      <CompareProductsSideBar containerBottom={isIOS ? 230 : 210} />
    </Screen>
  );
}

/**
 * A consultant is told that favourites are unavailable in that mode, since an empty list would
 * suggest that some could be added. The button leads to the home tab in both cases.
 */
const NoFavourites = ({isConsultant}: {isConsultant: boolean}) => (
  <VMEmptyListView
    icon={Icons.EmptyFavorite}
    title={isConsultant ? 'Momentan indisponibil' : t('favourites:emptyWishlistScreen:title')}
    subtitle={isConsultant ? 'In modul consultant magazin nu poti seta produse favorite' : undefined}
    buttonChildren={t('favourites:emptyWishlistScreen:button')}
    onButtonPress={() => openTab(TabRoutes.HomeTab, ScreenRoutes.Home)}
    containerStyle={styles.message}
  />
);

/**
 * Growing the content to the height of the list gives the empty message room to fill it, which a
 * content container does not do by itself.
 */
const styles = StyleSheet.create({
  cards: {gap: SMALL_SIZE, padding: DEFAULT_SIZE},
  whole: {flexGrow: 1},
  message: {paddingBottom: 0},
});
