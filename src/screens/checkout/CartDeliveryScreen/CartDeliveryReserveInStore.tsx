/*
 * Lets the shopper reserve the cart in a store and choose between pickup and delivery by that
 * store. Store and way are read from the cart selection; picking a store or pressing a way passes
 * both to `reserve`, and the screen follows once the selection has changed. The ways appear only
 * with a valid store, and the address only for a regional delivery that is on offer.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {AddressPreview} from '@/features/addresses/AddressPreview/AddressPreview';
import {addressesInCounties} from '@/features/checkout/delivery/cartAddress';
import {CartDeliveryStore} from '@/features/checkout/delivery/CartDeliveryStore';
import {isPickupStore} from '@/features/checkout/delivery/deliveryOffers';
import {SlideIn} from '@/features/checkout/delivery/SlideIn';
import {t} from '@/i18n';
import type {Store} from '@/models/stores';
import {getCartInfoState, getCartSelection, getKnownAddresses} from '@/state/selectors';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {DeliveryCosts} from './DeliveryCosts';
import {addressesServedBy, chooseRegionalAddress, reserve, servedCounties} from './reservation';
import {ReservationWayRow} from './ReservationWayRow';
import {useDeliveryOffers} from './useDeliveryOffers';

/**
 * One county, such as Iasi, gives "in raza judetului Iasi"; two give "in raza judetelor Iasi,
 * Cluj".
 */
const regionNote = (counties: string[]) =>
  `(livrarea se va face in raza ${counties.length > 1 ? 'judetelor' : 'judetului'} ${counties.join(', ')})`;

/** Reserves the cart in a store, for pickup or, in some regions, delivery by the store. */
export function CartDeliveryReserveInStore() {
  const {cart} = useSelector(getCartInfoState);
  const {store: chosen, reserveInStoreOptions} = useSelector(getCartSelection).deliveryMethod;
  const {showRegionalDelivery} = useDeliveryOffers();
  // A chosen store that doesn't suit a reservation of this cart counts as none, so the ways stay
  // hidden until another is picked.
  const store = chosen && isPickupStore(chosen, 'reservation', cart) ? chosen : null;
  // Pickup is the default. Picking another store keeps the way, so a shopper on regional delivery
  // isn't put back to pickup.
  const way = reserveInStoreOptions?.type ?? 'pickUp';
  const counties = store ? servedCounties(store) : [];

  return (
    <>
      <CartDeliveryStore
        type="reservation"
        selectedStore={store}
        onSelectedStore={picked =>
          void reserve(picked, way === 'regional_delivery' ? 'regional_delivery' : 'pickUp')
        }
      />
      {store && (
        <Ways>
          <ReservationWayRow
            isChecked={way === 'pickUp'}
            note={t('basket:checkout:newDelivery:reserveInStoreOptions:option_1_info')}
            onPress={() => void reserve(store, 'pickUp')}
          >
            {t('basket:checkout:newDelivery:reserveInStoreOptions:option_1')}
            <Text tone="success"> - {t('basket:checkout:freeShipping')}</Text>
          </ReservationWayRow>
          {showRegionalDelivery && (
            <ReservationWayRow
              isChecked={way === 'regional_delivery'}
              note={counties.length > 0 ? regionNote(counties) : undefined}
              onPress={() => void reserve(store, 'regional_delivery')}
            >
              {t('basket:checkout:newDelivery:reserveInStoreOptions:option_2')}
            </ReservationWayRow>
          )}
        </Ways>
      )}
      {store && showRegionalDelivery && way === 'regional_delivery' && <RegionalAddress from={store} />}
    </>
  );
}

function Ways({children}: {children: ReactNode}) {
  const {roles} = useTheme();
  return (
    <View role="radiogroup" style={[styles.ways, {borderTopColor: roles.divider}]}>
      {children}
    </View>
  );
}

/** The address for a delivery by the store. */
function RegionalAddress({from}: {from: Store}) {
  // Passed on as it is while it is missing, so that addresses not yet known stay distinct from an
  // empty list.
  const saved = useSelector(getKnownAddresses);
  const {address} = useSelector(getCartSelection).deliveryMethod.reserveInStoreOptions ?? {};
  // Used twice: to limit the regions of the address picker and to drop a selected address outside
  // of them. With a store that serves only Iasi, an address in Cluj isn't shown as selected.
  const counties = servedCounties(from);
  return (
    <View style={styles.sliding}>
      <SlideIn>
        <AddressPreview
          withEdit={false}
          currentSelectedAddress={address && addressesInCounties([address], counties)[0]}
          customAddresses={saved && addressesServedBy(from, saved)}
          filterRegions={counties}
          onSelectedAddress={chooseRegionalAddress}
        />
        <DeliveryCosts />
      </SlideIn>
    </View>
  );
}

/**
 * `sliding` clips the address and the costs while they slide in.
 */
const styles = StyleSheet.create({
  ways: {borderTopWidth: 1},
  sliding: {overflow: 'hidden'},
});
