import {CommonActions} from '@react-navigation/native';

import {useChange} from '@/features/requests/useChange';
import {useNewRecords} from '@/features/requests/useNewRecords';
import {Services} from '@/gateway/services/Services';
import type {Reservation, ReservationRequest} from '@/models/stores';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {useIsUserPresent} from '@/state/generalState/GeneralStateProvider';

import {loadLatestReservations, reservationsKey} from './reservationRequests';

type ReservationNumber = Pick<Partial<Reservation>, 'increment_id'>;

const reserve = async (request: ReservationRequest): Promise<ReservationNumber> =>
  (await Services.reservationService.reserveProduct(request)).data.reservation?.data ?? {};

/** Reserves a product in a store and opens the confirmation in place of the screens that led to it. */
export function useReserve() {
  const navigation = useAppNavigation();
  const isSignedIn = useIsUserPresent();
  const findNewReservations = useNewRecords(loadLatestReservations, isSignedIn);

  const findAnswer = async ({product_sku}: ReservationRequest): Promise<ReservationNumber | null> =>
    (await findNewReservations()).find(({items}) => items[0]?.product_sku === product_sku) ?? null;

  return useChange(reserve, {
    refreshes: [reservationsKey, ['storesWithProduct']],
    // Guests have no list of their reservations.
    findAnswer: isSignedIn ? findAnswer : undefined,
    onDone: ({increment_id}) =>
      navigation.dispatch(state => {
        const routes = [
          ...state.routes.filter(({name}) => name === ScreenRoutes.Tab),
          {name: ScreenRoutes.ReservationSuccess, params: {reservation: {increment_id}}},
        ];
        return CommonActions.reset({...state, routes, index: routes.length - 1});
      }),
  });
}
