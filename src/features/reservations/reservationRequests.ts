import {countedPage} from '@/features/requests/countedPage';
import {Services} from '@/gateway/services/Services';
import type {Id} from '@/models/common';

/** All answers about the customer's reservations. */
export const reservationsKey = ['reservations'];

export async function loadReservationsPage(page: number) {
  const {data} = await Services.reservationService.getMyReservations({params: {page_no: page}});
  return countedPage(data.reservations, data.meta);
}

/** The latest ones first. */
export const loadLatestReservations = async () => (await loadReservationsPage(1)).items;

export const loadReservation = async (id: Id) =>
  (await Services.reservationService.getMyReservationById(id)).data.reservation;
