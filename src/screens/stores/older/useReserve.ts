/*
 * Sends a reservation, has the lists that depend on it load again, and resets the navigation to
 * the confirmation. For signed-in customers it also supplies what is needed to recognise the sent
 * reservation among the latest ones.
 */
import {CommonActions} from '@react-navigation/native';

import {addsTo, useKnownRecords} from '@/features/requests/addsTo';
import {useChange} from '@/features/requests/useChange';
import {
  loadLatestReservations,
  loadReservationsPage,
  reservationsKey,
} from '@/features/reservations/reservationRequests';
import {useStores} from '@/features/stores/useStores';
import {Services} from '@/gateway/services/Services';
import type {Reservation, ReservationRequest} from '@/models/stores';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {useIsUserPresent} from '@/state/generalState/GeneralStateProvider';

type ReservationNumber = Pick<Partial<Reservation>, 'increment_id'>;

/**
 * An answer without reservation data gives an empty object, so the confirmation opens without a
 * number.
 */
const reserve = async (request: ReservationRequest): Promise<ReservationNumber> =>
  (await Services.reservationService.reserveProduct(request)).data.reservation?.data ?? {};

/** Reserves a product in a store and opens the confirmation in place of the screens that led to it. */
export function useReserve() {
  const navigation = useAppNavigation();
  const isSignedIn = useIsUserPresent();
  const {data: stores} = useStores();
  const known = useKnownRecords([...reservationsKey, 'all'], loadReservationsPage, isSignedIn);

  // A reservation names its store while the request has only the id, so the id is looked up first:
  // 3 becomes 'Unirii'. Until the stores have loaded there is no name to match.
  const isSent = ({items, store}: Reservation, {product_sku, store_location_id}: ReservationRequest) =>
    items[0]?.product_sku === product_sku &&
    stores?.find(({id}) => id === store_location_id)?.name === store.name;

  return useChange(reserve, {
    key: [...reservationsKey, 'send'],
    refreshes: [reservationsKey, ['storesWithProduct']],
    // Guests have no list of their reservations.
    ...(isSignedIn && addsTo(loadLatestReservations, isSent, known)),
    onDone: ({increment_id}) =>
      navigation.dispatch(state => {
        // Of Tab, ReservationAuthScreen and ReservationFormScreen only Tab stays. With the
        // confirmation added there are two routes, and index 1 shows the new one.
        const routes = [
          ...state.routes.filter(({name}) => name === ScreenRoutes.Tab),
          {name: ScreenRoutes.ReservationSuccess, params: {reservation: {increment_id}}},
        ];
        return CommonActions.reset({...state, routes, index: routes.length - 1});
      }),
  });
}
