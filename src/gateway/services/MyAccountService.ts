/*
 * Requests the signed-in customer's online orders, store purchases, invoices and returns. Each
 * method returns the axios promise as it is, so the content is in `data` and failures are left to
 * the caller. Where `options` is accepted, it is handed to axios unchanged, which lets callers add
 * query parameters or an abort signal. No method names the customer: the token is added in
 * `requestHeaders.ts`.
 */
import type {AxiosRequestConfig} from 'axios';

import type {Id, ItemsPage, PageMeta} from '@/models/common';
import type {
  InStoreInvoice,
  Order,
  OrderItem,
  ReturnCase,
  ReturnEligibleItem,
  ReturnInvoice,
  ReturnRequestBody,
  ReturnRequestSummary,
  ReturnSuborder,
} from '@/models/orders';

import {pathOf} from '../pathOf';
import {ApiService} from './ApiService';
import {Orders} from './Orders';

/** Orders, purchases in a store and returns of the signed-in customer. */
export class MyAccountService extends ApiService {
  /**
   * A separate object with its own methods for orders, which sends through the same axios
   * instance.
   */
  readonly myOrders = new Orders();

  getOfflineOrders(options?: AxiosRequestConfig) {
    return this.apiClient.get<{invoices: InStoreInvoice[]; meta: PageMeta}>('oms/offline_invoices', options);
  }

  getOnlineOrders(options?: AxiosRequestConfig) {
    return this.apiClient.get<{orders: Order[]; meta: PageMeta}>('oms/orders', options);
  }

  getOnlineOrderById(id: Id, options?: AxiosRequestConfig) {
    return this.apiClient.get<{order: Order}>(pathOf`oms/orders/${id}`, options);
  }

  /**
   * The purchases are listed under "offline_invoices" but opened under "offline-orders". `items`
   * can be absent from the answer.
   */
  getOfflineOrderDetails(id: Id, options?: AxiosRequestConfig) {
    return this.apiClient.get<{order: {items?: OrderItem[]}}>(pathOf`oms/offline-orders/${id}`, options);
  }

  downloadOrderInvoice(id: Id, options?: AxiosRequestConfig) {
    return this.apiClient.get(pathOf`oms/invoices/${id}/download`, options);
  }

  getReturnOrders(options?: AxiosRequestConfig) {
    return this.apiClient.get('/oms/orders/rma', options);
  }

  getReturnProducts(options?: AxiosRequestConfig) {
    return this.apiClient.get<ItemsPage<ReturnEligibleItem>>('/rma/eligible', options);
  }

  getInitiateRequests(options?: AxiosRequestConfig) {
    return this.apiClient.get<ItemsPage<ReturnRequestSummary>>('/rma/requests', options);
  }

  /**
   * The answer has a `data` of its own inside the one of axios, so the case is at
   * `response.data.data.case`.
   */
  getInitiateRequestDetails(id: Id) {
    return this.apiClient.get<{data: {case: ReturnCase}}>(pathOf`/rma/requests/${id}`);
  }

  /**
   * Returns are created under "/oms/rma", while `getInitiateRequests` lists them under
   * "/rma/requests".
   */
  addReturnRequest(body: ReturnRequestBody) {
    return this.apiClient.post('/oms/rma', body);
  }

  getReturnSuborders(orderId: Id, source: string) {
    return this.apiClient.get<{order: {suborders: ReturnSuborder[]}}>(
      pathOf`/oms/orders/${orderId}/rma?source=${source}`,
    );
  }

  /**
   * Takes the order's increment id, unlike `getReturnSuborders`, which takes an `Id`. `invoices`
   * may be absent.
   */
  getOrderInvoices(incrementId: string, source: string) {
    return this.apiClient.get<{invoices?: ReturnInvoice[]}>(
      pathOf`/oms/invoices/${incrementId}/rma?source=${source}`,
    );
  }
}
