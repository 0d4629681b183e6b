import {CommonActions} from '@react-navigation/native';
import {isAxiosError} from 'axios';

import {useChange} from '@/features/requests/useChange';
import {useRequest} from '@/features/requests/useRequest';
import {Services} from '@/gateway/services/Services';
import type {Reservation, ReservationRequest} from '@/models/stores';
import {useAppNavigation} from '@/navigation/routeParams';
import {ScreenRoutes} from '@/navigation/routes';
import {useIsUserPresent} from '@/state/generalState/GeneralStateProvider';

import {loadLatestReservations, reservationsKey} from './reservationRequests';

type ReservationNumber = Pick<Partial<Reservation>, 'increment_id'>;

const send = async (request: ReservationRequest): Promise<ReservationNumber> =>
  (await Services.reservationService.reserveProduct(request)).data.reservation?.data ?? {};

/** Reserves a product in a store and opens the confirmation in place of the screens that led to it. */
export function useReserve() {
  const navigation = useAppNavigation();
  const isSignedIn = useIsUserPresent();
  const {data: earlier, isReloading} = useRequest([...reservationsKey, 'latest'], loadLatestReservations, {
    isEnabled: isSignedIn,
  });

  /** After a lost answer: a reservation that wasn't there before. Guests have no list of theirs. */
  const findAnswer = async ({product_sku}: ReservationRequest): Promise<ReservationNumber | null> => {
    if (!earlier || isReloading) {
      throw new Error('Nobody knows which reservations there were before');
    }
    const latest = await loadLatestReservations();
    const isNew = ({id}: Reservation) => earlier.every(known => known.id !== id);
    return latest.find(listed => isNew(listed) && listed.items[0]?.product_sku === product_sku) ?? null;
  };

  const reserve = async (request: ReservationRequest) => {
    try {
      return await send(request);
    } catch (error) {
      // Browsers repeat a request whose connection broke, and the repetition of a successful one may be refused.
      const isRefusal = isAxiosError(error) && error.response !== undefined;
      const made = isSignedIn && isRefusal ? await findAnswer(request).catch(() => null) : null;
      if (made) {
        return made;
      }
      throw error;
    }
  };

  return useChange(reserve, {
    refreshes: [reservationsKey, ['storesWithProduct']],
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
