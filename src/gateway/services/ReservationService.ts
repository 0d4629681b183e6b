/*
 * Reserves products in stores, and reads the stores' availability and the customer's reservations.
 * Each method is one request whose axios promise goes to the caller unchanged.
 */
import type {AxiosRequestConfig} from 'axios';

import type {Id} from '@/models/common';
import type {Reservation, ReservationRequest} from '@/models/stores';

import type {StoresAvailability} from '../answers/content';
import {pathOf} from '../pathOf';
import {ApiService} from './ApiService';

export class ReservationService extends ApiService {
  /**
   * The number of the new reservation is at `data.reservation.data.increment_id` of the response;
   * the two levels above it are optional.
   */
  reserveProduct(body: ReservationRequest) {
    return this.apiClient.post<{reservation?: {data?: {increment_id: string}}}>('/oms/reservations', body);
  }

  getStoresAvailability(sku: string) {
    return this.apiClient.get<StoresAvailability>(pathOf`/catalog/product/store_availability/${sku}`);
  }

  /**
   * The page is chosen through `options`; `meta` tells how many there are.
   */
  getMyReservations(options?: AxiosRequestConfig) {
    return this.apiClient.get<{
      reservations: Reservation[];
      meta: {current_page: number; total_pages: number};
    }>('/oms/reservations', options);
  }

  getMyReservationById(id: Id, options?: AxiosRequestConfig) {
    return this.apiClient.get<{reservation: Reservation}>(pathOf`/oms/reservations/${id}`, options);
  }
}
