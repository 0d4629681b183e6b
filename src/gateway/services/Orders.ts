/*
 * Reads, cancels and repeats orders and fetches their invoices, each with one request through the
 * shared client.
 */
import type {CartAnswer} from '@/models/cart';
import type {Id} from '@/models/common';
import type {Invoice, Order} from '@/models/orders';

import {pathOf} from '../pathOf';
import {ApiService} from './ApiService';

export class Orders extends ApiService {
  getOrderDetails(id: Id) {
    return this.apiClient.get<{order: Order}>(pathOf`oms/orders/${id}`);
  }

  cancelOrder(id: Id) {
    return this.apiClient.put(pathOf`oms/orders/${id}/cancel`);
  }

  /**
   * Answers with a cart, not with a new order.
   */
  reorder(body: {order_id: Id}) {
    return this.apiClient.post<CartAnswer>('checkout/reorder', body);
  }

  getOrderInvoices(incrementId: string) {
    return this.apiClient.get<{invoices?: Invoice[]}>(pathOf`oms/invoices?increment_id=${incrementId}`);
  }

  /**
   * The PDF comes as a string inside the JSON answer. Both `invoice` and `pdf_file` can be
   * missing, so check them before use.
   */
  downloadInvoice(id: Id, source: string) {
    return this.apiClient.get<{invoice?: {pdf_file?: string}}>(
      pathOf`oms/invoices/${id}/download?source=${source}`,
    );
  }
}
