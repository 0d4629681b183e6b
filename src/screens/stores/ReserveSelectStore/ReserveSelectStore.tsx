/*
 * Shows which stores have the product and offers the next step in a bottom button. The oldCart
 * flag decides the path: with it the shopper picks a store and goes on to the reservation form, by
 * way of the sign-in screen for a guest; without it the stores are for viewing and the button adds
 * the product to the cart. The request, the flag and the chosen store together decide what is
 * drawn.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {Screen} from '@/components/Screen/Screen';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {OWN_SELLER_ID} from '@/config/buildSettings';
import {useFeatureFlag} from '@/config/featureFlags';
import {useAddToCart} from '@/features/cart/useAddToCart';
import {useRequest} from '@/features/requests/useRequest';
import {SelectStore} from '@/features/stores/SelectStore/SelectStore';
import {storesWithProduct} from '@/features/stores/storesWithProduct';
import {useUserLocation} from '@/features/stores/useUserLocation';
import {t} from '@/i18n';
import type {Store} from '@/models/stores';
import {useAppNavigation, useRouteParams} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {useIsUserPresent} from '@/state/generalState/GeneralStateProvider';
import {toastColors} from '@/theme/palettes';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

import {StoresSkeleton} from './StoresSkeleton';

/**
 * The stores that have a product. With the older cart one of them is chosen for a reservation; otherwise the reservation
 * goes on in the cart.
 */
export function ReserveSelectStore() {
  const insets = useSafeAreaInsets();
  const navigation = useAppNavigation();
  // Params may be absent altogether, and the sku then becomes an empty string. The resealed code
  // stays undefined for a product that has none.
  const {product_sku: sku = '', resealed_code} = useRouteParams<'SelectStoreScreen'>() ?? {};
  const isStandalone = useFeatureFlag().getFeatureFlagValue('oldCart');
  const isSignedIn = useIsUserPresent();
  const userLocation = useUserLocation();
  const {addToCart, isAdding} = useAddToCart({withLoader: true, fromReservation: true});
  // Stays undefined until a store is picked, which keeps the next-step button disabled.
  const [chosen, setChosen] = useState<Store>();
  // A missing answer is turned into an empty list, so two states stay distinct: undefined means
  // there is no answer yet or the request failed, while an empty list means that no store has the
  // product. The view below relies on this difference. The sku in the key gives each product its
  // own entry.
  const {
    data: stores,
    hasFailed,
    reload,
  } = useRequest(['storesWithProduct', sku], async () => (await storesWithProduct(sku)) ?? [], {
    isPublic: true,
  });

  const goOn = (store: Store) => {
    // Once navigate has moved focus to the next screen, a second press of the button does nothing.
    if (navigation.isFocused()) {
      navigation.navigate(
        isSignedIn ? ScreenRoutes.ReservationFormScreen : ScreenRoutes.ReservationAuthScreen,
        {product_sku: sku, resealed_code, store_location_id: store.id},
      );
    }
  };

  // Built once and placed in either branch below, so the explanation is there with the list and
  // also while loading, after a failure or when no store has the product.
  const info = (
    <View style={styles.info}>
      <Text variant="heading">{t('reserveToStore:selectStore:description')}</Text>
      <VMWarningCard
        showIcon={false}
        message={t(
          isStandalone ? 'reserveToStore:selectStore:info' : 'reserveToStore:selectStore:goToCartInfo',
        )}
        style={[styles.card, styles.blue]}
      />
    </View>
  );

  // A non-empty list is tested first and is shown whatever hasFailed says. Otherwise an empty list
  // brings the unavailable card, a failure brings the retry, and an undefined list brings the
  // skeleton, with scrolling enabled on failure alone. In the cart branch the resealed code is
  // spread in when it has a value, so an ordinary product is sent without that field.
  return (
    <Screen title={t('reserveToStore:selectStore:title')} headerProps={{showSearchIcon: false}}>
      {stores?.length ? (
        <SelectStore
          withFavoriteButton
          inPopup={false}
          withoutSelect={!isStandalone}
          stores={stores}
          userLocation={userLocation}
          selectedStore={chosen}
          applySelectedStore={setChosen}
        >
          {info}
        </SelectStore>
      ) : (
        <ScrollView
          scrollEnabled={hasFailed}
          contentContainerStyle={{paddingBottom: ROOM_FOR_BUTTON + insets.bottom}}
        >
          <View style={styles.inset}>
            {info}
            {stores && (
              <VMWarningCard
                showIcon={false}
                message="Momentan acest produs nu este disponibil in magazinele fizice."
                style={styles.card}
              />
            )}
          </View>
          {hasFailed ? <LoadFailure onRetry={() => void reload()} /> : !stores && <StoresSkeleton />}
        </ScrollView>
      )}
      {isStandalone ? (
        <VMBottomActionArea
          insets={insets}
          primaryButton={t('basket:checkout:nextStep')}
          isPrimaryButtonDisabled={!chosen}
          onPressPrimaryButton={() => chosen && goOn(chosen)}
        />
      ) : (
        <VMBottomActionArea
          insets={insets}
          primaryButton={t('misc:addToCart')}
          isPrimaryButtonDisabled={isAdding(sku)}
          onPressPrimaryButton={() =>
            void addToCart({
              sku,
              quantity: 1,
              seller_id: OWN_SELLER_ID,
              ...(resealed_code && {resealed_code}),
            })
          }
        />
      )}
    </Screen>
  );
}

/**
 * Added to the bottom inset so the content can clear the action area: an inset of 34 gives a
 * padding of 134.
 */
const ROOM_FOR_BUTTON = 100;

const styles = StyleSheet.create({
  info: {gap: DEFAULT_SIZE, paddingTop: MEDIUM_SIZE},
  card: {marginTop: 0, marginHorizontal: 0},
  blue: {backgroundColor: toastColors.infoBackground, borderColor: toastColors.infoBorder},
  inset: {gap: DEFAULT_SIZE, paddingHorizontal: MEDIUM_SIZE, marginBottom: MEDIUM_SIZE},
});
